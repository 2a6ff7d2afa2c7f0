-- A button of the town's edge: one sign on paper, its name below, a small seal while it is new.
local Me = require 'Game.Me'
local Texts = require 'Game.Texts'
local Motion = require 'Game.Motion'
local People = require 'UI.Town.People'
local M = {}
M.__index = M

function M.New(class) return setmetatable({}, class) end

function M:OnAwake(object)
  self.object = object
  local at = object.Transform
  self.sign, self.name, self.new = at:Find 'Button_Open/Sign'.Object:Get(Label), at:Find 'Name'.Object:Get(Label), at:Find 'New'.Object
  local button = at:Find 'Button_Open'.Object
  UIEventListener.GetButton(button).onClick = function()
    SoundManager.Inst:PlayCue 'UI_button'
    Motion.Press(button)
    Me.Look('button', self.feature)
    People.Open(self.feature)
  end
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
