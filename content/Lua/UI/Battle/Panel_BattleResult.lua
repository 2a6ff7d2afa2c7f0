-- How the battle ended: a seal is stamped, and the place has its name back. From here one goes home, fights again or looks at it.
local Screens = require 'UI.Battle.Screens'
local Deeds = require 'UI.Battle.Deeds'
local Cards = require 'UI.Heroes.Cards'
local Me = require 'Game.Me'
local Place = require 'Game.Place'
local Rewards = require 'Game.Rewards'
local Rings = require 'UI.Heroes.Rings'
local Motion = require 'Game.Motion'
local Texts = require 'Game.Texts'
local Tips = require 'Game.Tips'
local Tasks = require 'Game.Tasks'
local M = require 'UI.PanelClass' ()

-- The screen in town that each advice is for. Its button calls.
local screens = { teamWaits = 'team', heroWaits = 'cards', ringsWait = 'heroes', resonanceWaits = 'resonance' }
-- Seconds until the result has been seen, and how long a hand must rest before another battle begins: the buttons lie where the discs were,
-- and whoever still casts would choose one unseen. Who touches once a second gets through.
local sightTime, restTime = 1.5, 0.7

local function lacksResonance()
  for _, hero in pairs(Me.heroes) do
    if (hero.ResonanceIndex or 0) == 0 then return true end
  end
  return false
end

-- The one thing that would help most next time, and is easily overlooked: its text, and the hero whom it names. After a defeat it is
-- to grow a tree, where there are any, unless one has grown or was cut short, or hardly anything was cast: then it is what helps
-- everywhere, and Auto does that by itself.
local function help(result)
  -- Nor does the last victory of the story need any.
  if result.isReplay or result.isWon and Tasks.IsEnding() then return nil end
  if result.isWon and Tasks.WantsTree(result.zone) then return result.isTreeCut and 'treeCut' or 'noTree' end
  if not Me.info then return nil end
  if not result.isWon and Tasks.IsOpen 'team' and Me.LeftBehind() then return 'teamWaits' end
  local hero = Tasks.IsOpen 'cards' and Cards.Composable()
  if hero then return 'heroWaits', hero end
  if Tasks.IsOpen 'heroes' and Rings.Neediest() then return 'ringsWait' end
  if Tasks.IsOpen 'resonance' and lacksResonance() then return 'resonanceWaits' end
  if result.isWon then return nil end
  local hasTrees = DataListManager.Inst:GetData('Dungeon', result.zone):GetInt 'MixSkillPolicy' > 0
  if hasTrees and not (result.isIdle or result.isTreeCut or result.hasStruck) then return 'adviceTree' end
  return not Screens.isAuto and 'advice' or nil
end

function M:OnMade()
  self:OnTouch('Confirm', Screens.Leave)
  self:OnTouch('Cancel', self.Escape, '')
  -- Each covers what doesn't answer yet: the first all buttons, also from keys, the second all but the way out.
  self:OnTouch('UntilSeen', self.AwaitRest, '')
  self:OnTouch('UntilRested', self.AwaitRest, '')
  self.buttons.Confirm.Transform:SetAsLastSibling()
  self:OnTouch('Again', self.Again)
  self:OnTouch('Watch', function() Screens.Watch(VideoManager.Inst:Newest()) end)
  self:On('MSG_ZGC_DUNGEON_BATTLE_DATA', self.OnDeeds)
end

function M:AwaitRest() self.untilRested = math.max(self.untilRested, restTime) end

-- A button is pale as long as it doesn't answer.
function M:ShowWhatAnswers()
  local isSeen, isRested = self.untilSeen <= 0, self.untilRested <= 0
  self.areas.UntilSeen.Object:SetActive(not isSeen)
  self.areas.UntilRested.Object:SetActive(not isRested)
  self.buttons.Confirm.Interactable, self.buttons.Again.Interactable, self.buttons.Watch.Interactable = isSeen, isRested, isRested
end

function M:Escape()
  SoundManager.Inst:PlayCue 'UI_button'
  Screens.Leave()
