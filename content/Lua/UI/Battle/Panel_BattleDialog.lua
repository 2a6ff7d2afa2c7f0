-- Somebody speaks: the row "dialog1" of "Text_Battle" for dialog 1.
local Screens = require 'UI.Battle.Screens'
local Texts = require 'Game.Texts'
local M = require 'UI.PanelClass' ()

-- What happens on the stage meanwhile, by dialog.
local scenes = { [1] = function(guide) guide:SetHeroMovePos(1002, 11, 8) end }

function M:OnMade() self:Deed('Confirm', Screens.EndDialog) end

function M:OnOpen(id)
  id = id or 1
  self:Write('Note/Text', Texts('Battle.dialog' .. id))
  if scenes[id] then scenes[id](BattleGuideManager.Inst) end
  Screens.isDialogShown = true
end

return M
