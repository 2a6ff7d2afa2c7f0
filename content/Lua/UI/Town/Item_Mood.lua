-- A sign of mood that moves by itself.
local M = require 'UI.ItemClass' ()

function M:Show(id, choose)
  local emoticon = OBJ.CreateUIObject('UI/Widget/Chat/DynamicEmoticon', self.object.Transform, false)
  emoticon:Get(PlayEmoticon):Play(DataListManager.Inst:GetData('WorldEmoticon', id):GetString 'emojiName', true)
  self:Touch(self.object, choose, 'UI_button')
end

return M
