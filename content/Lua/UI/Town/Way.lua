-- Leads the own figure to somebody or something, then goes on. Whoever takes the stick or opens a screen has changed his mind.
local Messages = require 'Net.Messages'
local Panels = require 'UI.Panels'
local M = {}

-- Units that one keeps from whom one is led to; with a little more one has arrived as well.
local function kept() return PLAYER.GameConfig:Get 'TalkDistance':GetFloat 'default' end
local function isNear(far) return far <= kept() + 1.1 end
-- Seconds between two looks, for the whole way, of standing about, and of a landing.
local interval, patience, longest, landing = 0.2, 40, 2, 2
-- Units that are no way of their own.
local unseen = 0.35
-- A flight leads to the later one.
local goal, later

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

-- The server hears of this way as of any that the player chooses, and the figure ends where it should.
local function walkTo(x, z)
  PLAYER.isFindPathInClient = true
  PLAYER.CurrentActor:SetupMovementClient(x, z)
end

local function walkAlone()
  local me, at = PLAYER.CurrentActor.Transform.Position, placeOf(goal)
  local far = math.max(0.01, distance())
  local share = math.max(0, far - kept()) / far
  walkTo(me.X + (at.X - me.X) * share, me.Z + (at.Z - me.Z) * share)
end

-- Where pictures come slowly, the server has arrived before the figure, and lets it stand there. The rest of the way leads beside
-- whoever has come before, so one walks it to its end. What it said before it was asked would lead elsewhere.
local function catchUp()
  if PLAYER.IsTaskFlying then return false end
  local me, place, before = PLAYER.CurrentActor.Position, PLAYER.CurrentActor.Info.cPos, goal.before
  local isOld = before and place.x == before.x and place.y == before.y
  local isHere = (place.x - me.x) ^ 2 + (place.y - me.y) ^ 2 < unseen ^ 2
  if isOld or isHere then return false end
  walkTo(place.x, place.y)
  return true
end

local function setOut(ask)
  local place = PLAYER.CurrentActor.Info.cPos
  goal.before = { x = place.x, y = place.y }
  if NET.IsConnectedToGate then ask() else walkAlone() end
end

function M.Stop()
  if not goal then return end
  goal = nil
  -- Or the server couldn't lead the figure elsewhere.
  PLAYER.isFindPathInClient = false
  FrameEvent:Remove(M.Watch)
end

-- Whoever rises on the way walks on when he has landed.
function M.Break()
  if PLAYER.IsTaskFlying then later = goal or later end
  M.Stop()
end

function M.IsOpen() return goal ~= nil end

-- Nothing leads to that person any more, or to anybody, also not behind a flight.
function M.GiveUp(person)
  local function leads(target) return target ~= nil and (not person or not target.isGood and target.id == person) end
  if leads(later) then later = nil end
  if leads(goal) then M.Stop() end
end

function M.Watch()
  -- A key may be down for a single frame.
  if PLAYER.IsUsingJoystick or Panels.IsWorldShaded() then return M.Stop() end
  goal.passed, goal.sinceLook = goal.passed + Time.Delta, goal.sinceLook + Time.Delta
  if goal.sinceLook < interval then return end
  goal.sinceLook = 0
  if not PLAYER.CurrentActor or goal.passed > patience then return M.Stop() end
  -- Whoever still runs would run out of what comes next.
  local far = distance()
  local stands = far == goal.far
  if stands and not goal.ask and catchUp() then
    goal.far = nil
    return
  end
  if isNear(far) and stands then
    local done = goal.done
    M.Stop()
    return done()
  end
  -- Who was near still ran, and ran past.
  if stands and goal.ask then
    local ask = goal.ask
    goal.ask = nil
    NET.TellPlace()
    setOut(ask)
  end
  goal.still = stands and not PLAYER.IsTaskFlying and goal.still + interval or 0
  goal.far = far
  if goal.still < longest then return end
  goal.still = 0
  walkAlone()
end

local function watch(target)
  M.Stop()
  goal, target.passed, target.sinceLook, target.still = target, 0, interval, 0
  target.far = PLAYER.CurrentActor and distance()
  FrameEvent:Add(M.Watch)
end

-- The server hears where the figure stands before it leads it on: heard afterwards, that would end the way.
local function prepare()
  M.Stop()
  NET.TellPlace()
end

-- ask lets the server lead the figure, or send it on a flight.
local function lead(target, ask, done)
  prepare()
  -- The answer to an earlier wish may lift the figure off the ground at any moment.
  local mayRise = later ~= nil
  later, target.done = nil, done or function() end
  target.zone = DataListManager.Inst:GetData(target.isGood and 'ZoneGoods' or 'ZoneNPC', target.id):GetInt 'ZoneId'
  if target.zone ~= MapManager.Inst.ZoneID then
    later = target
    return ask()
  end
  if not PLAYER.CurrentActor then return end
  watch(target)
  if mayRise then target.sinceLook = -landing
  elseif isNear(distance()) then
    target.ask = ask
    return
  end
  setOut(ask)
end

-- As soon as it has landed, the figure walks on.
function M.Arrive()
  local target = later
  later = nil
  if not target or target.zone ~= MapManager.Inst.ZoneID then return end
  watch(target)
  target.sinceLook = -landing
end

local function seek(id, kind)
  return function() Messages.Send('MSG_CG_AUTOPATHFINDING', { targetId = id, targetType = kind }) end
end

-- Rows of "ZoneNPC" and "ZoneGoods". Who is in another place is reached by flight.
function M.ToPerson(id, done, ask) lead({ id = id, isGood = false }, ask or seek(id, FindPathType.TaskNPC), done) end
function M.ToGood(id, done) lead({ id = id, isGood = true }, seek(id, FindPathType.Goods), done) end
-- Who keeps a door lets everybody through at once.
function M.Through(door)
  prepare()
  seek(door, FindPathType.TaskNPC)()
end

return M
