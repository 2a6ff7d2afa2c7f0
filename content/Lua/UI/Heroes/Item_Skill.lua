-- One skill of a hero, and the ring that opens it.
local RingInks = require 'Game.RingInks'
local Rings = require 'UI.Heroes.Rings'
local Texts = require 'Game.Texts'
local M = require 'UI.ItemClass' ()

function M:Show(row, sign, worn)
  local root = self.object.Transform
  local place = row:GetInt 'SoulRingPos'
  local ring = worn[place]
  self.place = place
  self:Part('Disc/Sign', Label).Text = sign
  self:Part('Disc/Ring', Image).Color = RingInks[ring and Rings.ColorOf(ring) or 1]
  root:Find 'Disc/Grey'.Object:SetActive(place > 0 and not ring)
  self:Part('Name', Label).Text = Texts('Heroes.name ' .. row.ID)
  -- Below it what the ring itself does. Another server may know kinds without words.
  local gift = ring and 'Heroes.ring ' .. ring.Id
  self:Part('About', Label).Text = Texts('Heroes.skill ' .. row.ID) .. (gift and Texts.Has(gift) and '\n' .. Texts(gift) or '')
  self:Part('Needs', Label).Color = ring and Palette.Silk or Palette.FoeLife
  self:Part('Needs', Label).Text = place > 0 and (ring and Texts('Heroes.years', { years = ring.Year }) or Texts('Heroes.needs ' .. place)) or ''
end

return M
