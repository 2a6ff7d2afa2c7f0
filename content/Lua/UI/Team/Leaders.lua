-- The first three of each camp, and to whom one has bowed today.
local Ask = require 'Game.Ask'
local Me = require 'Game.Me'
local Mood = require 'Game.Mood'
local News = require 'Game.News'
local Rewards = require 'Game.Rewards'
local Tasks = require 'Game.Tasks'
local Tips = require 'Game.Tips'
local M = {}

-- Lists of WorshipShowData by camp; and to whom one has bowed, by uid.
M.camps, M.own, M.bowed = { {}, {} }, 1, {}

local function set(camp, list)
  M.camps[camp] = {}
  for _, one in pairs(list) do
    if one.Camp == camp then table.insert(M.camps[camp], one) end
  end
  table.sort(M.camps[camp], function(a, b) return a.Rank < b.Rank end)
end

function M.IsOwn(leader) return Me.info ~= nil and leader.PcUid == Me.info.Uid end

function M.Bow(leader)
  if leader.Camp ~= M.own then return Tips.Refuse('Team.otherCamp', { name = leader.Name }) end
  if M.IsOwn(leader) then return Tips.Refuse 'Team.self' end
  if M.bowed[leader.PcUid] then return Tips.Refuse('Team.bowed', { name = leader.Name }) end
  Mood.Show(Mood.greeting)
  Ask('MSG_CG_WORSHIP', { ToRank = leader.Rank }, 'MSG_ZGC_CAMP_WORSHIP_RESULT', function()
    M.bowed[leader.PcUid] = true
    Tips.Float('Team.thanks', { name = leader.Name, gift = Rewards.Say(DataListManager.Inst:GetData('CampConfig', 1):GetString 'WorshipGift') })
  end)
  return true
end

function M.Bind()
  News.On('CAMP_LEADER_DATA', function(list)
    set(1, list)
    set(2, list)
  end)
  News.On('CAMP_LEADER_DATA_UPDATE', function(change) set(change[0], change[1]) end)
  News.On('MSG_ZGC_CAMP_BASE', function(camp)
    M.own, M.bowed = camp.Camp, {}
    for _, one in ipairs(camp.worships) do M.bowed[one.PcUid] = one.Worshiped or nil end
  end)
  News.On('UI_SELECT_CAMP_LEADER_STATUE', function(leader)
    if leader and Tasks.Allows 'leaders' then LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_Leaders', leader }) end
  end)
end

return M
