-- Opened with the function that ends the game.
local Texts = require 'Game.Texts'
local M = require 'UI.PanelClass' ()

function M:OnMade()
  -- Whoever goes on pressing Enter stays.
  self:OnTouch('Confirm', self.Close)
  self:OnTouch('Quit', function() self.quit() end)
end

function M:OnOpen(quit)
  self.quit = quit
  self:Write('Window/Question', Texts(NET.OwesBattle and 'Common.quitEarly' or 'Common.quit'))
end

return M
