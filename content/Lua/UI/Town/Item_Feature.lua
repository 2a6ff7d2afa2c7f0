-- A button of the town's edge: one sign on paper, its name below, a small seal while it is new.
local Me = require 'Game.Me'
local Texts = require 'Game.Texts'
local Motion = require 'Game.Motion'
local People = require 'UI.Town.People'
local M = require 'UI.ItemClass' ()

function M:OnMade()
  local at = self.object.Transform
  self.sign, self.name, self.new = self:Part('Button_Open/Sign', Label), self:Part('Name', Label), at:Find 'New'.Object
  self:Touch(at:Find 'Button_Open'.Object, function() People.Open(self.feature) end, 'UI_button')
end

function M:Show(row)
  self.feature = row.Name
  self.sign.Text = row:GetString 'Sign'
  self.name.Text = Texts('Feature.' .. row.Name)
  self:Mark(Me.IsNew('button', row.Name))
end

function M:Mark(isNew)
  if isNew and not self.new.ActiveSelf then Motion.Stamp(self.new) end
  self.new:SetActive(isNew)
end

return M
