-- Somebody whose place one may fight for.
local Me = require 'Game.Me'
local Rewards = require 'Game.Rewards'
local Texts = require 'Game.Texts'
local M = require 'UI.ItemClass' ()

function M:OnMade()
  self:Touch(self.object, function() self.choose() end)
end

function M:Show(foe, choose)
  self.foe, self.choose = foe, choose
  Rewards.SetPicture(self:Part('Picture', Image), Rewards.Describe { kind = Me.kinds.hero, id = foe.BaseInfo.HeroId, number = 1 }.picture)
  self:Part('Name', Label).Text = foe.BaseInfo.Name
  self:Part('Rank', Label).Text = Texts('Team.rank', { rank = foe.Rank })
end

function M:Choose(isChosen) self.object.Transform:Find 'Chosen'.Object:SetActive(isChosen) end

return M
