-- One touch, and everybody nearby sees the sign over the own head.
local Mood = require 'Game.Mood'
local M = require 'UI.PanelClass' ()

function M:OnMade()
  local rows = self.object.Transform:Find 'Window/Signs'
  for id in pairs(DataListManager.Inst:GetDataList 'WorldEmoticon'.AllData) do
    UI.CreateLuaListItem('Item_Mood', rows):Show(id, function() self:Choose(id) end)
  end
end

function M:Choose(id)
  self:Close()
  Mood.Show(id)
end

return M
