-- Somebody or a door on the map.
local M = require 'UI.ItemClass' ()

function M:Show(name, isDoor, isWanted, share, choose)
  local at = self.object.Transform
  at.AnchorMin, at.AnchorMax, at.AnchoredPosition = share, share, Vector2(0, 0)
  local label = self:Part('Name', Label)
  label.Text = name
  -- No larger than what one sees of it, or it would lie on the next one's mark.
  at.SizeDelta = Vector2(math.max(label.PreferredWidth, 60), 54)
  at:Find 'Door'.Object:SetActive(isDoor)
  at:Find 'Person'.Object:SetActive(not isDoor)
  at:Find 'Wanted'.Object:SetActive(isWanted)
  self:Touch(self.object, choose, 'UI_button')
  -- A drag that begins here moves the map.
  UIEventListener.Get(self.object):SetScrollRect(self.object:GetInParents(ScrollView).Object)
end

return M
