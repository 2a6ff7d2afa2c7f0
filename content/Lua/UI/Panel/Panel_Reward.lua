-- Opened with { rewards =, title =, done = }, most easily by Rewards.Show.
local Rewards = require 'Game.Rewards'
local Texts = require 'Game.Texts'
local M = require 'UI.PanelClass' ()

-- Things side by side, and units for each further row.
local inRow, rowHeight = 5, 186

function M:OnMade() self:OnTouch('Confirm', self.Close) end

-- In rows of nearly the same length, on as much paper as they need.
function M:Lay(count)
  local rows = math.max(1, math.ceil(count / inRow))
  self:Part('Window/Things', GridLayout).Columns = math.max(1, math.ceil(count / rows))
  self.object.Transform:Find 'Window'.SizeDelta = Vector2(1050, 480 + (rows - 1) * rowHeight)
end

function M:OnOpen(given)
  given = given or { rewards = '1:503:100' }
  self.next = given.done
  self:Write('Window/Title', Texts.Say(given.title or 'Common.received'))
  self:Lay(Rewards.Fill(self.object.Transform:Find 'Window/Things', given.rewards))
  SoundManager.Inst:PlayCue 'UI_win'
end

return M
