-- What one hero did in a battle. The first column has words in place of numbers, and no picture.
local Rewards = require 'Game.Rewards'
local M = require 'UI.ItemClass' ()

-- { hero =, Dealt =, Taken =, Healed = }, and whoever did most of each.
function M:Show(deeds, most)
  self.object.Transform:Find 'Picture'.Object:SetActive(deeds.hero ~= nil)
  if deeds.hero then Rewards.SetPicture(self:Part('Picture', Image), Rewards.DescribeHero(deeds.hero).picture) end
  for kind, best in pairs(most) do
    local label, done = self:Part(kind, Label), deeds[kind]
    label.Text = done == 0 and '' or tostring(done)
    label.Color = done == best and Palette.Ink or Palette.Silk
  end
end

return M
