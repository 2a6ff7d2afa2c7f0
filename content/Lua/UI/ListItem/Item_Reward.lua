-- One thing given. A touch tells what it is.
local Rewards = require 'Game.Rewards'
local M = require 'UI.ItemClass' ()

function M:OnMade()
  self.icon, self.count, self.name = self:Part('Slot/Icon', Image), self:Part('Slot/Count', Label), self:Part('Name', Label)
  UIEventListener.Get(self.object.Transform:Find 'Slot'.Object).onClick = function() LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_ItemTips', self.thing }) end
end

-- As Rewards.Describe makes it.
function M:Show(thing)
  self.thing = { name = thing.name, about = thing.about, count = thing.number, picture = thing.picture, ink = thing.ink }
  self.name.Text = thing.name
  self.count.Text = thing.number > 1 and tostring(thing.number) or ''
  Rewards.Paint(self.icon, thing)
end

return M
