-- One skill of a hero, and the ring that opens it.
local Rings = require 'UI.Heroes.Rings'
local Texts = require 'Game.Texts'
local M = require 'UI.ItemClass' ()

-- By the age of the ring: white, yellow, violet, black, red.
local inks = { Color(0.82, 0.78, 0.68, 1), Color(0.93, 0.67, 0.13, 1), Color(0.48, 0.28, 0.69, 1), Color(0.1, 0.09, 0.09, 1), Color(0.86, 0.23, 0.13, 1) }

function M:Show(row, sign, worn)
  local root = self.object.Transform
  local place = row:GetInt 'SoulRingPos'
  local ring = worn[place]
  self.place = place
  self:Part('Disc/Sign', Label).Text = sign
  self:Part('Disc/Ring', Image).Color = inks[ring and Rings.ColorOf(ring) or 1]
  root:Find 'Disc/Grey'.Object:SetActive(place > 0 and not ring)
  self:Part('Name', Label).Text = Texts('Heroes.name ' .. row.ID)
  -- Below it what the ring itself does. Another server may know kinds without words.
  local gift = ring and 'Heroes.ring ' .. ring.Id
  self:Part('About', Label).Text = Texts('Heroes.skill ' .. row.ID) .. (gift and Texts.Has(gift) and '\n' .. Texts(gift) or '')
  self:Part('Needs', Label).Color = ring and Color(0.43, 0.39, 0.31, 1) or Color(0.6, 0.27, 0.21, 1)
  self:Part('Needs', Label).Text = place > 0 and (ring and Texts('Heroes.years', { years = ring.Year }) or Texts('Heroes.needs ' .. place)) or ''
end

return M
