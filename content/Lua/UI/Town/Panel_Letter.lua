-- A letter from 云笺, on the first visit of a new day: another one each day. The first touch hurries its unfolding.
local Cards = require 'UI.Heroes.Cards'
local Day = require 'Game.Day'
local Digging = require 'UI.Digging.Way'
local Ladder = require 'UI.Team.Ladder'
local Texts = require 'Game.Texts'
local Tasks = require 'Game.Tasks'
local Me = require 'Game.Me'
local Motion = require 'Game.Motion'
local M = require 'UI.PanelClass' ()

-- Of what each letter speaks: it comes only when that is there. What else came with the day has a line of its own.
local daily = { 'card', 'map' }
local letters = { { 'card', 'map' }, { 'card', 'map' }, { 'card', 'map', 'arena' }, { 'card', 'map' }, { 'card' }, {}, {}, {}, {}, {}, {}, {}, {}, {} }
local isThere = {
  card = function() return Tasks.IsOpen 'cards' and Cards.IsFree() end,
  map = function() return Tasks.IsOpen 'digging' and Digging.Maps() > 0 end,
  arena = function() return Tasks.IsOpen 'arena' end,
}

local function fitting()
  local numbers = {}
  for number, things in ipairs(letters) do
    local isTrue = true
    for _, thing in ipairs(things) do isTrue = isTrue and isThere[thing]() end
    if isTrue then numbers[#numbers + 1] = number end
  end
  return numbers
end

local function others(number)
  local told, lines = {}, ''
  for _, thing in ipairs(letters[number]) do told[thing] = true end
  for _, thing in ipairs(daily) do
    if not told[thing] and isThere[thing]() then lines = lines .. '|' .. Texts('Letter.' .. thing) end
  end
  return lines
end

function M:OnMade()
  self.letter, self.words = self:Part('Letter', THLetter), self.object.Transform:Find 'Words'
  self:OnTouch('Next', function() self.letter:OnSpeedClick() end, '')
  self:OnTouch('Confirm', self.Close)
end

function M:OnOpen()
  self.next = Ladder.TellLoss
  self.words.Object:SetActive(false)
  local number = Day.Pick(fitting())
  local text = Texts('Letter.' .. number, { name = Me.info and Me.info.Name or '' })
  local words, writer = text:match '^(.*)|(.-)$'
  self:Write('Words/Text', ((words .. others(number)):gsub('|', '\n')))
  self:Write('Words/Writer', writer)
  SoundManager.Inst:PlayCue 'UI_general_manu'
end

function M:OnUpdate()
  if self.words.Object.ActiveSelf or self.letter:IsPlayer() then return end
  self.letter.Object:SetActive(false)
  self.words.Object:SetActive(true)
  Motion.Press(self.words.Object)
end

return M
