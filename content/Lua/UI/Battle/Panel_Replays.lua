-- The kept battles, the newest first. The server names one after the other.
local Kept = require 'UI.Battle.Kept'
local Messages = require 'Net.Messages'
local M = require 'UI.PanelClass' ()

function M:OnMade()
  self:Deed('Confirm', function() Kept.Watch(1) end)
  self.list = self:Part('Window/List', UIScroller)
  self:On('MSG_ZGC_GET_CROSS_VIDEO', self.OnBattle)
end

function M:OnOpen()
  Kept.names = {}
  self:Show()
  self:Ask()
end

function M:Ask() Messages.Send('MSG_CG_GET_CROSS_VIDEO', { VedioId = #Kept.names + 1 }) end

function M:OnBattle(answer)
  if answer.VideoName == '' or answer.VedioId ~= #Kept.names + 1 then return end
  Kept.names[#Kept.names + 1] = answer.VideoName
  self:Show()
  if #Kept.names < 20 then self:Ask() end
end

function M:Show()
  self.list.DataCount = #Kept.names
  self.list:OnValueChange(Vector2.Zero)
  self.buttons.Confirm.Object:SetActive(#Kept.names > 0)
  self.object.Transform:Find 'Window/Nothing'.Object:SetActive(#Kept.names == 0)
end

return M
