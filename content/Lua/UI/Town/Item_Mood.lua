-- A sign of mood that moves by itself.
local M = {}
M.__index = M

function M.New(class) return setmetatable({}, class) end

function M:OnAwake(object) self.object = object end

function M:Show(id, choose)
  local emoticon = OBJ.CreateUIObject('UI/Widget/Chat/DynamicEmoticon', self.object.Transform, false)
  emoticon:Get(PlayEmoticon):Play(DataListManager.Inst:GetData('WorldEmoticon', id):GetString 'emojiName', true)
  UIEventListener.GetButton(self.object).onClick = function()
    SoundManager.Inst:PlayCue 'UI_button'
    choose()
  end
end

return M
