-- One touch, and everybody nearby sees the sign over the own head.
local Messages = require 'Net.Messages'
local M = require 'UI.PanelClass' ()

function M:OnMade()
  local rows = self.object.Transform:Find 'Window/Signs'
  for id in pairs(DataListManager.Inst:GetDataList 'WorldEmoticon'.AllData) do
    UI.CreateLuaListItem('Item_Mood', rows):Show(id, function() self:Choose(id) end)
  end
end

function M:Choose(id)
  self:Close()
  if NET.IsConnectedToGate then return Messages.Send('MSG_CG_NEARBY_EMOJI', { EmojiId = id }) end
  if PLAYER.CurrentActor then PLAYER.CurrentActor:ShowWorldEmoji(id, true) end
end

return M
