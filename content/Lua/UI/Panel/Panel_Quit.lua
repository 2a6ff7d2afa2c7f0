-- Opened with the function that ends the game.
local M = require 'UI.PanelClass' ()

function M:OnMade()
  local buttons = UI.GetButtonElement(self.object.Transform)
  self.panel:AddClick(buttons.Confirm, function() self.quit() end)
  self.panel:AddClick(buttons.Cancel, function() self:Close() end)
end

function M:OnOpen(quit) self.quit = quit end

return M
