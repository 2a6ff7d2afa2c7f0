-- A touch shows it large.
local Person = require 'UI.Self.Person'
local M = {}
M.__index = M

function M.New(class) return setmetatable({}, class) end

function M:OnAwake(object)
  self.object = object
  UIEventListener.Get(object).onClick = function()
    SoundManager.Inst:PlayCue 'UI_button'
    LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_Picture', self.name })
  end
end

function M:Show(name)
  self.name = name
  Person.ShowPicture(self.object.Transform:Find 'Picture'.Object:Get(RawImage), name, true)
end

return M
