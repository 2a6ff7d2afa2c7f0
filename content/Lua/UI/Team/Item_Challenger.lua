-- Somebody whose place one may fight for.
local Texts = require 'Game.Texts'
local M = require 'UI.Team.PersonClass' ()

function M:Show(foe, choose)
  self.foe = foe
  self:Introduce(foe.BaseInfo.Name, foe.BaseInfo.HeroId, Texts('Team.rank', { rank = foe.Rank }), choose)
end

return M
