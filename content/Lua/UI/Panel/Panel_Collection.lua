-- All that the player may meet and learn.
local M = require 'UI.PanelClass' ()

local function AddRows(content, tableName, kind)
  local list = DataListManager.Inst:GetDataList(tableName)
  for i = 0, list.Count - 1 do
    local row = UGUITools.AddChild(content, 'UI/Control/Row').Transform
    row:Find('Text').Object:Get(Label).Text = list:GetByIndex(i).Name
    row:Find('Icon').Object:SetActive(false)
    row:Find('Value').Object:Get(Label).Text = kind
  end
end

function M:OnMade()
  self.panel:AddClick(UI.GetButtonElement(self.object.Transform).Close, function() self:Close() end)
  local content = self.object.Transform:Find('Window/List/Content').Object
  AddRows(content, 'Monster', '异兽')
  AddRows(content, 'Skill', '魂技')
end

return M
