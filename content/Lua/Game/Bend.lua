-- The own figure bends down, to gather or to bow, and rises again, unless it has walked off meanwhile.
local length = 1.4 -- seconds of the movement
local left, from

local function isStanding()
  local at = PLAYER.CurrentActor and PLAYER.CurrentActor.Transform.Position
  return at ~= nil and at.X == from.X and at.Z == from.Z
end

local function watch()
  left = left - Time.Delta
  local isThere = isStanding()
  if isThere and left > 0 then return end
  FrameEvent:Remove(watch)
  left = nil
  if isThere then PLAYER.SetCollectState(false) end
end

return function()
  if not PLAYER.CurrentActor then return end
  if not left then FrameEvent:Add(watch) end
  left, from = length, PLAYER.CurrentActor.Transform.Position
  PLAYER.SetCollectState(true)
end
