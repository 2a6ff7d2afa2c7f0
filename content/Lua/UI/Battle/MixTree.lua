-- The tree of a combined skill: each soul of a fitting job lights the next sign, and the leaf says how the strike ends.
local Texts = require 'Game.Texts'
local Tasks = require 'Game.Tasks'
local Motion = require 'Game.Motion'
local M = {}
M.__index = M

-- Nodes come as root, left branch with its two leaves, right branch with its two.
local parents = { 0, 1, 2, 2, 1, 5, 5 }
local leaves = { [3] = true, [4] = true, [6] = true, [7] = true }
-- How much is seen of what can't be lit any more, and seconds in which a note is read, and in which a hero's fall is told.
local pale, noteTime, newsTime = 0.3, 2.5, 0.3
-- Attack, guard, help, bind.
M.signs = { '攻', '守', '佑', '缚' }

function M.New(at)
  local self = setmetatable({ at = at, nodes = {}, time = at:Find 'Time/Fill'.Object:Get(Image), note = at:Find 'Note'.Object:Get(Label) }, M)
  for i = 1, 7 do
    local node = at:Find('Node' .. i)
    self.nodes[i] = {
      twig = i > 1 and at:Find('Twig' .. i).Object:Get(Image),
      object = node.Object, image = node.Object:Get(Image), group = node.Object:Get(CanvasGroup),
      sign = node:Find 'Sign'.Object:Get(Label), word = node:Find 'Word'.Object:Get(Label),
    }
  end
  at.Object:SetActive(false)
  return self
end

-- Whether it can still be lit: of two on one branch only one is, and the jobs are those of heroes who stand.
local function isOpen(tree, i, jobs)
  if not tree[i].Enabled and not jobs[tree[i].Job] then return false end
  if parents[i] == 0 then return true end
  for other, parent in ipairs(parents) do
    if other ~= i and parent == parents[i] and tree[other].Enabled then return false end
  end
  return isOpen(tree, parents[i], jobs)
end

-- Takes MSG_ZGC_MIX_SKILL, an empty one ends it, the jobs of the heroes who stand, whether a soul is about to light a sign, and the
-- name of the hero with whom it would fall.
-- Returns the jobs that light one now, and the strike's word when a whole tree strikes.
function M:Show(mix, standing, isAwaited, leader)
  local tree = mix.Tree
  if #tree < #parents then
    local strike = self.strike
    -- Why it ended is known a moment later; a strike may be looked at.
    self.ended = not strike and self.tree and { leader = self.leader, isAwaited = isAwaited } or nil
    self.left, self.strike, self.leader, self.tree = strike and 1.5 or newsTime, nil, nil, nil
    return {}, strike
  end
  if self.ended or not self.tree then self:Tell '' end
  self.ended = nil
  local before = self.tree
  self.tree, self.left, self.total, self.leader = tree, mix.LeftTime / 1000, mix.TotalTime / 1000, mix.InstanceId_1
  self.strike, self.isBegun = nil, tree[1].Enabled
  self.at.Object:SetActive(true)
  self.at:Find 'Leader'.Object:Get(Label).Text = leader and Texts('Battle.treeOf', { name = leader }) or ''
  if not before then self.isBare = false end
  local jobs = self:Draw(standing)
  for i, node in ipairs(self.nodes) do
    local state = tree[i]
    if state.Enabled and not (before and before[i].Enabled) then
      Motion.Stamp(node.object, Motion.low)
      -- The time begins anew, though the record tells what was left.
      self.left = self.total
      if leaves[i] then self.strike = 'Battle.strike' .. state.BuffId end
    end
    if leaves[i] then self.at:Find('Word' .. i).Object:Get(Label).Text = Texts('Battle.strike' .. state.BuffId) end
  end
  if self.strike then Tasks.Made() end
  -- Also in a pause.
  self.time.FillAmount = self.left / self.total
  return jobs
end

-- Lit ones are red, the next ones black; those that may follow stand on paper, and what can't be reached any more is pale. Returns
-- the jobs of the next ones.
function M:Draw(standing)
  if not self.tree then return end
  local jobs, isBare = {}, true
  for i, node in ipairs(self.nodes) do
    local state, canBe = self.tree[i], isOpen(self.tree, i, standing)
    local isNext = canBe and not state.Enabled and (parents[i] == 0 or self.tree[parents[i]].Enabled)
    local isFirst = state.Enabled or isNext
    node.sign.Text = M.signs[state.Job] or ''
    -- Below the leaves there is room only for the next ones.
    node.word.Text = canBe and not state.Enabled and (isNext or not leaves[i]) and Texts.Beside('Battle.job' .. state.Job) or ''
    node.image.Sprite = ResManager.Inst:ResLoad(state.Enabled and 'UI/Skin#Seal' or isNext and 'UI/Skin#SealInk' or 'UI/Skin#Slip', Sprite)
    node.sign.Color = Color.Parse(isFirst and 'FBF3E2' or '2A2421')
    node.group.Alpha = isFirst and 1 or canBe and 0.95 or pale
    if node.twig then node.twig.Color = Color.Parse(canBe and '2A2421' or '2A242133') end
    if isNext then jobs[state.Job] = true end
    if leaves[i] and canBe then isBare = false end
  end
  if isBare and not self.isBare then self:Tell(Texts 'Battle.treeBare') end
  self.isBare = isBare
  return jobs
end

-- Why it doesn't grow.
function M:Tell(words) self.note.Text, self.noteLeft = words, noteTime end

-- Returns the hero with whom it fell.
function M:Pass(seconds)
  if not self.left then return end
  local ended = self.ended
  if ended then
    local leader = ended.leader and CharacterManager.Inst:GetActorById(ended.leader)
    local fallen = leader and leader.Info.IsDead and leader.Info.baseId
    if fallen or self.left <= seconds and ended.isAwaited then
      for _, node in ipairs(self.nodes) do node.group.Alpha = pale end
      self.left, self.ended = noteTime, nil
      if fallen then return fallen end
      self:Tell(Texts 'Battle.treeLate')
    end
  end
  if self.noteLeft then
    self.noteLeft = self.noteLeft - seconds
    if self.noteLeft <= 0 then self:Tell '' end
  end
  -- A whole one waits for the next foe.
  if not self.strike then self.left = self.left - seconds end
  self.time.FillAmount = math.max(0, self.left / self.total)
  -- Its end is told: a soul that was called in time may light it even later.
  if self.left <= 0 and not self.tree then self:Go() end
end

function M:Go()
  self.left, self.tree, self.strike, self.leader, self.ended = nil, nil, nil, nil, nil
  self:Tell ''
  self.at.Object:SetActive(false)
end

return M
