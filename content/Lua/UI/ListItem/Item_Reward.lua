-- One thing given. A touch tells what it is.
local Rewards = require 'Game.Rewards'
local M = {}
M.__index = M

function M.New(class) return setmetatable({}, class) end

function M:OnAwake(object)
  local function part(path, kind) return object.Transform:Find(path).Object:Get(kind) end
  self.icon, self.count, self.name = part('Slot/Icon', Image), part('Slot/Count', Label), part('Name', Label)
  UIEventListener.Get(object.Transform:Find 'Slot'.Object).onClick = function() LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_ItemTips', self.thing }) end
end

-- As Rewards.Describe makes it.
function M:Show(thing)
  self.thing = { name = thing.name, about = thing.about, count = thing.number, picture = thing.picture }
  self.name.Text = thing.name
  self.count.Text = thing.number > 1 and tostring(thing.number) or ''
  Rewards.SetPicture(self.icon, thing.picture)
end

return M
