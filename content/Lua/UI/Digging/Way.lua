-- The way to the digger, who lets people play: on foot in his town, by a flight from elsewhere. The map leads there.
local Day = require 'Game.Day'
local Me = require 'Game.Me'
local News = require 'Game.News'
local Panels = require 'UI.Panels'
local Rewards = require 'Game.Rewards'
local Tasks = require 'Game.Tasks'
local Tips = require 'Game.Tips'
local Way = require 'UI.Town.Way'
local M = {}

local map = ConsumableType.TreasureMap
local reminder = 4

function M.Maps() return Me.Count(Me.kinds.thing, map) end
-- Without a server nobody needs a map.
function M.CanDig() return M.Maps() > 0 or not NET.IsConnectedToGate end

-- His row of "ZoneNPC".
local function digger() return PLAYER.GameConfig:Get 'TreasureDigger':GetInt 'default' end

-- Without a server everybody digs where they stand.
function M.IsThere()
  local he, me = CharacterManager.Inst:GetNPCActor(digger()), PLAYER.CurrentActor
  if not me or not NET.IsConnectedToGate then return true end
  if not he then return false end
  local reach = PLAYER.GameConfig:Get 'DigDistance':GetFloat 'default'
  local to, from = he.Transform.Position, me.Transform.Position
  return (to.X - from.X) ^ 2 + (to.Z - from.Z) ^ 2 < reach ^ 2
end

-- Whoever is away when the next map comes is told so.
function M.Remind() PushManager.Inst:AddDynamicPush(reminder, Day.Left()) end

function M.Go()
  if M.Maps() == 0 then return Tips.Refuse 'Digging.noMap' end
  Way.ToPerson(digger(), function() LuaEventManager.Dispatch(Event.OPEN_UI, 'Panel_Digging') end, function()
    require 'Net.Messages'.Send('MSG_CG_ITEM_USE', { UidHigh = Me.kinds.thing, UidLow = map, Num = 1 })
  end)
end

-- Each day's map is news.
local function call()
  if Me.isKnown and Tasks.IsOpen 'digging' then Me.Call('digging', M.Maps() > 0 and { 'day ' .. Day.End() } or {}) end
end

function M.Bind()
  for _, news in ipairs { 'ON_ENTER_ZONE', 'Bag', 'Tasks' } do News.On(news, call) end
end

News.On('MSG_ZGC_ITEM_USE', function(reply)
  if reply.Result == ErrorCode.Success then return end
  Way.GiveUp(digger())
  Tips.Explain(reply.Result)
end)

-- Also when the panel was closed before it came, or the place has changed.
News.On('MSG_ZGC_SHOVEL_GAME_REWARDS', function(reply)
  if M.Maps() == 0 then M.Remind() end
  local function resume() Panels.Call('Panel_Digging', 'Resume') end
  if reply.Result == ErrorCode.Success and #reply.Rewards > 0 then
    Panels.Call('Panel_Digging', 'Rest')
    return Rewards.Show(reply.Rewards, reply.Pass and 'Digging.chest' or nil, resume)
  end
  Tips.Float 'Digging.nothing'
  resume()
end)

return M
