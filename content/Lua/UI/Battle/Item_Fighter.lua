-- A hero of the player: his life, and above him what he has charged, each skill in its own place and the soul on top. A touch of a disc
-- casts it, one of the portrait the lowest skill.
local Guide = require 'Game.Guide'
local Rewards = require 'Game.Rewards'
local Motion = require 'Game.Motion'
local Messages = require 'Net.Messages'
local News = require 'Game.News'
local RingInks = require 'Game.RingInks'
local Texts = require 'Game.Texts'
local SignOf = require 'UI.Battle.SignOf'
local M = require 'UI.ItemClass' ()

local most = 4
-- Types that a silenced hero can't cast.
local spoken = { [SkillType.Normal_Skill_1] = true, [SkillType.Body] = true }
-- Units of the interface: places of the discs, and how large they are when they can be cast, when they can't, when they are called and
-- wait for their turn, and for the soul.
local first, step = 111, 66
local large, small, waiting, largest = 66, 39, 51, 78
-- The share of life below which he is in danger.
local danger = 1 / 3

function M:OnMade()
  local object = self.object
  self.life, self.energy, self.group = self:Part('Life/Fill', Image), self:Part('Energy/Fill', Image), object:Get(CanvasGroup)
  self.discs, self.skills, self.signs = {}, {}, ''
  for i = 1, most do
    local disc = object.Transform:Find('Disc' .. i)
    self.discs[i] = {
      object = disc.Object, image = disc.Object:Get(Image), grey = disc:Find 'Grey'.Object,
      sign = disc:Find 'Sign'.Object:Get(Label), word = disc:Find 'Word'.Object:Get(Label), ring = disc:Find 'Ring'.Object:Get(Image),
    }
    disc.Object:SetActive(false)
    UIEventListener.Get(disc.Object).onClick = function() self:Cast(self.discs[i].skill) end
  end
  UIEventListener.Get(object).onClick = function() self:CastOne(false) end
end

function M:Show(id, key, tree)
  local thing = Rewards.DescribeHero(id)
  self.tree = tree
  self.id, self.name, self.job = id, thing.name, DataListManager.Inst:GetData('HeroCard', id):GetInt 'Job'
  Rewards.SetPicture(self:Part('Picture', Image), thing.picture)
  -- Letters don't stand one below the other.
  local slip = self.object.Transform:Find 'Name'
  slip.Object:SetActive(not thing.name:match '%a')
  slip.SizeDelta = Vector2(30, 6 + 24 * utf8.len(thing.name))
  self:Part('Name/Text', Label).Text = thing.name
  self:Part('Key', Label).Text = tostring(key)
  self.life.FillAmount, self.energy.FillAmount = 1, 0
end

function M:Charge(id, energy, limit)
  local skill = self.skills[id]
  if not skill then
    local row = DataListManager.Inst:GetData('Skill', id)
    if not row or not row:GetBoolean 'CastedByOwner' then return end
    local type = row:GetInt 'Type'
    skill = { id = id, isSoul = type == SkillType.Body, isSpoken = spoken[type], place = row:GetInt 'SoulRingPos', limit = 1 }
    skill.sign = SignOf(row, self.signs)
    if skill.isSoul then self.soulTime = row:GetFloat 'EffectTime' end
    self.signs, self.skills[id] = self.signs .. skill.sign, skill
  end
  skill.limit = limit or skill.limit
  if skill.isSoul then self.energy.FillAmount = energy / skill.limit end
  local isReady = energy >= skill.limit
  if isReady == skill.isReady then return end
  -- A soul is on its way until it is out, a moment after its energy fell.
  skill.isReady, skill.isCalled = isReady, skill.isSoul and skill.isCalled and not isReady
  self:Stack(isReady and skill)
  if skill.isSoul then self.tree:Draw() end
end

-- The colour of the ring that gives the skill, white without one. Rings are known as soon as their hero is there.
function M:ColourOf(skill)
  if skill.isSoul then return Palette.Vermilion end
  for _, actor in pairs(CharacterManager.Inst:GetMyHeroActors()) do
    local rings = actor.Info.soulRingColors
    if actor.Info.baseId == self.id and rings and skill.place > 0 and skill.place <= #rings then return RingInks[rings[skill.place - 1]] end
  end
  return RingInks[1]
end

