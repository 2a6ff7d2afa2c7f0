-- Opened with the function that ends the game.
local M = require 'UI.PanelClass' ()

function M:OnMade()
  self:Deed('Confirm', function() self.quit() end)
end

function M:OnOpen(quit) self.quit = quit end

return M
