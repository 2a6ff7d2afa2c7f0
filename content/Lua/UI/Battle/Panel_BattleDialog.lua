-- Somebody speaks: the row "dialog1" of "Text_Battle" for dialog 1, or "dialog1again" where the name is back.
local Screens = require 'UI.Battle.Screens'
local Texts = require 'Game.Texts'
local M = require 'UI.PanelClass' ()

-- What happens on the stage meanwhile, by dialog.
local scenes = {
  [1] = function(guide) guide:SetHeroMovePos(1002, 11, 8) end,
  [12] = function(guide) guide:SetHeroMovePos(1004, 12.6, 9.4) end,
}
-- Seconds that words wait for the shot of somebody's birth.
local waits = { [13] = 3.3 }
-- Seconds in which words are read that one has heard before, and those for each byte.
local glance, pace = 1.5, 0.03
-- Seconds in which somebody sees that the battle has stopped, whose hand was on its way to a sign.
local unread = 1.5

function M:OnMade()
  -- Nobody closes unread words with a touch that was meant for a sign.
  self:Commit('Confirm', Screens.EndDialog)
  -- It lies below "Confirm", which takes the key as soon as there are words.
  self:OnTouch('Cancel', function() end, '')
end

function M:OnOpen(id)
  id = id or 1
  local key = 'Battle.dialog' .. id
  local text = Texts(Screens.isKnown and Texts.Has(key .. 'again') and key .. 'again' or key)
  -- Who speaks stands before a colon; some words belong to nobody.
  local who, words = text:match '^(.-)：(.+)$'
  if not who then who, words = text:match '^([^:]+): (.+)$' end
  self:Write('Note/Who', who or '')
  self:Write('Note/Text', words or text)
  self.left = waits[id]
  self.reading = Screens.isKnown and glance + #text * pace or nil
  self:ShowWords(not self.left)
  if scenes[id] then scenes[id](BattleGuideManager.Inst) end
  Screens.isDialogShown = true
end

function M:OnUpdate()
  if self.left then
    self.left = self.left - Time.UnscaledDelta
    if self.left > 0 then return end
    self.left = nil
    self:ShowWords(true)
  elseif self.reading then
    self.reading = self.reading - Time.UnscaledDelta
    if self.reading <= 0 then Screens.EndDialog() end
  end
end

function M:ShowWords(isOn)
  self:Startle(not Screens.isKnown and unread or nil)
  self.object.Transform:Find 'Note'.Object:SetActive(isOn)
  self.areas.Confirm.Object:SetActive(isOn)
end

return M
