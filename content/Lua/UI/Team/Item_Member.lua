-- A hero with the button that takes him in or out. Whoever makes it may set "drag", which gets the finger that leads him out to the stage,
-- and "move", which gets the way of an arrow while the button is chosen.
local Me = require 'Game.Me'
local Motion = require 'Game.Motion'
local Rewards = require 'Game.Rewards'
local Texts = require 'Game.Texts'
local M = require 'UI.ItemClass' ()

-- Seconds in which a second click would take the first one back.
local doubleClick = 0.4

function M:OnMade()
  local button, hearsAt = self.object.Transform:Find 'Button_Take'.Object, 0
  self:Touch(button, function()
    if Time.RealNow < hearsAt then return end
    hearsAt = Time.RealNow + doubleClick
    self.take(not self.isIn)
  end, 'UI_button')
  local keys, slip = UIEventListener.Get(button), self.object:Get(Image)
  keys.onMoveWithData = function(_, event)
    if not self.move or not self.isIn then return end
    self.move(event.Direction)
    -- Enter is for the team now, and takes nobody out. His green slip shows whom the arrows lead on.
    slip.Color = Color.Parse 'A5DCCB'
    Motion.Press(self.object)
    InterfaceKeys.LetGo()
  end
  keys.onDeselect = function() self:Rest() end
  UIEventListener.Get(self.object).onDragWithData = function(_, event)
    if self.drag and not event.Hit then self.drag(event.PointerId) end
  end
end

function M:Show(hero, isIn, feature, take)
  local root, thing = self.object.Transform, Rewards.DescribeHero(hero)
  local picture = self:Part('Picture', Image)
  Rewards.SetPicture(picture, thing.picture)
  picture.Color = Color(1, 1, 1, isIn and 1 or 0.45)
  local name = self:Part('Name', Label)
  -- Letters take more room, and a second line.
  name.Text, name.FontSize = thing.name, thing.name:match '%a' and 24 or 27
  self:Part('Power', Label).Text = tostring(Me.heroes[hero].Power)
  self:Part('Button_Take/Text', Label).Text = Texts('Team.' .. feature .. (isIn and 'Out' or 'In'))
  root:Find 'Chosen'.Object:SetActive(isIn)
  root:Find 'New'.Object:SetActive(Me.IsNew('hero', hero))
  if self.isIn ~= nil and self.isIn ~= isIn then Motion.Press(self.object) end
  if not isIn then self:Rest() end
  self.isIn, self.take = isIn, take
end

-- Arrows lead him no longer.
function M:Rest() self.object:Get(Image).Color = Color(1, 1, 1, 1) end

return M
