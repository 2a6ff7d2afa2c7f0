-- Makes the class of a slip with somebody who can be chosen.
local Rewards = require 'Game.Rewards'

local smallest = 24

return function()
  local class = require 'UI.ItemClass' ()

  function class:OnMade()
    self:Touch(self.object, function() self.choose() end)
  end

  function class:Introduce(name, hero, rank, choose)
    self.choose = choose
    Rewards.SetPicture(self:Part('Picture', Image), Rewards.DescribeHero(hero).picture)
    self:WriteName(name)
    self:Part('Rank', Label).Text = rank
  end

  -- Always on one line: a long name is written smaller, and the longest are cut.
  function class:WriteName(name)
    local label = self:Part('Name', Label)
    local room = label.Transform.Rect.Size.X
    self.size = self.size or label.FontSize
    label.Wraps, label.FontSize, label.Text = false, self.size, name
    label.FontSize = math.max(smallest, math.min(self.size, math.floor(self.size * room / label.PreferredWidth)))
    for i = utf8.len(name), 2, -1 do
      if label.PreferredWidth <= room then return end
      label.Text = name:sub(1, utf8.offset(name, i) - 1) .. '…'
    end
  end

  function class:Choose(isChosen) self.object.Transform:Find 'Chosen'.Object:SetActive(isChosen) end

  return class
end
