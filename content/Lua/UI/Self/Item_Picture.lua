-- A touch shows it large.
local Person = require 'UI.Self.Person'
local M = require 'UI.ItemClass' ()

function M:OnMade()
  self:Touch(self.object, function() LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_Picture', self.name }) end, 'UI_button')
end

function M:Show(name)
  self.name = name
  Person.ShowPicture(self:Part('Cut/Picture', RawImage), name, true)
end

return M
