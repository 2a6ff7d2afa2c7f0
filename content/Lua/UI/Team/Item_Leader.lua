local Me = require 'Game.Me'
local Rewards = require 'Game.Rewards'
local Texts = require 'Game.Texts'
local M = require 'UI.ItemClass' ()

function M:OnMade()
  self:Touch(self.object, function() self.choose() end)
end

function M:Show(leader, isBowed, choose)
  self.leader, self.choose = leader, choose
  local root = self.object.Transform
  Rewards.SetPicture(self:Part('Picture', Image), Rewards.Describe { kind = Me.kinds.hero, id = leader.HeroId, number = 1 }.picture)
  self:Part('Name', Label).Text = leader.Name
  self:Part('Rank', Label).Text = Texts('Team.place' .. leader.Rank)
  self:Part('Power', Label).Text = Texts('Team.power', { power = leader.ShowValue })
  root:Find 'Bowed'.Object:SetActive(isBowed == true)
end

function M:Choose(isChosen) self.object.Transform:Find 'Chosen'.Object:SetActive(isChosen) end

return M
