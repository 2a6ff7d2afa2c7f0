-- Somebody or a door on the map.
local M = require 'UI.ItemClass' ()

function M:Show(name, isDoor, isWanted, share, choose)
  local at = self.object.Transform
  at.AnchorMin, at.AnchorMax, at.AnchoredPosition = share, share, Vector2(0, 0)
  self:Part('Name', Label).Text = name
  at:Find 'Door'.Object:SetActive(isDoor)
  at:Find 'Person'.Object:SetActive(not isDoor)
  at:Find 'Wanted'.Object:SetActive(isWanted)
  self:Touch(self.object, choose, 'UI_button')
  -- A drag that begins here moves the map.
  UIEventListener.Get(self.object):SetScrollRect(self.object:GetInParents(ScrollView).Object)
end

return M
