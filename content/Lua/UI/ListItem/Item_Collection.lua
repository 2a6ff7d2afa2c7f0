-- A row of the collection. The list hands it from entry to entry.
local entries = require 'UI.Collection'
local Texts = require 'Game.Texts'
local M = require 'UI.ItemClass' ()

function M:OnMade()
  self.text, self.kind = self:Part('Text', Label), self:Part('Value', Label)
  self:Listen(self.Show, self.Tell)
end

function M:Show(place)
  local entry = entries[place]
  if not entry then return end
  self.entry = entry
  self.text.Text = entry.Name()
  self.kind.Text = Texts(entry.kind)
end

function M:Tell()
  LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_SkillTip', { name = self.entry.Name(), about = Texts(self.entry.kind) } })
end

return M
