-- The kept battles, the newest first.
local Kept = require 'UI.Battle.Kept'
local M = require 'UI.PanelClass' ()

function M:OnMade()
  self:OnTouch('Confirm', function() Kept.Watch(1) end)
  self.list = self:Part('Window/List', UIScroller)
  self:On('MSG_ZGC_GET_CROSS_VIDEO', self.Show)
end

function M:OnOpen()
  Kept.Ask()
  self:Show()
end

function M:Show()
  self.list.DataCount = #Kept.names
  self.list:OnValueChange(Vector2.Zero)
  self.buttons.Confirm.Object:SetActive(#Kept.names > 0)
  self.object.Transform:Find 'Window/Nothing'.Object:SetActive(#Kept.names == 0)
end

return M
