-- The name of a battle soul or of a common strike, or what a boss does, down a black stroke at the side: one after the other, each for less
-- than a second.
local Texts = require 'Game.Texts'
local Motion = require 'Game.Motion'
local M = {}
M.__index = M

-- Seconds until it fades, until it is gone, and until it makes room for the next one.
local fadesAt, endsAt, turn = 0.7, 0.95, 0.5

function M.New(stroke)
  local self = setmetatable({ stroke = stroke, group = stroke.Object:Get(CanvasGroup) }, M)
  self:Clear()
  return self
end

function M:Clear()
  self.waiting, self.seen = {}, nil
  self.stroke.Object:SetActive(false)
end

-- seal: of somebody else than a soul. Nothing is said without words for it.
function M:Say(key, seal)
  if not Texts.Has(key) then return end
  self.waiting[#self.waiting + 1] = { name = Texts(key), seal = seal or '魂' }
  if not self.seen then self:Next() end
end

function M:Next()
  local cry, text = table.remove(self.waiting, 1), self.stroke:Find 'Text'
  -- Letters don't stand one below the other: their line is turned.
  local isTurned = cry.name:match '%a' ~= nil
  text.LocalEulerAngles = Vector3(0, 0, isTurned and -90 or 0)
  text.SizeDelta = isTurned and Vector2(390, 93) or Vector2(93, 390)
  local label = text.Object:Get(Label)
  label.Text, label.FontSize = cry.name, isTurned and 54 or 90
  self.stroke:Find 'Seal/Sign'.Object:Get(Label).Text = cry.seal
  self.seen, self.group.Alpha = 0, 1
  self.stroke.Object:SetActive(true)
  Motion.Stamp(self.stroke.Object)
end

-- A pause holds it: then no time passes.
function M:Pass(seconds)
  if not self.seen then return end
  self.seen = self.seen + seconds
  if self.waiting[1] and self.seen >= turn then return self:Next() end
  if self.seen >= endsAt then return self:Clear() end
  self.group.Alpha = math.min(1, (endsAt - self.seen) / (endsAt - fadesAt))
end

return M
