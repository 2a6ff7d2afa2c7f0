-- Small movements that answer the player at once, also while the game is paused.
local M = {}

-- A button gives way and comes back.
function M.Press(object)
  local at = object.Transform
  Tween.KillAll(at)
  at.LocalScale = Vector3(0.92, 0.92, 1)
  TransformTweens.ScaleTo(at, 1, 0.18):Eased(Ease.OutBack):Unscaled()
end

-- Something new lands on the paper like a seal; from less high where words stand close by.
M.low = 1.25
function M.Stamp(object, height)
  local at = object.Transform
  Tween.KillAll(at)
  height = height or 1.6
  at.LocalScale = Vector3(height, height, 1)
  TransformTweens.ScaleTo(at, 1, 0.16):Unscaled()
end

return M
