-- Holds the player back until an answer is there, or the time is over. Short waits pass unseen.
local Panels = require 'UI.Panels'
local Texts = require 'Game.Texts'
local M = require 'UI.PanelClass' ()

local unseen, longest = 0.5, 10
-- Where the mark turns, and how large: in the middle, and under the clock of a battle.
local middle = { corner = Vector2(0.5, 0.5), offset = Vector2(0, 0), size = Vector3(1, 1, 1) }
local aside = { corner = Vector2(1, 1), offset = Vector2(-66, -210), size = Vector3(0.6, 0.6, 1) }

function M:OnMade()
  self.cover = self.object:Get(NoDrawingRayCast)
  self.shade = self.object.Transform:Find('Shade').Object
  self.mark = self.shade.Transform:Find('Mark')
  self.ring = self.mark:Find('Ring')
  -- Whoever presses on sees at once why nothing happens.
  local function show() self.passed = math.max(self.passed, unseen) end
  UIEventListener.Get(self.object).onDown = show
  self.object:Add(KeyListener).onKeyDown = function(key) if key == 'Enter' and Time.RealNow > self.since then show() end end
end

function M:OnOpen()
  self.passed, self.since = 0, Time.RealNow
  self:Write('Shade/Mark/Word', Texts.Beside 'Common.waiting')
  self.shade:SetActive(false)
  self:MakeWay()
  -- Nobody digs on who can't jump.
  Panels.Call('Panel_Digging', 'Rest')
end

-- A battle needs no server until its end has been seen: the mark steps aside, and touches go to the battle.
function M:MakeWay()
  local isAside = Panels.Call('Panel_Battle', 'IsWatched') == true
  if isAside == self.isAside then return end
  self.isAside, self.cover.TakesHits, self.shade:Get(Image).Enabled = isAside, not isAside, not isAside
  local at, mark = isAside and aside or middle, self.mark
  mark.AnchorMin, mark.AnchorMax, mark.AnchoredPosition, mark.LocalScale = at.corner, at.corner, at.offset, at.size
end

function M:OnUpdate()
  local step = Time.UnscaledDelta
  self:MakeWay()
  self.passed = self.passed + step
  if self.passed >= unseen then self.shade:SetActive(true) end
  self.ring:Rotate(Vector3(0, 0, -120 * step))
  if self.passed > (self.panel.openUIParam or longest) then self:Close() end
end

return M
