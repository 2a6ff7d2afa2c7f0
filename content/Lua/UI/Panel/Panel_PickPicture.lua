-- Opened with { size =, isFace =, file =, done = }: done gets the path of the cut picture.
local M = require 'UI.PanelClass' ()

function M:OnMade()
  self.cutter = self.object.Transform:Find('Window/Frame').Object:Get(PictureCutter)
  local buttons = UI.GetButtonElement(self.object.Transform)
  self.panel:AddClick(buttons.Confirm, self.Confirm)
  self.panel:AddClick(buttons.Cancel, function() self:Close() end)
end

function M:OnOpen(wish)
  self.wish = wish or {}
  self.cutter:Begin(self.wish.isFace or false)
end

function M:Confirm()
  if not self.cutter.HasPicture then return end
  self.cutter:Cut(self.wish.file, self.wish.size, self.wish.done)
  self:Close()
end

return M
