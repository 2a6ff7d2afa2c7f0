-- Makes the class of a row or another small part of a panel. Each has self.object; OnMade runs once, when it is there.
local Motion = require 'Game.Motion'

return function()
  local class = {}
  class.__index = class

  function class.New() return setmetatable({}, class) end

  function class:OnAwake(object)
    self.object = object
    if self.OnMade then self:OnMade() end
  end

  -- self:Part('Name', Label)
  function class:Part(path, kind) return self.object.Transform:Find(path).Object:Get(kind) end

  -- A touch of that object is answered by sound and movement, then f(self) runs.
  function class:Touch(object, f, sound)
    UIEventListener.GetButton(object).onClick = function()
      SoundManager.Inst:PlayCue(sound or 'UI_general_pitchonbox')
      Motion.Press(object)
      f(self)
    end
  end

  -- For the rows of a list: show(self, place) fills the row anew, and the list goes on hearing drags.
  function class:Listen(show, touched)
    self.object:Get(UIScrollIndex).onFocusOn = function(index) show(self, index + 1) end
    local listener = UIEventListener.Get(self.object)
    listener.onClick = function() touched(self) end
    local list = self.object:GetInParents(ScrollRectDrag)
    listener:SetScrollRectDrag(list.Object)
    -- The wheel turns the list, and a press holds it.
    listener.onScrollWithData = function(_, event) list:OnScroll(event) end
    listener.onInitializePotentialDragWithData = function(_, event) list:OnInitializePotentialDrag(event) end
  end

  return class
end
