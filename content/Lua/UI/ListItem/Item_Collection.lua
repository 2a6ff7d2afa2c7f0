-- A row of the collection. The list hands it from entry to entry.
local entries = require 'UI.Collection'
local M = {}
M.__index = M

function M.New(class) return setmetatable({}, class) end

function M:OnAwake(object)
  self.text = object.Transform:Find('Text').Object:Get(Label)
  self.kind = object.Transform:Find('Value').Object:Get(Label)
  object:Get(UIScrollIndex).onFocusOn = function(index) self:Show(entries[index + 1]) end

  local listener = UIEventListener.Get(object)
  listener.onClick = function() self:Tell() end
  -- Else the row would keep the drags for itself.
  listener:SetScrollRectDrag(object:GetInParents(ScrollRectDrag).Object)
end

function M:Show(entry)
  if not entry then return end
  self.entry = entry
  self.text.Text = entry.name
  self.kind.Text = entry.kind
end

function M:Tell()
  LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_SkillTip', { name = self.entry.name, about = self.entry.kind } })
end

return M
