-- All that the player may meet and learn.
local entries = require 'UI.Collection'
local M = require 'UI.PanelClass' ()

function M:OnMade()
  self.panel:AddClick(UI.GetButtonElement(self.object.Transform).Close, function() self:Close() end)
  local list = self.object.Transform:Find('Window/List').Object:Get(UIScroller)
  list.DataCount = #entries
  list:OnValueChange(Vector2.Zero)
end

return M
