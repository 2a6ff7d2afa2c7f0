-- Opened with { name =, about = }.
local Texts = require 'Game.Texts'
local M = require 'UI.PanelClass' ()

function M:OnMade()
  self.tip = self.object.Transform:Find('Tip').Object
  self.texts = UI.GetTextElement(self.object.Transform)
  self.panel:AddClick('Area_Close', function() UIAnimationController.CloseSkillTipScale(self.tip) end)
end

function M:OnOpen(skill)
  skill = skill or { name = Texts 'Heroes.name 5301', about = Texts 'Heroes.skill 5301' }
  self.texts.Name.Text = skill.name or ''
  self.texts.About.Text = skill.about or ''
  self.tip.Transform.SizeDelta = Vector2(720, 138 + self.texts.About.PreferredHeight)
  UIAnimationController.OpenTipsScale(self.tip)
end

return M
