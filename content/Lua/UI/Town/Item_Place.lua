-- Somebody or a door on the map.
local M = {}
M.__index = M

function M.New(class) return setmetatable({}, class) end

function M:OnAwake(object) self.object = object end

function M:Show(name, isDoor, isWanted, share, choose)
  local at = self.object.Transform
  at.AnchorMin, at.AnchorMax, at.AnchoredPosition = share, share, Vector2(0, 0)
  at:Find 'Name'.Object:Get(Label).Text = name
  at:Find 'Door'.Object:SetActive(isDoor)
  at:Find 'Person'.Object:SetActive(not isDoor)
  at:Find 'Wanted'.Object:SetActive(isWanted)
  UIEventListener.GetButton(self.object).onClick = function()
    SoundManager.Inst:PlayCue 'UI_button'
    choose()
  end
end

return M
