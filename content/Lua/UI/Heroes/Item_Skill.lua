-- One skill of a hero, and the ring that opens it.
local Rings = require 'UI.Heroes.Rings'
local Texts = require 'Game.Texts'
local M = {}
M.__index = M

-- By the age of the ring: white, yellow, violet, black, red.
local inks = { Color(0.82, 0.78, 0.68, 1), Color(0.93, 0.67, 0.13, 1), Color(0.48, 0.28, 0.69, 1), Color(0.1, 0.09, 0.09, 1), Color(0.86, 0.23, 0.13, 1) }

function M.New(class) return setmetatable({}, class) end

function M:OnAwake(object) self.object = object end

function M:Show(row, sign, worn)
  local root = self.object.Transform
  local function part(path, kind) return root:Find(path).Object:Get(kind) end
  local place = row:GetInt 'SoulRingPos'
  local ring = worn[place]
  self.place = place
  part('Disc/Sign', Label).Text = sign
  part('Disc/Ring', Image).Color = inks[ring and Rings.ColorOf(ring) or 1]
  root:Find 'Disc/Grey'.Object:SetActive(place > 0 and not ring)
  part('Name', Label).Text = Texts('Heroes.name ' .. row.ID)
  part('About', Label).Text = Texts('Heroes.skill ' .. row.ID)
  part('Needs', Label).Color = ring and Color(0.43, 0.39, 0.31, 1) or Color(0.6, 0.27, 0.21, 1)
  part('Needs', Label).Text = place > 0 and (ring and Texts('Heroes.years', { years = ring.Year }) or Texts('Heroes.needs ' .. place)) or ''
end

return M
