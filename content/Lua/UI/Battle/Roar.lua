-- A boss rages: he is heard, the place shakes, and the stroke at the left says what he does. Without words for it he stays calm.
local Texts = require 'Game.Texts'
local Cry = require 'UI.Battle.Cry'

-- Row of the table "CameraRandomShakeConfig".
local quake = 3

return function(stroke, key)
  if not Texts.Has(key) then return end
  Cry(stroke, key, '王')
  SoundManager.Inst:PlayCue 'Tutorial_roar'
  LuaEventManager.Dispatch(Event.CAMERA_SHAKE, quake)
end
