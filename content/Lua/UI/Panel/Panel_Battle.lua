-- The player leads the heroes: casts what is charged, pauses, lets them fight by themselves, gives up.
local Messages = require 'Net.Messages'
local Screens = require 'Battle.Screens'
local M = require 'UI.PanelClass' ()

local AllSkills = 2

function M:OnMade()
  self.heroes, self.listeners = {}, {}
  local function part(name, kind) return self.object.Transform:Find(name).Object:Get(kind) end
  self.pause, self.auto = part('Pause', Toggle), part('Auto', Toggle)
  self.panel:AddClick(UI.GetButtonElement(self.object.Transform).Leave, Screens.Leave)
  self.panel:OnToggleValueChange(self.pause, function(_, _, isOn) BattleGuideManager.Inst:PauseBattle(isOn) end)
  self.panel:OnToggleValueChange(self.auto, function(_, _, isOn)
    Screens.isAuto = isOn
    self:SetAuto()
  end)
  for event, f in pairs {
    UI_BATTLE_HERO_INIT_SKILL = self.OnSkill, UI_BATTLE_HERO_ADD_SKILL_EMERGY = self.OnEnergy, UPDATE_UI_OTHER_HP = self.OnLife,
    CAST_ALL_HERO_SKILL = self.CastAll, UI_BATTLE_PAUSE = self.OnPause, ON_BATTLE_START = self.SetAuto,
    SHOW_DUNGEON_DIALOG = self.OnDialog, SHOW_DUNGEON_DIALOG_END = self.OnDialogEnd,
  } do self.listeners[#self.listeners + 1] = LuaEventManager.AddListener(Event[event], f, self) end
end

function M:OnOpen()
  for _, hero in pairs(self.heroes) do hero.object:SetActive(false) end
  self.heroes = {}
  self.auto:SetSilently(Screens.isAuto)
  self.pause:SetSilently(false)
end

function M:OnDestroy()
  for _, listener in ipairs(self.listeners) do LuaEventManager.RemoveListener(listener) end
end

function M:SetAuto()
  if (PlayerSkillManager.Inst:GetCurAutoMode() == AllSkills) ~= Screens.isAuto then PlayerSkillManager.Inst:DoAutoSkill() end
end

function M:OnPause(isPaused) self.pause:SetSilently(isPaused) end
function M:OnDialog() self.pause.Interactable = false end
function M:OnDialogEnd() self.pause.Interactable = true end

local function infoOf(actorId)
  local actor = CharacterManager.Inst:GetActorById(actorId)
  return actor and actor.Info
end

function M:Hero(id)
  local hero = self.heroes[id]
  if hero then return hero end
  local card = self.object.Transform:Find('Team/Hero' .. id)
  if not card then return end
  hero = { object = card.Object, life = card:Find 'Life/Fill'.Object:Get(Image), skills = {}, signs = '' }
  for i = 1, 4 do card:Find('Skill' .. i).Object:SetActive(false) end
  hero.object:SetActive(true)
  hero.life.FillAmount = 1
  self.heroes[id] = hero
  return hero
end

-- The first sign of the name that no other disc of the hero has.
local function signOf(name, taken)
  for _, code in utf8.codes(name) do
    local sign = utf8.char(code)
    if not taken:find(sign, 1, true) then return sign end
  end
  return ''
end

function M:Disc(heroId, skillId)
  local hero = self:Hero(heroId)
  if not hero or hero.skills[skillId] then return hero and hero.skills[skillId] end
  local row = DataListManager.Inst:GetData('Skill', skillId)
  local count = 0
  for _ in pairs(hero.skills) do count = count + 1 end
  if count == 4 or not row or not row:GetBoolean 'CastedByOwner' then return end
  local object = hero.object.Transform:Find('Skill' .. count + 1).Object
  local disc = { grey = object.Transform:Find 'Grey'.Object, sector = object.Transform:Find 'Sector'.Object:Get(Image), energy = 0, limit = 1 }
  local sign = signOf(row.Name, hero.signs)
  hero.signs = hero.signs .. sign
  object.Transform:Find 'Sign'.Object:Get(Label).Text = sign
  object:SetActive(true)
  self.panel:AddClick(object:Get(Button), function() self:Cast(heroId, skillId) end)
  hero.skills[skillId] = disc
  return disc
end

local function show(disc, energy, limit)
  disc.energy, disc.limit = energy, limit
  local isReady = energy >= limit
  disc.grey:SetActive(not isReady)
  disc.sector.FillAmount = isReady and 0 or 1 - energy / limit
end

-- Begins with the hero's own id.
function M:OnSkill(text)
  local hero, skill, energy, limit = text:match '(%d+)|(%d+)|(%-?%d+)|(%-?%d+)'
  local disc = self:Disc(math.tointeger(hero), math.tointeger(skill))
  if disc then show(disc, math.tointeger(energy), math.tointeger(limit)) end
end

-- Begins with the actor's id.
function M:OnEnergy(text)
  local actor, skill, energy = text:match '(%d+)|(%d+)|(%-?%d+)'
  local info = infoOf(math.tointeger(actor))
  local disc = info and self.heroes[info.baseId] and self.heroes[info.baseId].skills[math.tointeger(skill)]
  if disc then show(disc, math.tointeger(energy), disc.limit) end
end

function M:OnLife(actorId)
  local info = infoOf(actorId)
  local hero = info and info.IsHero and self.heroes[info.baseId]
  if hero then hero.life.FillAmount = info.hp / info.maxHp end
end

function M:Cast(heroId, skillId) Messages.Send('MSG_CG_CAST_HERO_SKILL', { HeroId = heroId, SkillId = skillId }) end

function M:CastAll(actorId)
  local info = infoOf(actorId)
  local hero = info and self.heroes[info.baseId]
  for id, disc in pairs(hero and hero.skills or {}) do
    if disc.energy >= disc.limit then self:Cast(info.baseId, id) end
  end
end

return M
