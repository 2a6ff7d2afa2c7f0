-- Leads the own figure to somebody or something of this place, then goes on. A hand on the stick ends it.
local Messages = require 'Net.Messages'
local M = {}

-- Units at which one has arrived, and seconds.
local near, interval, patience = 2.6, 0.2, 40
local goal

local function placeOf(target)
  local actor = target.isGood and CharacterManager.Inst:GetGoodsActor(target.id) or CharacterManager.Inst:GetNPCActor(target.id)
  if actor then return actor.Transform.Position end
  local row = DataListManager.Inst:GetData(target.isGood and 'ZoneGoods' or 'ZoneNPC', target.id)
  return Vector3(row:GetFloat 'PosX', 0, row:GetFloat 'PosZ')
end

local function distance()
  local me, at = PLAYER.CurrentActor.Transform.Position, placeOf(goal)
  return math.sqrt((me.X - at.X) ^ 2 + (me.Z - at.Z) ^ 2)
end

function M.Stop()
  if not goal then return end
  goal = nil
  FrameEvent:Remove(M.Watch)
end

function M.Watch()
  goal.passed, goal.sinceLook = goal.passed + Time.Delta, goal.sinceLook + Time.Delta
  if goal.sinceLook < interval then return end
  goal.sinceLook = 0
  if not PLAYER.CurrentActor or PLAYER.IsUsingJoystick or goal.passed > patience then return M.Stop() end
  if distance() > near then return end
  local done = goal.done
  M.Stop()
  done()
end

-- Without a server the figure finds its way alone.
local function walk(kind)
  if NET.IsConnectedToGate then return Messages.Send('MSG_CG_AUTOPATHFINDING', { targetId = goal.id, targetType = kind }) end
  local me, at = PLAYER.CurrentActor.Transform.Position, placeOf(goal)
  local far = math.max(0.01, math.sqrt((me.X - at.X) ^ 2 + (me.Z - at.Z) ^ 2))
  local share = math.max(0, far - 1.5) / far
  PLAYER.CurrentActor:SetupMovementClient(me.X + (at.X - me.X) * share, me.Z + (at.Z - me.Z) * share)
end

local function lead(id, isGood, kind, done)
  M.Stop()
  if not PLAYER.CurrentActor then return end
  goal = { id = id, isGood = isGood, done = done or function() end, passed = 0, sinceLook = interval }
  if distance() > near then walk(kind) end
  FrameEvent:Add(M.Watch)
end

-- Rows of "ZoneNPC" and "ZoneGoods". Who is in another place is reached by flight; nothing follows there.
function M.ToPerson(id, done)
  if DataListManager.Inst:GetData('ZoneNPC', id):GetInt 'ZoneId' == MapManager.Inst.ZoneID then return lead(id, false, 5, done) end
  Messages.Send('MSG_CG_AUTOPATHFINDING', { targetId = id, targetType = 5 })
end
function M.ToGood(id, done)
  if DataListManager.Inst:GetData('ZoneGoods', id):GetInt 'ZoneId' == MapManager.Inst.ZoneID then return lead(id, true, 3, done) end
  Messages.Send('MSG_CG_AUTOPATHFINDING', { targetId = id, targetType = 3 })
end

return M
