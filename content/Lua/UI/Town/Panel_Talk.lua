-- Somebody speaks. Opened with { who =, lines =, offer =, deed = } by People.Talk.
local Texts = require 'Game.Texts'
local Rewards = require 'Game.Rewards'
local Panels = require 'UI.Panels'
local M = require 'UI.PanelClass' ()

-- Characters a second.
local speed = 28
-- Seconds in which an offer is read before a touch beside it takes it.
local reading = 1.5

function M:OnMade()
  self.text = self:Part('Sheet/Text', Label)
  self:OnTouch('Next', self.Beside, '')
  self:OnTouch('Confirm', self.Next)
  -- Like Enter.
  self.object:Add(KeyListener).onKeyDown = function(key) if key == 'Space' then InterfaceKeys.Click(self.buttons.Confirm.Transform) end end
end

function M:OnOpen(talk)
  talk = talk or { who = require 'UI.Town.People'.Describe(101), lines = { '……' } }
  self.talk, self.at, self.shown = talk, 0, nil
  self:Write('Sheet/Who/Name', talk.who.name)
  self:Write('Sheet/Who/Title', talk.who.title)
  Rewards.SetPicture(self:Part('Sheet/Portrait/Picture', Image), talk.who.picture)
  Panels.Call('Panel_Town', 'Retire', true)
  self:Next()
end

function M:OnClose() Panels.Call('Panel_Town', 'Retire', false) end

-- A hasty touch beside the sheet reads on, but never sets out.
function M:Beside()
  if not self.talk.deed or self.at < #self.talk.lines or self.shown and self.shown < self.length or self:IsHeard() then self:Next() end
end

-- First the rest of the line, then the next one, at last what they offer.
function M:Next()
  if self.shown and self.shown < self.length then
    self.shown = self.length
    self:Startle(reading)
    return self:Write('Sheet/Text', self.line)
  end
  local talk = self.talk
  if self.at == #talk.lines then
    self.shown = nil
    self:Close()
    if talk.deed then talk.deed() end
    return
  end
  self.at = self.at + 1
  self.line = talk.lines[self.at]
  self.length, self.shown = utf8.len(self.line), 0
  local isLast = self.at == #talk.lines
  self:Write('Sheet/Button_Confirm/Text', Texts(isLast and (talk.offer or 'Town.bye') or 'Town.next'))
  self.text.Text = ''
end

function M:OnUpdate()
  if not self.shown or self.shown >= self.length then return end
  self.shown = math.min(self.length, self.shown + speed * Time.UnscaledDelta)
  self.text.Text = self.line:sub(1, utf8.offset(self.line, math.floor(self.shown) + 1) - 1)
  if self.shown == self.length then self:Startle(reading) end
end

return M
