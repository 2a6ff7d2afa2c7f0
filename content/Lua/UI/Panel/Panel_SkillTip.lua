-- Opened with { name =, about = }.
local M = require 'UI.PanelClass' ()

function M:OnMade()
  self.tip = self.object.Transform:Find('Tip').Object
  self.texts = UI.GetTextElement(self.object.Transform)
  self.panel:AddClick('Area_Close', function() UIAnimationController.CloseSkillTipScale(self.tip) end)
end

function M:OnOpen(skill)
  skill = skill or {}
  self.texts.Name.Text = skill.name or ''
  self.texts.About.Text = skill.about or ''
  UIAnimationController.OpenTipsScale(self.tip)
end

return M
