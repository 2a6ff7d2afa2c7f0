-- A kept battle. Of those from another device only the place in the list is known.
local Kept = require 'UI.Battle.Kept'
local Place = require 'Game.Place'
local Texts = require 'Game.Texts'
local M = require 'UI.ItemClass' ()

function M:OnMade()
  self.name, self.time, self.seal, self.sign = self:Part('Text', Label), self:Part('Value', Label), self:Part('Seal', Image), self:Part('Seal/Sign', Label)
  self:Listen(self.Show, function() Kept.Watch(self.place) end)
end

function M:Show(place)
  if not Kept.names[place] then return end
  self.place = place
  local zone, result, time = VideoManager.Inst:About(Kept.names[place]):match '(%d+)|(%d+)|(.+)'
  local isWon, where = result == '3', zone and Place.NameOf(math.tointeger(zone)) or ''
  self.name.Text = where ~= '' and where or Texts('Battle.kept', { number = place })
  self.time.Text = time or ''
  self.seal.Object:SetActive(zone ~= nil)
  self.sign.Text = isWon and '胜' or '败'
  self.seal.Sprite = ResManager.Inst:ResLoad(isWon and 'UI/Skin#Seal' or 'UI/Skin#SealInk', Sprite)
end

return M
