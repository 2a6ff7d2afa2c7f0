-- Holds the player back until an answer is there, or the time is over. Short waits pass unseen.
local M = require 'UI.PanelClass' ()

local unseen, longest = 0.5, 10

function M:OnMade()
  self.shade = self.object.Transform:Find('Shade').Object
  self.ring = self.shade.Transform:Find('Ring')
end

function M:OnOpen()
  self.passed = 0
  self.shade:SetActive(false)
end

function M:OnUpdate()
  local step = Time.UnscaledDelta
  self.passed = self.passed + step
  if self.passed > unseen then self.shade:SetActive(true) end
  self.ring:Rotate(Vector3(0, 0, -120 * step))
  if self.passed > (self.panel.openUIParam or longest) then self:Close() end
end

return M
