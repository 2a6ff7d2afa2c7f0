-- Makes the class of a panel. Each instance has self.object and self.panel; OnMade runs once, when both are there.
local Panels = require 'UI.Panels'
local News = require 'Game.News'
local Motion = require 'Game.Motion'

-- Seconds in which one sees what has come.
local sight = 0.5

-- What an answer finds that comes when the panel is gone.
local gone = { IsDestroyed = true, ActiveInHierarchy = false }

return function()
  local class = {}
  class.__index = class

  function class.New(own) return setmetatable({}, own) end

  function class:OnAwake(object, panel)
    self.object, self.panel = object, panel
    self.buttons, self.areas = UI.GetButtonElement(object.Transform), UI.GetNoDrawElement(object.Transform)
    Panels.Add(panel.panelName, self)
    local open, close, destroy = self.OnOpen, self.OnClose, self.OnDestroy
    function self:OnOpen(...)
      self:Startle()
      if open then open(self, ...) end
    end
    -- What a panel sets as "next" follows once it has closed.
    function self:OnClose()
      if close then close(self) end
      local follow = self.next
      self.next = nil
      if follow then follow() end
    end
    function self:OnDestroy()
      News.Off(self)
      Panels.Remove(panel.panelName, self)
      if destroy then destroy(self) end
      self.object = gone
    end
    for _, key in ipairs { 'Close', 'Cancel' } do
      if self.buttons[key] or self.areas[key] then self:OnTouch(key, self.Close) end
    end
    if self.OnMade then self:OnMade() end
  end

  -- A touch of the element with that key is answered by sound and movement, then f(self) runs.
  function class:OnTouch(key, f, sound)
    local button = self.buttons[key]
    local part = button or self.areas[key] or error(self.panel.panelName .. ' has no element ' .. key, 2)
    self.panel:AddClick(part.Object, function()
      if button then Motion.Press(part.Object) end
      f(self)
    end, sound or 'UI_button')
  end

  -- A deed that can't be taken back. Whoever still presses for what was there before spends nothing unseen.
  -- Where it costs something, or isCostly() says so, whoever presses on and on has to pause first.
  function class:Commit(key, f, isCostly)
    self:OnTouch(key, function()
      if self:IsHeard() then f(self)
      elseif isCostly and (isCostly == true or isCostly()) then self:Startle() end
    end)
  end

  -- For a moment no such deed hears anything.
  function class:Startle(seconds) self.hearsAt = math.max(self.hearsAt or 0, Time.RealNow + (seconds or sight)) end

  -- Whether a press counts that comes now: it was made before this picture began.
  function class:IsHeard() return Time.RealNow - Time.UnscaledDelta >= self.hearsAt end

  -- Hears of news, events and messages as long as it lives: f(self, value).
  function class:On(name, f) News.On(name, f, self) end

  -- self:Part('Window/Name', Label)
  function class:Part(path, kind) return self.object.Transform:Find(path).Object:Get(kind) end

  function class:Write(path, text) self:Part(path, Label).Text = text end

  function class:Close() LuaEventManager.Dispatch(Event.CLOSE_UI, self.panel:GetPanelKey()) end

  return class
end
