-- Opened with { name =, about =, count =, picture =, ink = } or atlas and sprite in place of the picture.
local Texts = require 'Game.Texts'
local M = require 'UI.PanelClass' ()

function M:OnMade()
  self.tip = self.object.Transform:Find('Tip').Object
  self.icon = self.tip.Transform:Find('Slot/Icon').Object:Get(Image)
  self.texts = UI.GetTextElement(self.object.Transform)
  self.panel:AddClick('Area_Close', function() UIAnimationController.CloseTipsScale(self.tip) end)
end

function M:OnOpen(item)
  item = item or {}
  self.texts.Name.Text = item.name or ''
  self.texts.About.Text = item.about or ''
  local isMany = (item.count or 0) > 1
  self.texts:get_Item('Count').Text = isMany and Texts('Common.pieces', item) or ''
  self.texts.Name.Transform.AnchoredPosition = Vector2(180, isMany and -42 or -69)
  -- As much paper as there are words.
  self.tip.Transform.SizeDelta = Vector2(660, item.about and item.about ~= '' and 210 + self.texts.About.PreferredHeight or 192)
  self.icon.Color = item.ink or Color.White
  if item.picture then require 'Game.Rewards'.SetPicture(self.icon, item.picture)
  elseif item.sprite then UI.UpdateSpriteImage(self.icon, item.atlas, item.sprite) end
  UIAnimationController.OpenTipsScale(self.tip)
end

return M
