-- Opened with { rewards =, title =, done = }, most easily by Rewards.Show.
local Rewards = require 'Game.Rewards'
local Texts = require 'Game.Texts'
local M = require 'UI.PanelClass' ()

function M:OnMade() self:Deed('Confirm', self.Close) end

function M:OnOpen(given)
  given = given or { rewards = '1:502:100|1:503:5' }
  self.next = given.done
  self:Write('Window/Title', Texts.Say(given.title or 'Common.received'))
  Rewards.Fill(self.object.Transform:Find 'Window/Things', given.rewards)
  SoundManager.Inst:PlayCue 'UI_win'
end

return M
