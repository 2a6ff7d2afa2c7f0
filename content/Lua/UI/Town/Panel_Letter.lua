-- A letter from 云笺, on the first visit of a new day. The first touch hurries its unfolding.
local Texts = require 'Game.Texts'
local Tasks = require 'Game.Tasks'
local Me = require 'Game.Me'
local Motion = require 'Game.Motion'
local M = require 'UI.PanelClass' ()

local letters = 4

function M:OnMade()
  self.letter, self.words = self:Part('Letter', THLetter), self.object.Transform:Find 'Words'
  self:Deed('Next', function() self.letter:OnSpeedClick() end, '')
  self:Deed('Confirm', self.Close)
end

function M:OnOpen()
  self.words.Object:SetActive(false)
  local text = Texts('Letter.' .. (Tasks.now and Tasks.now.Id or 0) % letters + 1, { name = Me.info and Me.info.Name or '' })
  local words, writer = text:match '^(.*)|(.-)$'
  self:Write('Words/Text', (words:gsub('|', '\n')))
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
