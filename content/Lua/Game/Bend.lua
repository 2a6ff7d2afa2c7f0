-- The own figure bends down, to gather or to bow, and rises again, unless it has walked off meanwhile. Who bows to several in a row
-- does it once for each.
local length, pause = 1.4, 0.2 -- seconds of the movement, and between two
local left, from, isUp
local more = 0

local function isStanding()
  local at = PLAYER.CurrentActor and PLAYER.CurrentActor.Transform.Position
  return at ~= nil and at.X == from.X and at.Z == from.Z
end

local function bend()
  left, from, isUp = length, PLAYER.CurrentActor.Transform.Position, false
  PLAYER.SetCollectState(true)
end

local function watch()
  left = left - Time.Delta
  local isThere = isStanding()
  if isThere and left > 0 then return end
  if isThere and not isUp then PLAYER.SetCollectState(false) end
  if isThere and more > 0 then
    if isUp then
      more = more - 1
      bend()
    else left, isUp = pause, true end
    return
  end
  FrameEvent:Remove(watch)
  left, more = nil, 0
end

return function()
  if not PLAYER.CurrentActor then return end
  if left and isStanding() then more = more + 1 return end
  if not left then FrameEvent:Add(watch) end
  bend()
end
