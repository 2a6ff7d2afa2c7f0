-- Makes the class of a slip with somebody who can be chosen.
local Rewards = require 'Game.Rewards'
local WriteName = require 'UI.WriteName'

return function()
  local class = require 'UI.ItemClass' ()

  function class:OnMade()
    self:Touch(self.object, function() self.choose() end)
  end

  function class:Introduce(name, hero, rank, choose)
    self.choose = choose
    Rewards.SetPicture(self:Part('Picture', Image), Rewards.DescribeHero(hero).picture)
    WriteName(self, 'Name', name)
    self:Part('Rank', Label).Text = rank
  end

  function class:Choose(isChosen) self.object.Transform:Find 'Chosen'.Object:SetActive(isChosen) end

  return class
end
