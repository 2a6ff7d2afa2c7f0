local Texts = require 'Game.Texts'
local M = require 'UI.Team.PersonClass' ()

function M:Show(leader, isBowed, choose)
  self.leader = leader
  self:Introduce(leader.Name, leader.HeroId, Texts('Team.place' .. leader.Rank), choose)
  self:Part('Power', Label).Text = Texts('Team.power', { power = leader.ShowValue })
  self.object.Transform:Find 'Bowed'.Object:SetActive(isBowed == true)
end

return M
