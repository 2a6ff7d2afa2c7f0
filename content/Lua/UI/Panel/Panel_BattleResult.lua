-- How the battle ended.
local Messages = require 'Net.Messages'
local Screens = require 'Battle.Screens'
local M = require 'UI.PanelClass' ()

function M:OnMade()
  self.result = self.object.Transform:Find 'Window/Result'.Object:Get(Label)
  local buttons = UI.GetButtonElement(self.object.Transform)
  self.panel:AddClick(buttons.Again, self.Again)
  self.panel:AddClick(buttons.Leave, Screens.Leave)
end

function M:OnOpen(isWon) self.result.Text = isWon and '胜' or '负' end

function M:Again()
  self:Close()
  if Screens.isReplay then VideoManager.Inst:Replay()
  else Messages.Send('MSG_CG_GET_CROSS_VIDEO', { VedioId = 1 }) end
end

return M
