-- A hero with the button that takes him in or out.
local Me = require 'Game.Me'
local Motion = require 'Game.Motion'
local Rewards = require 'Game.Rewards'
local Texts = require 'Game.Texts'
local M = {}
M.__index = M

function M.New(class) return setmetatable({}, class) end

function M:OnAwake(object)
  self.object = object
  local button = object.Transform:Find 'Button_Take'.Object
  UIEventListener.GetButton(button).onClick = function()
    SoundManager.Inst:PlayCue 'UI_button'
    Motion.Press(self.object)
    self.take(not self.isIn)
  end
end

function M:Show(hero, isIn, feature, take)
  local root, thing = self.object.Transform, Rewards.Describe { kind = Me.kinds.hero, id = hero, number = 1 }
  local picture = root:Find 'Picture'.Object:Get(Image)
  Rewards.SetPicture(picture, thing.picture)
  picture.Color = Color(1, 1, 1, isIn and 1 or 0.45)
  local name = root:Find 'Name'.Object:Get(Label)
  -- Letters take more room, and a second line.
  name.Text, name.FontSize = thing.name, thing.name:match '%a' and 24 or 27
  root:Find 'Power'.Object:Get(Label).Text = tostring(Me.heroes[hero].Power)
  root:Find 'Button_Take/Text'.Object:Get(Label).Text = Texts('Team.' .. feature .. (isIn and 'Out' or 'In'))
  root:Find 'Chosen'.Object:SetActive(isIn)
  root:Find 'New'.Object:SetActive(Me.IsNew('hero', hero))
  if self.isIn ~= nil and self.isIn ~= isIn then Motion.Press(self.object) end
  self.isIn, self.take = isIn, take
end

return M
