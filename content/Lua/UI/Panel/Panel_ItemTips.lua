-- Opened with { name =, about =, count =, picture = } or atlas and sprite in place of the picture.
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
  self.texts:get_Item('Count').Text = item.count and Texts('Common.pieces', item) or ''
  -- No empty paper below a thing that needs no words.
  self.tip.Transform.SizeDelta = Vector2(660, self.texts.About.Text == '' and 192 or 330)
  if item.picture then require 'Game.Rewards'.SetPicture(self.icon, item.picture)
  elseif item.sprite then UI.UpdateSpriteImage(self.icon, item.atlas, item.sprite) end
  UIAnimationController.OpenTipsScale(self.tip)
end

return M
