-- Paper over the change to the characters' stage, until that is there.
local M = require 'UI.PanelClass' ()

function M:OnMade()
  self:On('UI_ENTER_ZONE_PLAY_ANIM', function()
    LuaEventManager.Dispatch(Event.OPEN_UI, 'Panel_SelectCharacter')
    InterfaceTweens.FadeTo(self.object:Get(CanvasGroup), 0, 0.5):Unscaled():OnComplete(function() self:Close() end)
  end)
end

function M:OnOpen() self.object:Get(CanvasGroup).Alpha = 1 end

return M
