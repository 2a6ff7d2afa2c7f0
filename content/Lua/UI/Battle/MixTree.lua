-- The tree of a combined skill and the souls that make it grow: each one of a fitting job lights the next sign, and the leaf says how the
-- strike ends. Whoever has lit one can light another once his soul is charged again, if the tree waits so long.
local Screens = require 'UI.Battle.Screens'
local Texts = require 'Game.Texts'
local Tasks = require 'Game.Tasks'
local Motion = require 'Game.Motion'
local M = {}
M.__index = M

-- Nodes come as root, left branch with its two leaves, right branch with its two. Of two twins only one is ever lit.
local parents, twins, leaves = { 0, 1, 2, 2, 1, 5, 5 }, { 0, 5, 4, 3, 2, 7, 6 }, { 3, 4, 6, 7 }
-- How much is seen of what can't be lit any more.
local pale = 0.3
-- Seconds in which a note is read, in which a strike may be looked at, and in which a hero's fall is told.
local noteTime, strikeTime, newsTime = 2.5, 1.5, 0.3
-- Seconds between two calls after which the later soul waits no longer for the earlier one, and after which whoever has struck has lit his
-- sign, if any.
local together, grace = 3, 1
-- Attack, guard, help, bind.
M.signs = { '攻', '守', '佑', '缚' }

function M.New(at)
  local self = setmetatable({
    at = at, nodes = {}, time = at:Find 'Time/Fill'.Object:Get(Image), note = at:Find 'Note'.Object:Get(Label),
    -- The items of all heroes. Whoever makes the tree sets them, and adds who comes later.
    heroes = {},
    -- Souls that may light a sign yet, { hero =, calledAt =, strikesAt = once it is out }: they do so in the order of the calls.
    souls = {},
    -- Heroes whose soul has struck since the tree came.
    spent = {},
    -- Seconds of the battle.
    now = 0,
  }, M)
  for i = 1, #parents do
    local node = at:Find('Node' .. i)
    self.nodes[i] = {
      twig = i > 1 and at:Find('Twig' .. i).Object:Get(Image),
      object = node.Object, image = node.Object:Get(Image), group = node.Object:Get(CanvasGroup),
      sign = node:Find 'Sign'.Object:Get(Label), word = node:Find 'Word'.Object:Get(Label),
    }
  end
  self:Clear()
  return self
end

function M:Clear()
  self.tree, self.left, self.strike, self.leader, self.ended, self.wanted = nil, nil, nil, nil, nil, {}
  self:TellAtOnce ''
  self.at.Object:SetActive(false)
  self:Offer()
end

function M:IsOpen() return self.tree ~= nil end

-- Whether that hero's soul would light the next sign, and some leaf can be lit behind it.
function M:Wants(hero) return self.wanted[hero.job] == true end

-- Also a pale one, which leads nowhere.
function M:Lights(hero) return self.wanted[hero.job] ~= nil end

-- Takes MSG_ZGC_MIX_SKILL, an empty one ends it, and the hero with whom it would fall. Returns the strike's word when a whole tree strikes.
function M:Show(mix, leader)
  if #mix.Tree < #parents then return self:End() end
  local before = self.tree
  if not before then self:Sprout(mix.Tree) end
  self.tree, self.left, self.total, self.leader = mix.Tree, mix.LeftTime / 1000, mix.TotalTime / 1000, leader
  self.isBegun, self.strike = self.tree[1].Enabled, nil
  self.at:Find 'Leader'.Object:Get(Label).Text = leader and Texts('Battle.treeOf', { name = leader.name }) or ''
  for i, state in ipairs(self.tree) do
    if state.Enabled and not (before and before[i].Enabled) then
      Motion.Stamp(self.nodes[i].object, Motion.low)
      -- The time begins anew, though the record tells what was left.
      self.left = self.total
      self:SpendOn(state.Job)
    end
  end
  for _, i in ipairs(leaves) do
    local word = 'Battle.strike' .. self.tree[i].BuffId
    self.at:Find('Word' .. i).Object:Get(Label).Text = Texts(word)
    if self.tree[i].Enabled then self.strike = word end
  end
  if self.strike then Tasks.Made() end
  -- Also in a pause.
  self.time.FillAmount = self.left / self.total
  self:Draw(true)
  -- Nobody is judged yet: souls that waited for each other light their signs at one moment, one record each.
