-- Opened by Tips.Ask, which tells with what. A question that comes before another is answered lies above it.
local Texts = require 'Game.Texts'
local M = require 'UI.PanelClass' ()

-- Units: the widest line, and what the last word of a line may need beyond its share.
local widest, spare = 780, 72
-- Seconds without a press in which one reads what would be for good.
local reading = 1.5
-- Whoever chooses an answer by these must not get the other one for good. Elsewhere he may still be walking.
local sides = { Left = 'Cancel', Right = 'Confirm' }

function M:OnMade()
  self.waiting = {}
  self:OnTouch('Confirm', function()
    if self:IsHeard() then self:Answer 'done' else self:Read() end
  end)
  -- Where both answers lead on, neither is for a hasty press, and there is a cross.
  self:OnTouch('Cancel', function()
    if not self.question.canStay or self:IsHeard() then self:Answer 'refused' end
  end)
  self:OnTouch('Close', function() self:Answer 'left' end)
  self.object:Add(KeyListener).onKeyDown = function(key)
    if not self.question.isForGood or not self.panel:IsVisible() then return end
    -- Whoever still writes letters doesn't read.
    if #key == 1 then self:Read() end
    if sides[key] then InterfaceKeys.Choose(self.buttons[sides[key]].Object) end
  end
end

function M:OnOpen(question)
  question = question or { text = 'Common.quit' }
  -- The pause that another question needed isn't its own.
  self.question, self.hearsAt = question, 0
  self:Startle(question.isForGood and reading)
  self:Write('Window/Title', Texts.Say(question.title or 'Common.ask'))
  self:Say(Texts.Say(question.text, question.values))
  self.yes = Texts.Say(question.yes or 'Common.confirm')
  self:Write('Window/Button_Confirm/Text', self.yes)
  self:Write('Window/Button_Cancel/Text', Texts.Say(question.no or 'Common.cancel'))
  local canRefuse = question.no ~= nil or question.refused ~= nil or question.done ~= nil
  self.buttons.Cancel.Object:SetActive(canRefuse)
  self.buttons.Close.Object:SetActive(question.canStay == true)
  local confirm = self.buttons.Confirm.Object.Transform
  confirm.Pivot, confirm.AnchoredPosition = Vector2(canRefuse and 0 or 0.5, 0), Vector2(canRefuse and 24 or 0, 42)
end

-- Whoever is too hasty is told so by the button itself: a note would lie behind the question.
function M:Read()
  if not self.question.isForGood then return end
  self:Startle(reading)
  self:Write('Window/Button_Confirm/Text', Texts 'Common.read')
end

-- The button is pale as long as one reads.
function M:OnUpdate()
  local button, isHearing = self.buttons.Confirm, not self.question.isForGood or self:IsHeard()
  if button.Interactable == isHearing then return end
  button.Interactable = isHearing
  if isHearing then self:Write('Window/Button_Confirm/Text', self.yes) end
end

-- In lines of one length, so that none holds a single sign.
function M:Say(words)
  local label = self:Part('Window/Question', Label)
  label.Text = words
  local width = label.PreferredWidth
  label.Transform.SizeDelta = Vector2(math.min(widest, width / math.ceil(width / widest) + spare), 180)
end

-- Returns false when nothing is asked any more, though one may still see it go.
function M:Interrupt(question)
  if not self.panel:IsVisible() then return false end
  table.insert(self.waiting, self.question)
  self:OnOpen(question)
  return true
end

-- Closed first: the answer may ask something else.
function M:Answer(name)
  local answer, before = self.question[name], table.remove(self.waiting)
  if before then self:OnOpen(before) else self:Close() end
  if answer then answer() end
end

function M:OnClose() self.waiting = {} end

return M
