-- The way to the digger, who lets people play: on foot in his town, by a flight from elsewhere. The map leads there.
local Me = require 'Game.Me'
local News = require 'Game.News'
local Tips = require 'Game.Tips'
local M = {}

local map = 22 -- ConsumableType.TreasureMap
-- Units, and seconds after which nobody is awaited any more.
local reach, patience = 3, 90
local reminder, day = 4, 86400
local owner, left = {}, nil

function M.Maps() return Me.Count(Me.kinds.thing, map) end
-- Without a server nobody needs a map.
function M.CanDig() return M.Maps() > 0 or not NET.IsConnectedToGate end

local function digger()
  local row = PLAYER.GameConfig:Get 'TreasureDigger'
  return CharacterManager.Inst:GetNPCActor(row:GetInt 'default')
end

-- Without a server everybody digs where they stand.
function M.IsThere()
  local he, me = digger(), PLAYER.CurrentActor
  if not me or not NET.IsConnectedToGate then return true end
  if not he then return false end
  local to, from = he.Transform.Position, me.Transform.Position
  return (to.X - from.X) ^ 2 + (to.Z - from.Z) ^ 2 < reach ^ 2
end

local function watch()
  left = left - Time.UnscaledDelta
  if PLAYER.IsUsingJoystick or left < 0 then return M.Stop() end
  if PLAYER.IsTaskFlying or not M.IsThere() then return end
  M.Stop()
  LuaEventManager.Dispatch(Event.OPEN_UI, 'Panel_Digging')
end

function M.Stop()
  if not left then return end
  left = nil
  News.Off(owner)
  FrameEvent:Remove(watch)
end

-- Whoever is away when the next map comes is told so.
function M.Remind() PushManager.Inst:AddDynamicPush(reminder, day - os.time() % day) end

function M.Go()
  if M.Maps() == 0 then return Tips.Refuse 'Digging.noMap' end
  M.Stop()
  left = patience
  FrameEvent:Add(watch)
  News.On('MSG_ZGC_ITEM_USE', function(reply)
    if reply.Result == 1 then return end
    M.Stop()
    Tips.Explain(reply.Result)
  end, owner)
  require 'Net.Messages'.Send('MSG_CG_ITEM_USE', { UidHigh = Me.kinds.thing, UidLow = map, Num = 1 })
end

return M
