-- Makes the class of a panel. Each instance has self.object and self.panel; OnMade runs once, when both are there.
return function()
  local class = {}
  class.__index = class

  function class.New(own) return setmetatable({}, own) end

  function class:OnAwake(object, panel)
    self.object, self.panel = object, panel
    if self.OnMade then self:OnMade() end
  end

  function class:Close() LuaEventManager.Dispatch(Event.CLOSE_UI, self.panel:GetPanelKey()) end

  return class
end
