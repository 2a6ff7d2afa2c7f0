-- The name of a battle soul or of a common strike, down a black stroke at the side, for less than a second. seal: of somebody else.
local Texts = require 'Game.Texts'
local Motion = require 'Game.Motion'

return function(stroke, key, seal)
  if not Texts.Has(key) then return end
  local name, group, text = Texts(key), stroke.Object:Get(CanvasGroup), stroke:Find 'Text'
  -- Letters don't stand one below the other: their line is turned.
  local isTurned = name:match '%a' ~= nil
  text.LocalEulerAngles = Vector3(0, 0, isTurned and -90 or 0)
  text.SizeDelta = isTurned and Vector2(390, 93) or Vector2(93, 390)
  local label = text.Object:Get(Label)
  label.Text, label.FontSize = name, isTurned and 54 or 90
  stroke:Find 'Seal/Sign'.Object:Get(Label).Text = seal or '魂'
  Tween.KillAll(group)
  group.Alpha = 1
  stroke.Object:SetActive(true)
  Motion.Stamp(stroke.Object)
  InterfaceTweens.FadeTo(group, 0, 0.25):After(0.7):OnComplete(function() stroke.Object:SetActive(false) end)
end
