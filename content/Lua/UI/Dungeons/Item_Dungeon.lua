-- A place on the board: a scroll with its name, washed out until it is won.
local Me = require 'Game.Me'
local Motion = require 'Game.Motion'
local Place = require 'Game.Place'
local Places = require 'UI.Dungeons.Places'
local M = require 'UI.ItemClass' ()

local ink, washed, hidden = Palette.Ink, Palette.Ink:WithAlpha(0.4), Palette.Ink:WithAlpha(0.19)

function M:OnMade()
  local object = self.object
  self.name, self.chosen, self.won, self.new = self:Part('Name', Label), object.Transform:Find 'Chosen'.Object, object.Transform:Find 'Won'.Object, object.Transform:Find 'New'.Object
end

function M:Show(place, choose)
  self.place = place
  local name, isWon = Place.Title(place.zone), Places.IsWon(place)
  -- Signs stand one below the other, words as well; letters don't.
  self.name.Text = name:match '%a' and name:gsub(' ', '\n') or name:gsub(utf8.charpattern, '%0\n'):sub(1, -2)
  self.name.FontSize = name:match '%a' and 30 or 54
  self.name.Color = isWon and ink or Places.IsOpen(place) and washed or hidden
  self.won:SetActive(isWon)
  self.new:SetActive(not isWon and Me.IsNew('place', place.zone))
  if Me.IsNew('name', place.zone) then
    Motion.Stamp(self.name.Object)
    Motion.Stamp(self.won)
    Me.Look('name', place.zone)
  end
  self:Touch(self.object, choose, 'UI_button')
end

function M:Choose(isChosen)
  self.chosen:SetActive(isChosen)
  if not isChosen then return end
  Me.Look('place', self.place.zone)
  self.new:SetActive(false)
end

return M
