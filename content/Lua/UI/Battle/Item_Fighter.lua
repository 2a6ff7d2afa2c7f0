-- A hero of the player: his life, and above him what he has charged, his soul on top. A touch of a disc casts it, one of the portrait the lowest.
local Rewards = require 'Game.Rewards'
local Motion = require 'Game.Motion'
local Messages = require 'Net.Messages'
local News = require 'Game.News'
local SignOf = require 'UI.Battle.SignOf'
local M = require 'UI.ItemClass' ()

local soulType, most = 301, 4
-- Units of the interface.
local first, step, soulStep = 111, 66, 75
-- Colours of rings by their age: none, white, yellow, violet, black, red.
local ages = { [0] = 'E8DFCB', 'E8DFCB', 'E0A024', '7A48B0', '2A2421', 'C4361F' }

function M:OnMade()
  local object = self.object
  self.life, self.energy, self.group = self:Part('Life/Fill', Image), self:Part('Energy/Fill', Image), object:Get(CanvasGroup)
  self.discs, self.skills, self.signs = {}, {}, ''
  for i = 1, most do
    local disc = object.Transform:Find('Disc' .. i)
    self.discs[i] = { object = disc.Object, sign = disc:Find 'Sign'.Object:Get(Label), ring = disc:Find 'Ring'.Object:Get(Image) }
    disc.Object:SetActive(false)
    UIEventListener.Get(disc.Object).onClick = function() self:Cast(self.discs[i].skill) end
  end
  UIEventListener.Get(object).onClick = function() self:CastLowest() end
end

function M:Show(id, key)
  local thing = Rewards.DescribeHero(id)
  self.id, self.job = id, DataListManager.Inst:GetData('HeroCard', id):GetInt 'Job'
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
    skill = { id = id, isSoul = row:GetInt 'Type' == soulType, place = row:GetInt 'SoulRingPos', limit = 1 }
    skill.sign = SignOf(row, self.signs)
    self.signs, self.skills[id] = self.signs .. skill.sign, skill
  end
  skill.limit = limit or skill.limit
  if skill.isSoul then self.energy.FillAmount = energy / skill.limit end
  local isReady = energy >= skill.limit
  if isReady == (skill.isReady or false) then return end
  skill.isReady, self.count = isReady, (self.count or 0) + 1
  skill.since = self.count
  self:Stack(isReady and skill)
end

-- The colour of the ring that gives the skill. Rings are known as soon as their hero is there.
function M:ColourOf(skill)
  if skill.isSoul then return ages[5] end
  for _, actor in pairs(CharacterManager.Inst:GetMyHeroActors()) do
    local rings = actor.Info.soulRingColors
    if actor.Info.baseId == self.id and rings and skill.place > 0 and skill.place <= #rings then return ages[rings[skill.place - 1]] end
  end
  return ages[0]
end

-- What was charged first lies lowest.
function M:Ready()
  local ready = {}
  for _, skill in pairs(self.skills) do
    if skill.isReady then ready[#ready + 1] = skill end
  end
  table.sort(ready, function(a, b) return (a.isSoul and 1e9 or a.since) < (b.isSoul and 1e9 or b.since) end)
  return ready
end

function M:Stack(fresh)
  local ready, y = self:Ready(), first
  for i, disc in ipairs(self.discs) do
    local skill = ready[i]
    disc.skill = skill
    disc.object:SetActive(skill ~= nil and not self.isDead)
    if skill then
      disc.sign.Text = skill.isSoul and self.soulSign or skill.sign
      disc.ring.Color = Color.Parse(self:ColourOf(skill))
      local size = skill.isSoul and 78 or 66
      disc.object.Transform.SizeDelta = Vector2(size, size)
      disc.object.Transform.AnchoredPosition = Vector2(0, y + (skill.isSoul and 6 or 0))
      y = y + (skill.isSoul and soulStep or step)
      if skill == fresh then Motion.Stamp(disc.object) end
    end
  end
end

-- While a tree is open the soul shows the job for which it stands, and moves when it fits.
function M:Offer(sign, fits)
  self.soulSign = sign
  self:Stack()
  for _, disc in ipairs(self.discs) do
    if fits and disc.skill and disc.skill.isSoul then Motion.Stamp(disc.object) end
  end
end
M.soulSign = '魂'

function M:SetLife(share)
  self.life.FillAmount = share
  local isDead = share <= 0
  if isDead == (self.isDead or false) then return end
  self.isDead, self.group.Alpha = isDead, isDead and 0.45 or 1
  self:Stack()
end

function M:Cast(skill)
  if not skill or not skill.isReady or self.isDead then return end
  SoundManager.Inst:PlayCue 'UI_button'
  News.Tell('Cast', skill.id)
  Messages.Send('MSG_CG_CAST_HERO_SKILL', { HeroId = self.id, SkillId = skill.id })
end

function M:CastLowest()
  local lowest = self:Ready()[1]
  if lowest then self:Cast(lowest) else Motion.Press(self.object) end
end

function M:CastSoul()
  local ready = self:Ready()
  local top = ready[#ready]
  if top and top.isSoul then self:Cast(top) else Motion.Press(self.object) end
end

-- What lies on top of his discs; none while nothing is charged.
function M:Top()
  local disc = self.discs[#self:Ready()]
  return disc and disc.object.Transform
end

function M:CastAll()
  for _, skill in ipairs(self:Ready()) do self:Cast(skill) end
end

return M