-- All that he can cast, from below: by their rings, and the soul on top. The last disc is his, however many skills there are.
function M:Order()
  local order = {}
  for _, skill in pairs(self.skills) do order[#order + 1] = skill end
  table.sort(order, function(a, b)
    if a.isSoul ~= b.isSoul then return b.isSoul end
    return a.place < b.place or a.place == b.place and a.id < b.id
  end)
  while #order > most do table.remove(order, most) end
  return order
end

-- What isn't charged is there, too, below what is: nothing floats.
function M:Stack(fresh)
  local order, isShown = self:Order(), false
  for i = most, 1, -1 do
    local disc, skill = self.discs[i], order[i]
    disc.skill = skill
    isShown = isShown or skill ~= nil and skill.isReady and not self.isDead
    disc.object:SetActive(isShown)
    if skill then
      local isForTree = skill.isSoul and self.tree:IsOpen()
      disc.sign.Text = isForTree and self.tree.signs[self.job] or skill.sign
      disc.ring.Color = self:ColourOf(skill)
      disc.object.Transform.AnchoredPosition = Vector2(0, first + (i - 1) * step + (skill.isSoul and 6 or 0))
      self:Light(disc, isForTree and 'Battle.job' .. self.job or 'Heroes.name ' .. skill.id)
      if skill == fresh then Motion.Stamp(disc.object, Motion.low) end
    end
  end
end

-- What can't be used now is small and grey, has no word, and lets touches through: the fight is seen between. What was called is red until
-- it comes.
function M:Light(disc, word)
  local isLit = self:CanCast(disc.skill)
  local isCalled = disc.skill.isCalled and not self.isDead
  local size = isCalled and waiting or not isLit and small or disc.skill.isSoul and largest or large
  disc.object.Transform.SizeDelta = Vector2(size, size)
  disc.grey:SetActive(not isLit and not isCalled)
  disc.isLit, disc.image.TakesHits = isLit, isLit
  -- As black as the sign in the tree that it would light.
  local isNext = isLit and disc.skill.isSoul and self.tree:Wants(self)
  disc.image.Color = isNext and Palette.Ink or Color.White
  disc.sign.FontSize, disc.sign.Color = isLit and 34.5 or 24, isNext and Palette.Paper or isCalled and Palette.Vermilion or isLit and Palette.Ink or Palette.Ink:WithAlpha(0.6)
  disc.word.Text = isLit and Texts.Beside(word) or ''
end

-- While his soul fights he can cast nothing.
function M:FightAsSoul(isOut)
  self.isOut = isOut
  for _, skill in pairs(self.skills) do skill.isCalled = skill.isCalled and not skill.isSoul end
  self:Stack()
end

function M:Hold(isStunned, isSilent)
  if isStunned == self.isStunned and isSilent == self.isSilent then return end
  self.isStunned, self.isSilent = isStunned, isSilent
  self:Stack()
end

-- The server takes it; he casts it as soon as he can.
function M:Call(id)
  local skill = self.skills[id]
  if not skill then return end
  skill.isCalled = true
  if skill.isSoul then self.tree:Call(self) end
  self:Stack()
end

function M:Soul()
  for _, skill in pairs(self.skills) do
    if skill.isSoul then return skill end
  end
end

-- Whether it has yet to come out. That of a fallen hero never does.
function M:HasCalledSoul()
  local soul = self:Soul()
  return soul ~= nil and soul.isCalled and not self.isDead
end

-- Whether it can come out once more.
function M:HasSoul()
  local soul = self:Soul()
  return soul ~= nil and (soul.isReady or soul.isCalled) and not self.isDead
end

-- While a tree is open the soul shows the job for which it stands, and is black when it fits.
function M:OfferSoul(isNew)
  self:Stack()
  for _, disc in ipairs(self.discs) do
    if isNew and disc.skill and disc.skill.isSoul then Motion.Stamp(disc.object, Motion.low) end
  end
end

-- Returns whether he has fallen or risen.
function M:SetLife(share)
  self.life.FillAmount = share
  local isDead = share <= 0
  self:Warn(share < danger and not isDead)
  if isDead == (self.isDead or false) then return false end
  self.isDead, self.group.Alpha = isDead, isDead and 0.45 or 1
  -- Whoever rises again has forgotten what he was to cast.
  for _, skill in pairs(self.skills) do skill.isCalled = false end
  self:Stack()
  return true
end

-- Whoever is in danger is seen without a look at the bars.
function M:Warn(isOn)
  if isOn == (self.isWarning or false) then return end
  self.isWarning = isOn
  self.life.Color = isOn and Palette.Vermilion or Palette.Pine
  self:Part('Picture', Image).Color = isOn and Color.Parse 'FF8A78' or Color.White
  if isOn then Motion.Stamp(self.object.Transform:Find 'Life'.Object) end
end

function M:CanCast(skill)
  return skill ~= nil and skill.isReady and not skill.isCalled and not self.isDead and not self.isOut
    and not self.isStunned and not (self.isSilent and skill.isSpoken)
end

function M:Cast(skill)
  if not self:CanCast(skill) then return end
  SoundManager.Inst:PlayCue 'UI_button'
  News.Tell('Cast', skill.id)
  -- The lesson about souls comes too late in this battle.
  if skill.isSoul then Guide.known = 463 end
  Messages.Send('MSG_CG_CAST_HERO_SKILL', { HeroId = self.id, SkillId = skill.id })
end

-- The lowest disc that can be used, of skills or of the soul.
function M:Lowest(isSoul)
  for _, disc in ipairs(self.discs) do
    if self:CanCast(disc.skill) and disc.skill.isSoul == isSoul then return disc end
  end
end

function M:CastOne(isSoul)
  local disc = self:Lowest(isSoul)
  if disc then self:Cast(disc.skill) else Motion.Press(self.object) end
end

-- A soul fights for a few seconds only: between two waves it stays.
function M:CastAll(hasFoe)
  for _, disc in ipairs(self.discs) do
    if hasFoe or disc.skill and not disc.skill.isSoul then self:Cast(disc.skill) end
  end
end

return M
