-- Opened with the function that ends the game.
local M = require 'UI.PanelClass' ()

function M:OnMade()
  -- Whoever goes on pressing Enter stays.
  self:Deed('Confirm', self.Close)
  self:Deed('Quit', function() self.quit() end)
end

function M:OnOpen(quit) self.quit = quit end

return M
