-- Mask, hand and words of the guidance.
local Guide = require 'Game.Guide'
local M = require 'UI.PanelClass' ()

function M:OnMade()
  self.mask = self:Part('Mask', GuideMask)
  self.hand, self.key, self.note, self.frame = self.object.Transform:Find 'Hand', self.object.Transform:Find 'Key', self.object.Transform:Find 'Note', self.object.Transform:Find 'Frame'
  self.group = self.object:Get(CanvasGroup)
  self:OnTouch('Next', Guide.Touch, '')
  self:OnTouch('Close', Guide.Leave)
end

function M:OnOpen() self:Hide() end

function M:Hide() self.group.Alpha, self.group.BlocksRaycasts = 0, false end

-- The middle of something, as this panel sees it.
function M:PlaceOf(rect)
  local middle = rect.Rect.Center
  local screen = Canvas.Above(rect).EventCamera:WorldToScreen(rect:ToWorld(Vector3(middle.X, middle.Y, 0)))
  local _, place = self.object.Transform:ScreenToLocal(Vector2(screen.X, screen.Y), Canvas.Above(self.object.Transform).EventCamera)
  return place
end

-- part is what of the target is to be touched. Without a target the words alone stand there, and a touch anywhere goes on.
function M:Point(target, text, part)
  self.group.Alpha, self.group.BlocksRaycasts = 1, true
  self:Write('Note/Text', text)
  self.mask:SetTarget(target)
  self.areas.Next.Object:SetActive(target == nil)
  self.hand.Object:SetActive(target ~= nil)
  self.frame.Object:SetActive(target ~= nil)
  local at = target and self:PlaceOf(target) or Vector2(0, 0)
  self.key.AnchoredPosition = part and self:PlaceOf(part) or at
  -- The finger leaves free what is to be read; of much it points at the upper part. It is a left hand: a hero's number stands at his right.
  local size = target and target.Rect.Size or Vector2(0, 0)
  self:Frame(at, size * 0.5 + Vector2(12, 12))
  local reach = part and part.Rect.Size or size
  self.hand.AnchoredPosition = self.key.AnchoredPosition + Vector2(-math.min(18, reach.X * 0.3), math.max(-18, reach.Y * 0.5 - 60))
  -- The words lie where there is more room, and never outside.
  local half = self.object.Transform.Rect.Size * 0.5 - self.note.Size * 0.5
  local side = at.Y > 0 and -1 or 1
  local y = target and at.Y + side * (target.Rect.Size.Y * 0.5 + 150) or -half.Y + 120
  self.note.AnchoredPosition = Vector2(math.max(-half.X + 30, math.min(half.X - 30, at.X)), math.max(-half.Y + 20, math.min(half.Y - 20, y)))
end

-- Never ends outside of the window.
function M:Frame(at, half)
  local edge = self.object.Transform.Rect.Size * 0.5 - Vector2(3, 3)
  local left, right = math.max(-edge.X, at.X - half.X), math.min(edge.X, at.X + half.X)
  local low, high = math.max(-edge.Y, at.Y - half.Y), math.min(edge.Y, at.Y + half.Y)
  self.frame.AnchoredPosition, self.frame.SizeDelta = Vector2((left + right) / 2, (low + high) / 2), Vector2(right - left, high - low)
end

function M:OnUpdate()
  local beat = 1 + 0.12 * math.sin(Time.RealNow * 6)
  self.hand.LocalScale = Vector3(-beat, beat, 1)
end

return M
