-- The book of heroes: one stands there to be turned, with what he can, and with the rings that he wears.
local Cards = require 'UI.Heroes.Cards'
local Me = require 'Game.Me'
local Motion = require 'Game.Motion'
local Rewards = require 'Game.Rewards'
local Rings = require 'UI.Heroes.Rings'
local SignOf = require 'UI.Battle.SignOf'
local Tasks = require 'Game.Tasks'
local Texts = require 'Game.Texts'
local Tips = require 'Game.Tips'
local Ask = require 'Game.Ask'
local M = require 'UI.PanelClass' ()

-- Seconds until an absorbed ring has risen, and for which one reads what it taught.
local showTime, lessonTime = 1.6, 4
-- Width by height, and how steeply the camera looks down.
local usualShape, slope = 16 / 9, 0.105
local upright = Vector3(0, 1.3, -16.4)

local function tell(event, value) LuaEventManager.Dispatch(Event[event], value) end

local function all()
  local ids = {}
  for id in pairs(DataListManager.Inst:GetDataList('HeroCard').AllData) do ids[#ids + 1] = id end
  table.sort(ids, function(a, b)
    local hasA, hasB = Me.heroes[a] ~= nil, Me.heroes[b] ~= nil
    if hasA ~= hasB then return hasA end
    return a < b
  end)
  return ids
end

-- Where the next one comes from, or whom those suit that are there: one from a card is for him with whom it came.
local function noRing(hero)
  if not Rings.CanGrow(hero) then return 'Heroes.grown' end
  local other = Me.info and Rings.Neediest()
  if other then return 'Heroes.ringOfOther', { name = Rewards.NameOf('hero', other) } end
  return Tasks.IsOpen 'cards' and 'Heroes.noRing' or 'Heroes.noRingYet'
end

function M:OnMade()
  self.stage = self.object:Get(ActorPreviewTool)
  self.stage:UseActorRotate()
  self.timer = self.object:Add(LuaUIDelayComponent)
  self.shelf, self.skills = self.object.Transform:Find 'Shelf', self.object.Transform:Find 'Window/Skills'
  self:Commit('Confirm', self.Absorb)
  self:OnTouch('Walk', self.Walk)
  for _, news in ipairs { 'Heroes', 'Bag', 'Me', 'New' } do self:On(news, self.Refresh) end
  self:On('UI_PREVIEW_GET_HERO_SOULRING', function() tell('UI_PREVIEW_SHOW_HERO_SOULRING', Rings.Write(Rings.WornBy(self.hero))) end)
end

-- The wider the screen, the less it shows of the stage's height: the camera steps back along its line of sight.
-- On one higher than wide he stands above his skills.
function M:StepBack()
  local room, eye = self.object.Transform.Rect, self.object.Transform:Find 'ActorPreview/Camera'
  local shape = room.Width / room.Height
  if shape == self.shape then return end
  self.shape, self.place = shape, self.place or eye.LocalPosition
  if shape < 1 then
    eye.LocalPosition = upright
    return
  end
  local way = math.max(1, shape / usualShape)
  eye.LocalPosition = Vector3(self.place.X * way, self.place.Y + self.place.Z * (1 - way) * slope, self.place.Z * way)
end

function M:OnOpen(hero)
  self:StepBack()
  -- A ring would be absorbed where the button lay that led here.
  self:Startle(1)
  self.isBusy, self.hasChanged, self.later = false, false, nil
  self.order = all()
  self.hero = nil
  self:Choose(math.tointeger(tonumber(hero)) or Me.info and (Rings.Neediest() or Me.info.HeroId) or self.order[1])
end

function M:OnClose()
  if self.hasChanged then Rings.Show() end
end

function M:Choose(hero)
  if self.isBusy then
    self.later = hero
    return self.hurry()
  end
  if hero == self.hero then return end
  if next(Me.heroes) and not Me.heroes[hero] then
    if Cards.Composable() == hero then return LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_Cards', hero }) end
    -- A hasty touch of the next button is meant for him.
    self:Startle()
    return Tips.Refuse(not Tasks.IsOpen 'cards' and 'Heroes.byStory' or Cards.ByPages() == hero and 'Heroes.byPages' or 'Heroes.byCard', { name = Rewards.NameOf('hero', hero) })
  end
  self.hero, self.lesson = hero, nil
  self.stage:CreateHeroActor(hero, 0)
  self:Pose()
  self:Refresh()
  Me.Look('hero', hero)
end

-- Armed, with his soul and his rings.
function M:Pose(isNew)
  self.stage:PlayCultivationAnimASTD(isNew == true)
  if #Rings.WornBy(self.hero) > 0 then self.stage:SetSoulRingAnim(true, isNew == true) end
end

function M:Refresh()
  if not self.hero or self.isBusy or not self.object.ActiveInHierarchy then return end
  Me.Look('button', 'heroes')
  self:ShowShelf()
  self:ShowSkills()
  local hero = Me.heroes[self.hero]
  self:Write('Window/Title', Rewards.NameOf('hero', self.hero))
  self:Write('Window/Level', hero and Texts('Heroes.level', { level = hero.Level, power = hero.Power }) or '')
  local ring, place = Rings.NextFor(self.hero)
  self:Write('Window/Ring', self.lesson or ring and Texts(Rings.WornBy(self.hero)[place] and 'Heroes.replaces' or 'Heroes.waits', {
    ring = Rewards.NameOf('ring', ring.Id), years = ring.Year, skill = self:SkillAt(place),
  }) or Texts(noRing(self.hero)))
  self.object.Transform:Find 'Window/Button_Confirm/New'.Object:SetActive(ring ~= nil)
  self:Write('Window/Button_Walk/Text', Texts(self:IsSelf() and 'Heroes.isSelf' or 'Heroes.walk'))
end

function M:IsSelf() return Me.info ~= nil and Me.info.HeroId == self.hero end

function M:ShowShelf()
  self.items = self.items or {}
  for i, hero in ipairs(self.order) do
    local item = self.items[i] or UI.CreateLuaListItem('Item_Hero', self.shelf)
    self.items[i] = item
    item.touched = function(one)
      self:Choose(one)
      InterfaceKeys.LetGo()
      -- Whoever taps Enter twice means him, not his ring.
      if InterfaceKeys.GoesOn then self:Startle() end
    end
    item:Show(hero, hero == self.hero)
  end
end

function M:ShowSkills()
  self.rows = self.rows or {}
  local worn, signs, count = Rings.WornBy(self.hero), '', 0
  for id in DataListManager.Inst:GetData('HeroCard', self.hero):GetString 'Skills':gmatch '%d+' do
    if Texts.Has('Heroes.skill ' .. id) then
      count = count + 1
      local row = DataListManager.Inst:GetData('Skill', math.tointeger(tonumber(id)))
      local sign = SignOf(row, signs)
      signs = signs .. sign
      self.rows[count] = self.rows[count] or UI.CreateLuaListItem('Item_Skill', self.skills)
      self.rows[count]:Show(row, sign, worn)
    end
  end
end

-- What the hero has learned by the ring at that place.
function M:SkillAt(place)
  for _, row in ipairs(self.rows) do
    if row.place == place then return row.object.Transform:Find 'Name'.Object:Get(Label).Text end
  end
end

-- The show begins at once; should the server refuse, he stands there as before.
function M:Absorb()
  if self.isBusy then return end
  local ring, place = Rings.NextFor(self.hero)
  if not ring then return Tips.Refuse(noRing(self.hero)) end
  -- While one reads what the last one taught, nothing says yet that this one costs a younger.
  if self.lesson and Rings.WornBy(self.hero)[place] then
    self.lesson = nil
    self:Refresh()
    return self:Startle(1)
  end
  self.isBusy, self.lesson = true, nil
  -- An older ring in the place of a younger one teaches nothing new.
  local isLesson = not Rings.WornBy(self.hero)[place]
  tell 'UI_PREVIEW_SOULRING_CLEAR_EVENT'
  self.stage:PlayAbsorbAnim(true, place .. '|' .. Rings.ColorOf(ring))
  SoundManager.Inst:PlayCue 'UI_HH_1th'
  local isKept, isShown
  local function finish()
    if not isKept or not isShown or not self.isBusy or not self.object.ActiveInHierarchy then return end
    self:Absorbed(place, isLesson)
  end
  local function hurry()
    -- By now it may be another ring's show.
    if self.hurry ~= hurry then return end
    isShown = true
    finish()
  end
  self.hurry = hurry
  self.timer:AddDelayAction(showTime, hurry)
  Rings.Absorb(self.hero, ring, place, function()
    isKept, self.hasChanged = true, true
    finish()
  end, function(code)
    Tips.Explain(code)
    if self.object.ActiveInHierarchy then self:Rest() end
  end)
end

-- The window may be turned meanwhile. The button is pale as long as it takes no ring.
function M:OnUpdate()
  self:StepBack()
  local button, isHearing = self.buttons.Confirm, not self.isBusy and self:IsHeard()
  if button.Interactable ~= isHearing then button.Interactable = isHearing end
end

-- Whoever was touched meanwhile comes now, and may have his ring at once.
function M:Rest()
  local hero, later = self.hero, self.later
  self.isBusy, self.later = false, nil
  self:Pose(true)
  self:Refresh()
  if later then self:Choose(later) end
  if self.hero == hero then self:Startle() end
end

function M:Absorbed(place, isLesson)
  local hero = self.hero
  self:Rest()
  if self.hero ~= hero then return end
  for _, row in ipairs(self.rows) do
    if row.place == place then
      Motion.Stamp(row.object)
      -- It stays through more news of the hero.
      self.lesson = isLesson and Texts('Heroes.learned', { skill = self:SkillAt(place) }) or Texts 'Heroes.older'
      self:Write('Window/Ring', self.lesson)
      if self.reading then self.timer:RemoveAction(self.reading) end
      self.reading = self.timer:AddDelayAction(lessonTime, function()
        self.lesson = nil
        self:Refresh()
      end)
    end
  end
end

function M:Walk()
  if self:IsSelf() then return Tips.Refuse('Heroes.stillSelf', { name = Rewards.NameOf('hero', self.hero) }) end
  Ask('MSG_CG_MAIN_HERO_CHANGE', { HeroId = self.hero }, 'MSG_ZGC_MAIN_HERO_CHANGE', function()
    self.hasChanged = true
    Tips.Float('Heroes.walks', { name = Rewards.NameOf('hero', self.hero) })
  end)
end

-- For guidance: "Hero1004" is his portrait.
function M:Element(key)
  local hero = math.tointeger(tonumber(key:match '^Hero(%d+)$'))
  for _, item in ipairs(hero and self.items or {}) do
    if item.hero == hero then return item.object.Transform end
  end
end

return M
