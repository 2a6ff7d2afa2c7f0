-- A hero on the shelf of the book. Whoever makes it sets "touched".
local Cards = require 'UI.Heroes.Cards'
local Me = require 'Game.Me'
local Rewards = require 'Game.Rewards'
local M = require 'UI.ItemClass' ()

function M:OnMade()
  self:Touch(self.object, function() self.touched(self.hero) end)
end

function M:Show(hero, isChosen)
  self.hero = hero
  local root = self.object.Transform
  local thing = Rewards.DescribeHero(hero)
  local picture = root:Find 'Picture'.Object:Get(Image)
  Rewards.SetPicture(picture, thing.picture)
  picture.Color = Color(1, 1, 1, Me.heroes[hero] and 1 or 0.4)
  UGUITools.SetImageGray(picture, not Me.heroes[hero])
  root:Find 'Name'.Object:Get(Label).Text = thing.name
  root:Find 'Chosen'.Object:SetActive(isChosen)
  local fragments = Me.Count(Me.kinds.fragment, hero)
  root:Find 'Fragments'.Object:Get(Label).Text = not Me.heroes[hero] and fragments > 0 and fragments .. '/' .. Cards.Needed(hero) or ''
  root:Find 'New'.Object:SetActive(Me.IsNew('hero', hero))
end

return M
