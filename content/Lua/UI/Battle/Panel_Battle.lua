-- The player leads the heroes: what is charged rises above them, and one touch or key casts it.
local Screens = require 'UI.Battle.Screens'
local MixTree = require 'UI.Battle.MixTree'
local Pick = require 'UI.Battle.Pick'
local Cry = require 'UI.Battle.Cry'
local Roar = require 'UI.Battle.Roar'
local Guide = require 'Game.Guide'
local Motion = require 'Game.Motion'
local Place = require 'Game.Place'
local Panels = require 'UI.Panels'
local Tips = require 'Game.Tips'
local Tasks = require 'Game.Tasks'
local Texts = require 'Game.Texts'
local M = require 'UI.PanelClass' ()

-- The task that asks for a tree, and the guide that tells how one grows.
local treeTask, treeGuide = 7, 464
-- Seconds until nobody expects the result any more, and until the last blow has been looked at.
local patience, farewell = 1, 4
-- Seconds in which a second click is still the first one.
local doubleClick = 0.4
-- Units that hide the largest one.
local depth = 8
-- Of the signs that make room, as a share a second.
local fading = 6
-- Seconds in which the name of a boss does for a soul, and what is left of it, so that his life can still be read.
local wonder, shade = 1.2, 0.3

local function infoOf(actorId)
  local actor = actorId and CharacterManager.Inst:GetActorById(actorId)
  return actor and actor.Info, actor
end

function M:OnMade()
  self.heroes, self.order = {}, {}
  self.pause, self.auto = self:Part('Pause', Toggle), self:Part('Auto', Toggle)
  self.team, self.boss = self.object.Transform:Find 'Team', self.object.Transform:Find 'Boss'
  self.cry = Cry.New(self.object.Transform:Find 'Cry')
  self.low, self.high = { self:Part('Team', CanvasGroup), self:Part('Tree', CanvasGroup) }, self:Part('Boss', CanvasGroup)
  self:Switch(self.pause, function(isOn) BattleGuideManager.Inst:PauseBattle(isOn) end)
  self:Switch(self.auto, function(isOn)
    Screens.isAuto, SettingConfig.AutoBattleOn = isOn, isOn
    self:SetAuto()
  end)
  for name, f in pairs {
    UI_BATTLE_HERO_INIT_SKILL = self.OnSkill, UI_BATTLE_HERO_ADD_SKILL_EMERGY = self.OnEnergy, UPDATE_UI_OTHER_HP = self.OnLife,
    UPDATE_UI_CREATE_MONSTER = self.OnMonster, CAST_ALL_HERO_SKILL = self.CastAll, UI_BATTLE_PAUSE = self.OnPause,
    ON_BATTLE_START = self.OnStart, SHOW_DUNGEON_DIALOG = self.GuardPause, SHOW_DUNGEON_DIALOG_END = self.GuardPause,
    MSG_ZGC_MIX_SKILL = self.OnMix, UI_HERO_START_SKILL = self.OnSoul, UI_HERO_END_SKILL = self.OnSoulGone, Tasks = self.WritePlace,
    MSG_ZGC_CAST_HERO_SKILL = self.OnCast, UPDATE_UI_PLAYER_ADD_BUFF = self.OnNewBuff, UPDATE_UI_PLAYER_REMOVE_BUFF = self.OnBuff,
  } do self:On(name, f) end
  self:On('REQ_SOLO_DUNGEON_RESULT', self.OnEnd)
  self.object:Add(KeyListener).onKeyDown = function(key, isShifted) self:OnKey(key, isShifted) end
end

-- Two quick clicks are one.
function M:Switch(toggle, f)
  local hearsAt = 0
  self.panel:OnToggleValueChange(toggle, function(_, _, isOn)
    if Time.RealNow < hearsAt then return toggle:SetSilently(not isOn) end
    hearsAt = Time.RealNow + doubleClick
    f(isOn)
  end)
end

