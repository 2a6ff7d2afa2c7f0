-- A boss rages: he is heard, the place shakes, and the stroke at the side says what he does. Without words for it he stays calm.
local Texts = require 'Game.Texts'

-- Row of the table "CameraRandomShakeConfig".
local quake = 3

return function(cry, key)
  if not Texts.Has(key) then return end
  cry:Say(key, '王')
  SoundManager.Inst:PlayCue 'Tutorial_roar'
  LuaEventManager.Dispatch(Event.CAMERA_SHAKE, quake)
end