end

function M:OnUpdate()
  if self.untilRested <= 0 then return end
  self.untilSeen, self.untilRested = self.untilSeen - Time.UnscaledDelta, self.untilRested - Time.UnscaledDelta
  self:ShowWhatAnswers()
end

-- { isWon =, zone =, rewards =, time = seconds, fallen = heroes, isReplay = }
function M:OnOpen(result)
  result = result or { isWon = true, zone = 9003, rewards = {}, time = 65 }
  self.result, self.untilSeen, self.untilRested = result, sightTime, sightTime
  self:ShowWhatAnswers()
  self:Write('Window/Seal/Sign', result.isWon and '胜' or '败')
  self:Part('Window/Seal', Image).Sprite = ResManager.Inst:ResLoad(result.isWon and 'UI/Skin#Seal' or 'UI/Skin#SealInk', Sprite)
  local price = math.min(result.fallen or 0, 4)
  local words, name = Texts(result.isWon and (price > 0 and 'Battle.won' .. price or 'Battle.won') or 'Battle.beaten'), Place.NameOf(result.zone)
  self:Write('Window/Title', name ~= '' and name or words)
  self:Part('Window/Title', Label).Color = (result.isWon or Place.IsWon(result.zone)) and Palette.Ink or Palette.Ink:WithAlpha(0.33)
  if result.time and result.time > 0 then words = words .. ' · ' .. Texts('Battle.time', { time = ('%d:%02d'):format(result.time // 60, result.time % 60) }) end
  local advice, hero = help(result)
  if screens[advice] then Me.MakeNew('button', screens[advice]) end
  if advice then words = Texts('Battle.' .. advice, { words = words, name = hero and Rewards.NameOf('hero', hero) }) end
  self:Write('Window/Time', words)
  Rewards.Fill(self.object.Transform:Find 'Window/Things', result.rewards or {})
  self:Arrange(false)
  Deeds.Ask(result.isReplay)
  self:Write('Window/Button_Again/Text', Texts(result.isReplay and 'Battle.watchAgain' or 'Battle.again'))
  SoundManager.Inst:PlayCue(result.isWon and 'UI_win' or 'UI_loss')
  Motion.Stamp(self.object.Transform:Find 'Window/Seal'.Object)
end

function M:OnDeeds(data) self:Arrange(Deeds.Fill(self.object.Transform:Find 'Window/Deeds', data)) end

-- Where nothing was brought home and nobody counted, less paper will do.
function M:Arrange(hasDeeds)
  local window, isReplay = self.object.Transform:Find 'Window', self.result.isReplay
  window.SizeDelta = Vector2(window.SizeDelta.X, 465 + (#(self.result.rewards or {}) > 0 and 207 or 0) + (hasDeeds and 168 or 0))
  window:Find 'Deeds'.Object:SetActive(hasDeeds)
  -- A kept battle can't be looked at from here: the other two share the middle.
  self.buttons.Watch.Object:SetActive(not isReplay)
  for key, x in pairs(isReplay and { Again = -156, Confirm = 132 } or { Again = -300, Confirm = 0 }) do
    local button = self.buttons[key].Transform
    button.AnchoredPosition = Vector2(x, button.AnchoredPosition.Y)
  end
end

-- The way into the battle closes it: a wish that a broken link swallows can be told again. Whoever has lost is asked first about what
-- would help, and waits in town.
function M:Again()
  if self.result.isReplay then
    self:Close()
    return VideoManager.Inst:Replay()
  end
  local function fight()
    if Screens.AwaitBattle() then LuaEventManager.Dispatch(Event.REQ_CREATE_BATTLE, self.result.zone) end
  end
  local text, hero
  if not self.result.isWon then text, hero = require 'UI.Town.People'.Overlooked() end
  if not text then return fight() end
  Tips.Ask {
    text = 'Town.' .. text, values = { name = Rewards.NameOf('hero', hero) }, yes = 'Battle.home', no = 'Battle.again', canStay = true,
    done = Screens.Leave, refused = fight,
  }
end

return M