function M:OnOpen()
  UGUITools.ClearAllChildren(self.team)
  self.heroes, self.order, self.seconds, self.isFighting = {}, {}, 0, false
  self.bossId, self.isTaught, self.struck, self.overAt, self.pick = nil, false, -1, nil, Pick.New(self.order)
  self.tree = MixTree.New(self.object.Transform:Find 'Tree')
  self.tree.heroes = self.order
  self.hasCalled, self.soulAt = false, -wonder
  self.boss.Object:SetActive(false)
  self.cry:Clear()
  self.auto:SetSilently(Screens.isAuto)
  self.pause:SetSilently(false)
  self.pause.Interactable = true
  self:WritePlace()
  self.dungeon = DataListManager.Inst:GetData('Dungeon', MapManager.Inst.ZoneID)
  self:WriteClock(0)
  self:Spell(not LocalizationUtil.IsDefault())
end

-- Towards the end it tells how much is left, in red.
function M:WriteClock(now)
  local isLate = self.dungeon and now >= self.dungeon:GetInt 'AlarmTime'
  self.told = now
  if isLate then now = math.max(0, self.dungeon:GetInt 'ClientCloseTime' - now) end
  local clock = self:Part('Clock', Label)
  clock.Text, clock.Color = ('%02d:%02d'):format(now // 60, now % 60), isLate and Palette.Vermilion or Palette.Ink
end

-- Who doesn't read the signs has words beside them, and more room between the heroes.
function M:Spell(isSpelt)
  for _, toggle in ipairs { self.auto, self.pause } do toggle.Object.Transform:Find 'Word'.Object:SetActive(isSpelt) end
  self.object.Transform:Find 'Clock'.AnchoredPosition = Vector2(-30, isSpelt and -123 or -90)
  self.gap = isSpelt and 60 or 30
  self.team.Object:Get(RowLayout).Spacing = self.gap
end

-- A victory writes the name back at once.
function M:WritePlace() Place.Write(self.object.Transform:Find 'Place', MapManager.Inst.ZoneID) end

-- The camera looks how he comes or falls.
function M:IsBossMoment()
  local boss = infoOf(self.bossId)
  return boss and (boss.isBorning or boss.IsDead) and CameraController.Inst.BattleCamera:IsPlayingCameraAnim()
end

local function fade(group, isGone, least)
  local step = (isGone and -fading or fading) * Time.UnscaledDelta
  group.Alpha = math.max(least or 0, math.min(1, group.Alpha + step))
end

-- Nothing stands before whoever speaks, before a boss's great moments, and before the last picture.
-- The boss's own name only makes room for a soul that unfolds its wings.
function M:ClearView()
  local isClear = self.overAt or Screens.IsTalking() or self:IsBossMoment()
  for _, group in ipairs(self.low) do fade(group, isClear) end
  fade(self.high, Time.RealNow - self.soulAt < wonder, shade)
end

function M:OnUpdate()
  Screens.Pass(Time.UnscaledDelta)
  self:ClearView()
  if self.hasNewBuff then self:HoldHeroes() end
  if self.isPaused then return end
  self.cry:Pass(Time.Delta)
  if not self.isFighting then return end
  self:Teach()
  self.tree:Pass(Time.Delta)
  self.seconds = self.seconds + Time.Delta
  local now = math.floor(self.seconds)
  if now ~= self.told then self:WriteClock(now) end
end

-- How a tree grows is told once a soul can make it grow: the battle stands still meanwhile.
function M:Teach()
  if self.isTaught or Screens.isAuto or not Tasks.now or Tasks.now.Id ~= treeTask or not self:Element 'Growing' then return end
  self.isTaught = true
  Guide.Start(treeGuide)
end

-- The actor bears it only after it was told, so all are looked at in the next picture.
function M:OnBuff() self.hasNewBuff = true end

-- Takes "actor|buff".
function M:OnNewBuff(text)
  self:OnBuff()
  local actor, buff = text:match '^(%d+)|(%d+)$'
  if buff and math.tointeger(actor) == self.bossId then self:Rage('Battle.rage' .. buff) end
end

-- What a boss does only as he weakens.
function M:Rage(key)
  local boss = infoOf(self.bossId)
  if boss and not boss.IsDead then Roar(self.cry, key) end
end

function M:HoldHeroes()
  self.hasNewBuff = false
  for _, actor in pairs(CharacterManager.Inst:GetMyHeroActors()) do
    local hero = self.heroes[actor.Info.baseId]
    if hero then
      hero:Hold(actor:InBuffState(BuffType.Dizzy), actor:InBuffState(BuffType.Silent))
      self.tree:Check(hero)
    end
  end
end

function M:OnStart()
  self.isFighting = true
  self:SetAuto()
end

function M:OnEnd(result)
  self.isFighting, self.overAt = false, Time.RealNow
  if result == DungeonResult.Success then self:SeeOff() end
  self.tree:Stop()
  Screens.fought = math.floor(self.seconds)
end

-- A boss whom nobody had to defeat goes back to where he came from.
function M:SeeOff()
  local boss, actor = infoOf(self.bossId)
  if not boss or boss.hp <= 0 then return end
  self.boss.Object:SetActive(false)
  local body = actor:GetModelRoot().Transform
  TransformTweens.MoveYTo(body, body.LocalPosition.Y - depth, 2.5)
end

-- It is fought on this machine: until it is left, or its last blow has been looked at, no server is needed, and nothing that happens
-- elsewhere is told.
function M:IsWatched() return not Screens.isLeaving and (not self.overAt or Time.RealNow - self.overAt < farewell) end

function M:SetAuto()
  if (PlayerSkillManager.Inst:GetCurAutoMode() == AutoAttackMode.ALL_SKILL) ~= Screens.isAuto then PlayerSkillManager.Inst:DoAutoSkill() end
end

function M:OnPause(isPaused)
  self.isPaused = isPaused
  self.pause:SetSilently(isPaused)
  self:GuardPause()
end

-- Whoever explains something lets go of the battle himself.
function M:GuardPause() self.pause.Interactable = not Screens.IsTalking() and not Guide.isPausing end

function M:Close()
  -- What was won is paid: then the way out leads by the result, which comes a moment after the end.
  if Screens.Hurry() or self.overAt and Time.RealNow - self.overAt < patience then return end
  -- Whoever leaves before the server has answered is paid all the same, and hears of it in town.
  if self.overAt then return Screens.Leave() end
  local wasPaused = self.isPaused
  BattleGuideManager.Inst:PauseBattle(true)
  local function release(isWanted)
    if isWanted then BattleGuideManager.Inst:PauseBattle(false) end
  end
  -- Whoever goes on pressing Enter goes on fighting.
  Tips.Ask {
    text = 'Battle.leave', yes = 'Battle.goOn', no = 'Battle.home', canStay = true,
    done = function() release(not wasPaused or self.pause.Interactable) end, refused = Screens.Leave, left = function() release(not wasPaused) end,
  }
end

function M:Hero(id)
  if not self.heroes[id] then
    local hero = UI.CreateLuaListItem('Item_Fighter', self.team)
    self.order[#self.order + 1], self.heroes[id] = hero, hero
    hero:Show(id, #self.order, self.tree)
  end
  return self.heroes[id]
end

-- Takes "hero|skill|energy|limit". The hero is named by his row of "HeroCard", not by his actor.
function M:OnSkill(text)
  local hero, skill, energy, limit = text:match '(%d+)|(%d+)|(%-?%d+)|(%-?%d+)'
  self:Hero(math.tointeger(hero)):Charge(math.tointeger(skill), math.tointeger(energy), math.tointeger(limit))
end

function M:OnCast(answer)
  if answer.Result ~= ErrorCode.Success or not self.heroes[answer.HeroId] then return end
  Screens.casts = Screens.casts + 1
  self.heroes[answer.HeroId]:Call(answer.SkillId)
end

-- Takes "actor|skill|energy".
function M:OnEnergy(text)
  local actor, skill, energy = text:match '(%d+)|(%d+)|(%-?%d+)'
  local info = infoOf(math.tointeger(actor))
  local hero = info and self.heroes[info.baseId]
  if hero then hero:Charge(math.tointeger(skill), math.tointeger(energy)) end
end

function M:OnLife(actorId)
  local info = infoOf(actorId)
  if not info then return end
  local share = math.max(0, info.hp / math.max(1, info.maxHp))
  if actorId == self.bossId then self:ShowBoss(info, share)
  elseif info.IsHero and self.heroes[info.baseId] then
    local hero = self.heroes[info.baseId]
    if not hero:SetLife(share) then return end
    self.tree:Check(hero)
    self.tree:Draw()
  end
end

function M:OnMonster(actorId)
  local info, actor = infoOf(actorId)
  if not info or not info.IsMonster then return end
  if not actor:IsBoss() then
    -- A boss comes last: whoever follows him was called.
    if self.bossId and not self.hasCalled then self:Rage 'Battle.call' end
    self.hasCalled = self.bossId ~= nil
    return
  end
  self.bossId, self.hasCalled, self.soulAt = actorId, false, -wonder
  self.cry:Clear()
  self:ShowBoss(info, 1)
end

function M:ShowBoss(info, share)
  self.boss.Object:SetActive(share > 0)
  self:Write('Boss/Names/Name', info.name)
  self:Write('Boss/Percent', ('%d%%'):format(math.ceil(share * 100)))
  self:Part('Boss/Life/Fill', Image).FillAmount = share
end

-- The hero whose soul comes or goes. None where it is but a skill of the player's own figure.
local function ownerOf(event)
  local id, isSkill = event[0], event[1] == 1
  return not isSkill and id or nil
end

function M:OnSoul(event)
  local id = ownerOf(event)
  if not id then return end
  local hero = self.heroes[id]
  if hero then
    hero:FightAsSoul(true)
    self.tree:Come(hero)
  end
  if self:IsBossMoment() then return end
  self.soulAt = Time.RealNow
  -- The soul that makes a tree whole leaves the stroke to the strike, and the stroke covers nothing that the tree has to tell.
  if not self.tree:IsTelling() and self.seconds - self.struck > 1 then self.cry:Say('Battle.soul' .. id) end
end

function M:OnSoulGone(event)
  local hero = self.heroes[ownerOf(event)]
  if not hero then return end
  hero:FightAsSoul(false)
  self.tree:Check(hero, true)
end

function M:OnMix(mix)
  -- What was on its way when the last foe fell.
  if self.overAt then return end
  local leader = infoOf(mix.InstanceId_1)
  local strike = self.tree:Show(mix, leader and self:Hero(leader.baseId))
  if not strike then return end
  self.struck, Screens.hasStruck = self.seconds, true
  self.cry:Say(strike)
  SoundManager.Inst:PlayCue 'Tutorial_roar'
end

function M:CastAll(actorId)
  local info, actor = infoOf(actorId)
  local hero = info and self.heroes[info.baseId]
  if hero then hero:CastAll(CharacterManager.Inst:IsHaveEnemy(actor)) end
end

function M:OnKey(key, isShifted)
  if Panels.IsWorldShaded() or Screens.IsTalking() then return end
  -- The camera follows the next one.
  if key == 'Space' then LuaEventManager.Dispatch(Event.CHANGE_BATTLE_PLAYER_FOCUS) end
  if key == 'P' and self.pause.Interactable then BattleGuideManager.Inst:PauseBattle(not self.isPaused) end
  local hero = self.order[tonumber(key:match '^Digit(%d)$')]
  if not hero then return self.pick:Go(key) end
  if self:IsKept(hero, isShifted) then Motion.Press(hero.object) else hero:CastOne(isShifted) end
end

-- While the guidance points at one sign, the keys of all others are as deaf as the signs themselves.
function M:IsKept(hero, isSoul)
  for _, one in ipairs(self.order) do
    for _, disc in ipairs(one.discs) do
      if disc.object.Transform == Guide.target then return one ~= hero or disc.skill.isSoul ~= isSoul end
    end
  end
  return false
end

-- For the guidance: "Hero2" is the second portrait, "Disc2" his lowest disc; "Own" is that of the own figure, "Discs" all of them,
-- "Growing" a soul that lights the tree's next sign.
function M:Element(key)
  if key == 'Growing' then
    for _, hero in ipairs(self.order) do
      local disc = self.tree:Wants(hero) and hero:Lowest(true)
      if disc then return disc.object.Transform end
    end
    return nil
  end
  if key == 'Discs' then
    local reach = self.object.Transform:Find 'Reach'
    reach.SizeDelta = Vector2(#self.order * (117 + self.gap) + 45, reach.SizeDelta.Y)
    local disc = self.pick:Now()
    return reach, disc and disc.object.Transform
  end
  if key == 'Own' then
    local own = PLAYER.CurrentActor and self.heroes[PLAYER.CurrentActor.Info.baseId]
    local disc = own and (own:Lowest(true) or own:Lowest(false))
    return disc and disc.object.Transform
  end
  local kind, place = key:match '^(%a+)(%d)$'
  local hero = self.order[tonumber(place)]
  if not hero then return nil end
  if kind ~= 'Disc' then return hero.object.Transform end
  local disc = hero:Lowest(false)
  return disc and disc.object.Transform
end

return M
