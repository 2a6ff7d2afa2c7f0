-- Says the lines of the table "String_UI" that are called "battle_dialog_" and the dialog's number.
local M = require 'UI.PanelClass' ()

-- What happens on the stage meanwhile, by dialog.
local scenes = { [1] = function(guide) guide:SetHeroMovePos(1002, 11, 8) end }

function M:OnMade()
  self.text = self.object.Transform:Find 'Note/Text'.Object:Get(Label)
  self.panel:AddClick(UI.GetNoDrawElement(self.object.Transform).Next, self.Next)
end

function M:OnOpen(id)
  id = id or 1
  self.id = id
  local row = DataListManager.Inst:GetData('String_UI', 'battle_dialog_' .. id)
  self.text.Text = row and row:GetString 'text' or ''
  if scenes[id] then scenes[id](BattleGuideManager.Inst) end
end

function M:Next()
  self:Close()
  BattleGuideManager.Inst:PauseBattle(false)
  LuaEventManager.Dispatch(Event.SHOW_DUNGEON_DIALOG_END, self.id)
end

return M