end

function M:Sprout(tree)
  self:TellAtOnce ''
  self.ended, self.isBare, self.spent = nil, false, {}
  self.at.Object:SetActive(true)
  -- Who is out already was called for something else, but may still light the first sign.
  for i = #self.souls, 1, -1 do
    local soul = self.souls[i]
    if soul.strikesAt and (soul.strikesAt <= self.now or soul.hero.job ~= tree[1].Job) then table.remove(self.souls, i) end
  end
end

function M:End()
  if not self.tree then return end
  local strike = self.strike
  -- Why it ended is known a moment later.
  self.ended = not strike and { leader = self.leader, isAwaited = self:IsSignAwaited() } or nil
  self.tree, self.left, self.strike, self.leader, self.wanted = nil, strike and strikeTime or newsTime, nil, nil, {}
  self:Offer()
  return strike
end

-- The battle is over. Whoever has lit a sign did what he could.
function M:Stop()
  if self.isBegun and (self.tree or self.ended) then Screens.isTreeCut = true end
  self:Clear()
end

-- Whether the free heroes, counted by job, can light all that is dark between the root and that leaf.
local function isInReach(tree, leaf, free)
  local needed, i = {}, leaf
  while i > 0 do
    local job = tree[i].Job
    if not tree[i].Enabled then
      needed[job] = (needed[job] or 0) + 1
      if needed[job] > (free[job] or 0) or i > 1 and tree[twins[i]].Enabled then return false end
    end
    i = parents[i]
  end
  return true
end

-- The nodes behind which some leaf can still be lit.
function M:FindOpen()
  local free, isOpen = {}, {}
  for _, hero in ipairs(self.heroes) do
    if not hero.isDead and (not self.spent[hero] or hero:HasSoul()) then free[hero.job] = (free[hero.job] or 0) + 1 end
  end
  for _, leaf in ipairs(leaves) do
    local i = isInReach(self.tree, leaf, free) and leaf or 0
    while i > 0 do isOpen[i], i = true, parents[i] end
  end
  return isOpen
end

-- Lit ones are red, the next ones black; those that may follow stand on paper, and what leads nowhere is pale.
function M:Draw(isNew)
  if not self.tree then return end
  local isOpen = self:FindOpen()
  self.wanted = {}
  for i, node in ipairs(self.nodes) do
    local state, canBe, isLeaf = self.tree[i], isOpen[i], parents[i] > 1
    local canFollow = not state.Enabled and (i == 1 or self.tree[parents[i]].Enabled and not self.tree[twins[i]].Enabled)
    local isNext = canFollow and canBe == true
    local isFirst = state.Enabled or isNext
    node.sign.Text = M.signs[state.Job] or ''
    -- Below the leaves there is room only for the next ones.
    node.word.Text = canBe and not state.Enabled and (isNext or not isLeaf) and Texts.Beside('Battle.job' .. state.Job) or ''
    node.image.Sprite = ResManager.Inst:ResLoad(state.Enabled and 'UI/Skin#Seal' or isNext and 'UI/Skin#SealInk' or 'UI/Skin#Slip', Sprite)
    node.sign.Color = isFirst and Palette.Paper or Palette.Ink
    node.group.Alpha = isFirst and 1 or canBe and 0.95 or pale
    if node.twig then node.twig.Color = (canBe or state.Enabled) and Palette.Ink or Palette.Ink:WithAlpha(0.2) end
    if canFollow then self.wanted[state.Job] = isNext end
  end
  self:Offer(isNew)
  local isBare = not isOpen[1]
  if isBare and not self.isBare then self:Tell(Texts 'Battle.treeBare') end
  self.isBare = isBare
end

-- Each soul shows its job meanwhile, and those that fit move when that is new.
function M:Offer(isNew)
  for _, hero in ipairs(self.heroes) do hero:OfferSoul(isNew and self:Wants(hero)) end
end

function M:Find(hero)
  for i, soul in ipairs(self.souls) do
    if soul.hero == hero then return soul, i end
  end
end

