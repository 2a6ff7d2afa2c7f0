-- The kept battles of this character, the newest first, and what their list and its rows share.
local Screens = require 'UI.Battle.Screens'
local Messages = require 'Net.Messages'
local News = require 'Game.News'
local M = { names = {} }

local most = 20
local isAsking = false

-- The server names one after the other.
local function ask() Messages.Send('MSG_CG_GET_CROSS_VIDEO', { VedioId = #M.names + 1 }) end

function M.Ask()
  M.names, isAsking = {}, true
  ask()
end

local function onBattle(answer)
  if not isAsking or answer.VedioId ~= #M.names + 1 then return end
  if answer.VideoName ~= '' then
    M.names[#M.names + 1] = answer.VideoName
    if #M.names < most then return ask() end
  end
  isAsking = false
  VideoManager.Inst:KeepOnly(table.concat(M.names, '|'))
end

function M.Watch(place)
  LuaEventManager.Dispatch(Event.CLOSE_UI, 'Panel_Replays')
  Screens.Watch(M.names[place])
end

function M.Bind()
  News.On('MSG_ZGC_GET_CROSS_VIDEO', onBattle)
  -- What was watched stays on this device. Time to see what can go.
  News.On('ON_ENTER_WORLD', function()
    if VideoManager.Inst:HasFetched() then M.Ask() end
  end)
end

return M