function M:Call(hero)
  self:Forget(hero)
  self.souls[#self.souls + 1], self.spent[hero] = { hero = hero, calledAt = self.now }, nil
end

function M:Forget(hero)
  local _, i = self:Find(hero)
  if i then table.remove(self.souls, i) end
end

-- His soul is out, and strikes a moment later.
function M:Come(hero)
  -- Some come without a call.
  if not self:Find(hero) then self:Call(hero) end
  self:Find(hero).strikesAt = self.now + (hero.soulTime or 0)
  self:Judge()
end

function M:Spend(hero)
  self:Forget(hero)
  self.spent[hero] = true
end

-- The first soul of that job has lit its sign.
function M:SpendOn(job)
  for _, soul in ipairs(self.souls) do
    if soul.strikesAt and soul.hero.job == job then return self:Spend(soul.hero) end
  end
end

local function isComing(soul, now)
  if soul.strikesAt then return now < soul.strikesAt + grace end
  return soul.hero:HasCalledSoul()
end

-- Whether it has struck and waits for no other.
function M:IsDone(i)
  local soul = self.souls[i]
  if not soul.strikesAt or isComing(soul, self.now) then return false end
  for j = 1, i - 1 do
    if isComing(self.souls[j], self.now) and soul.calledAt - self.souls[j].calledAt < together then return false end
  end
  return true
end

-- Whether a soul that lights one is on its way: what comes after it isn't known yet.
function M:IsSignAwaited()
  for _, soul in ipairs(self.souls) do
    if self:Lights(soul.hero) and (soul.strikesAt or soul.hero:HasCalledSoul()) then return true end
  end
  return false
end

-- Tells who is out in vain, as soon as that is known. A whole tree wants nobody, and one that can't grow any more says so.
function M:Judge()
  if not self.tree then return end
  local isTold, isAwaited = not (self.strike or self.isBare or Screens.isAuto), self:IsSignAwaited()
  local i, count = 1, #self.souls
  while self.souls[i] do
    local soul = self.souls[i]
    if self:IsDone(i) or soul.strikesAt and not isAwaited then
      self:Spend(soul.hero)
      if isTold and not self:Lights(soul.hero) then self:Tell(Texts('Battle.soulOther', { name = soul.hero.name })) end
    else
      i = i + 1
    end
  end
  if #self.souls < count then self:Draw() end
end

-- Whoever is struck down or stunned, or whose soul goes, before it has struck lights none.
function M:Check(hero, isGone)
  local soul = self:Find(hero)
  if not soul or not soul.strikesAt or self.now >= soul.strikesAt or not (isGone or hero.isDead or hero.isStunned) then return end
  self:Spend(hero)
  -- Those that fit nothing were told before.
  if self.tree then self:Cut('Battle.soulBroken', hero, true) end
  self:Draw()
end

-- Where a soul was spent on it, the result knows that its player did what he could.
function M:Cut(why, hero, isSpent)
  Screens.isTreeCut = Screens.isTreeCut or isSpent
  self:Tell(Texts(why, { name = hero.name }))
end

-- Why it doesn't grow: one note after the other.
function M:Tell(words)
  if self:IsTelling() then self.notes[#self.notes + 1] = words else self:TellAtOnce(words) end
end

function M:IsTelling() return self.note.Text ~= '' end

function M:TellAtOnce(words) self.note.Text, self.noteLeft, self.notes = words, noteTime, {} end

function M:Pass(seconds)
  self.now = self.now + seconds
  if not self.left then return end
  if self.ended then self:Explain(seconds) end
  self:Judge()
  self.noteLeft = self.noteLeft - seconds
  if self.noteLeft <= 0 then self.note.Text, self.noteLeft = table.remove(self.notes, 1) or '', noteTime end
  -- A whole one waits for the next foe.
  if not self.strike then self.left = self.left - seconds end
  self.time.FillAmount = math.max(0, self.left / self.total)
  -- Its end is told: a soul that was called in time may light it even later.
  if self.left <= 0 and not self.tree then self:Clear() end
end

-- Why it has ended.
function M:Explain(seconds)
  local leader = self.ended.leader
  local hasFallen = leader and leader.isDead
  if not hasFallen and not (self.left <= seconds and self.ended.isAwaited) then return end
  for _, node in ipairs(self.nodes) do node.group.Alpha = pale end
  self.left, self.ended = noteTime, nil
  self:TellAtOnce ''
  if hasFallen then self:Cut('Battle.treeFell', leader, self.isBegun) else self:Tell(Texts 'Battle.treeLate') end
end

return M
