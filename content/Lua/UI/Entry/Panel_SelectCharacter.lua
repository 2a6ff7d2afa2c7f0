-- Makes a character, or chooses one of those that there are. A newcomer sees the film and the story first.
local Ask = require 'Game.Ask'
local Film = require 'UI.Film'
local Login = require 'UI.Entry.Login'
local Motion = require 'Game.Motion'
local Names = require 'UI.Entry.Names'
local Rewards = require 'Game.Rewards'
local Texts = require 'Game.Texts'
local Tips = require 'Game.Tips'
local Trouble = require 'UI.Entry.Trouble'
local WriteName = require 'UI.WriteName'
local M = require 'UI.PanelClass' ()

local places = 4
-- Seconds without a press until a newcomer can be led away from whom he can begin as: he may still mean the film.
local look = 1
-- Until the button comes by itself: after "skip", and after the story, whose pages are turned in a slower beat.
local glance, beat = 1.4, 2.5
-- Whom one can begin as.
local figures = {}
for place, row in pairs(DataListManager.Inst:GetDataList('Newcomer').AllData) do
  figures[place] = { HeroId = row:GetInt 'HeroId', Job = row:GetInt 'Job', Sex = row:GetInt 'Sex' }
end
-- What the server says of a name that can't be had.
local nameFaults = { [ErrorCode.NameLength] = true, [ErrorCode.SpecWord] = true, [ErrorCode.NameExisted] = true, [ErrorCode.BadWord] = true }

-- Which of both counts now.
M.rest = beat

function M:OnMade()
  self.name = self:Part('Name', InputField)
  local function hasSeen() self.looks = self.looks and 0 end
  self.name.OnChanged:Add(function()
    hasSeen()
    local name = self.name.Text
    if name == self.proposed then return end
    -- Whatever he writes now is his own, and is written on.
    self.proposed, self.name.SelectsAll = nil, false
    Login.draft = name:find '%S' and name or nil
  end)
  -- Enter, Escape and clicks elsewhere take the keys from it. The picture before them may have been a long one, and was no pause.
  self.name.OnEndEdit:Add(function() self.looks = self.looks and self.rest + Time.UnscaledDelta end)
  for i = 1, places do self:OnTouch('Figure' .. i, function()
    self:Touch(i)
    hasSeen()
    InterfaceKeys.LetGo()
    if self.isNew then self:AskName() end
  end) end
  -- The keys are in the field already: the first click into a name that the game has made means all of it, any other one a place in it.
  local listener = UIEventListener.Get(self.name.Object)
  local function meanAll() if self.isFresh and self:IsMadeUp() then self:AskName() end end
  listener.onDown = meanAll
  -- A hand that trembles has moved the choice since.
  listener.onClick = function()
    meanAll()
    self.isFresh = false
  end
  self:OnTouch('Confirm', self.Go)
  self:On('MSG_GC_CREATE_CHARACTER', self.Enter)
end

function M:OnOpen()
  self.characters = Login.characters
  -- The first character has most likely taken it.
  self:Propose(Login.draft or (#self.characters == 0 or Login.isNewName) and Names.Fit(Login.name or PLAYER.accountName) or Names.Propose())
  self:Show(#self.characters == 0)
  if #self.characters == 0 then self:Tell() end
end

-- Whoever skips the film has seen enough: its end comes too early then.
function M:Tell()
  if Login.isTold then return self:Greet() end
  local function write()
    if self.object.IsDestroyed then return end
    Login.isTold = true
    self:Look()
    self:Greet()
  end
  local length = DataListManager.Inst:GetData('VideoData', 'Opening'):GetFloat 'Length'
  Film('Opening', function(seen)
    if self.object.IsDestroyed then return end
    SoundManager.Inst:PlayBGM 'BGM_create'
    local isSkipped = seen and seen < length - 0.5
    self.rest = isSkipped and glance or beat
    if isSkipped then write() else LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_Story', write }) end
  end)
end

function M:Greet()
  -- Whoever has written a new name may look for the old one.
  local last = Login.Last()
  if last then Tips.Float('Entry.others', { name = last }) end
  self:AskName()
end

function M:Look()
  self.looks = self.rest
  self.buttons.Confirm.Object:SetActive(false)
end

-- It makes room for whatever he writes.
function M:Propose(name)
  self.proposed, self.name.SelectsAll = name, true
  self.name.Text = name
end

-- Whether a name stands there that nobody chose.
function M:IsMadeUp() return self.proposed ~= nil and Names.IsProposed(self.proposed) end

function M:AskName()
  self.asks, self.isFresh = true, true
  self.name:Focus()
end

function M:OnUpdate()
  if self.asks then
    local top = PanelKeys.Topmost()
    -- What is typed at a question belongs to no name.
    self.name.ReadOnly = top ~= nil and top:GetPanelKey() == 'Panel_Ask'
    -- A click beside the name, Escape or an early Enter takes the keys from it, but what is typed next must go nowhere else.
    if top == self.panel and not (self.name.IsFocused or InterfaceKeys.Chosen) then self:AskName() end
  end
  if not self.looks then return end
  self.looks = self.looks - Time.UnscaledDelta
  if self.looks > 0 then return end
  self.looks = nil
  self.buttons.Confirm.Object:SetActive(true)
end

function M:Show(isNew)
  self.isNew, self.shown, self.asks = isNew, isNew and figures or self.characters, false
  for i = 1, places do
    local place, one = self.buttons['Figure' .. i].Object.Transform, self.shown[i]
    local hero = one and Rewards.DescribeHero(one.HeroId)
    place.Object:SetActive(one ~= nil or i == #self.shown + 1)
    place:Find 'Face'.Object:SetActive(one ~= nil)
    if one then place:Find 'Face'.Object:Get(Image).Sprite = ResManager.Inst:ResLoad(hero.picture, Sprite) end
    place:Find 'Text'.AnchoredPosition = Vector2(one and 72 or 0, 0)
    place:Find 'Text'.Object:Get(Label).Text = not one and Texts 'Entry.another' or isNew and hero.name or Texts('Entry.known', { name = one.Name, level = one.Level })
  end
  self.name.Object:SetActive(isNew)
  self.buttons.Confirm.Object.Transform.AnchoredPosition = Vector2(isNew and 255 or 0, 76)
  self:Write('Button_Confirm/Text', Texts(isNew and 'Entry.write' or 'Entry.go'))
  self:Choose(isNew and Login.figure or 1)
end

function M:Touch(i)
  if not self.shown[i] then
    self:Show(true)
    self:Propose(self.name.Text)
  elseif i == self.index then LuaEventManager.Dispatch(Event.CLICK_SOUL_BALL) else self:Choose(i) end
end

function M:Choose(i)
  self.index = i
  if self.isNew then Login.figure = i end
  local one = self.shown[i]
  for k = 1, places do self.buttons['Figure' .. k].Object.Transform:Find 'Chosen'.Object:SetActive(k == i) end
  WriteName(self, 'About/Name', self.isNew and Rewards.DescribeHero(one.HeroId).name or one.Name)
  self:Write('About/Text', Texts('Entry.about' .. one.HeroId))
  -- Without an id: a link that breaks here leads to the login, not back into a world.
  LuaEventManager.Dispatch(Event.ON_BARRACK_SELECT_ROLE, { uid = 0, heroId = one.HeroId, sex = one.Sex, awrakenLevel = one.HeroAwrakenLevel or 0 })
end

-- The answer may come after the question whether to try again.
function M:Enter(made)
  if made.result ~= ErrorCode.Success or Login.step == 'enter' then return end
  -- Whoever played here before may have left it on.
  SettingConfig.AutoBattleOn = false
  Login.isTold, Login.figure = false, 1
  LuaEventManager.Dispatch(Event.CLOSE_UI, 'Panel_Ask')
  Login.Enter(made.character)
end

function M:NewName() return self.name.Text:match '^%s*(.-)%s*$' end

function M:Go()
  if Login.step == 'enter' then return end
  local one = self.shown[self.index]
  if not self.isNew then return Login.Enter(one) end
  local name = self:NewName()
  if name == '' then
    Tips.Refuse 'Entry.noName'
    return self:AskName()
  end
  -- However he leaves the questions that follow, he then writes another one.
  self:Propose(name)
  -- Nobody is asked about a name that he can't have.
  local fault = Names.FaultOf(name)
  if fault then return self:Refuse(fault) end
  -- One press may come too early, or mean something else.
  Tips.Ask { title = 'Entry.isIt', text = 'Entry.sure', values = { name = name, hero = Rewards.DescribeHero(one.HeroId).name },
    yes = 'Entry.isMe', no = 'Entry.notYet', isForGood = true, done = function() self:Make(name, one) end }
end

function M:Make(name, one)
  -- The answer to an earlier try may have come while he was asked.
  if Login.step == 'enter' then return end
  -- What is typed until the answer comes is too late: another name would make somebody else.
  self.asks, self.name.ReadOnly = false, true
  Ask('MSG_CG_CREATE_CHARACTER', { Name = name, Job = one.Job, Sex = one.Sex, SystemFashionId = 1 }, 'MSG_GC_CREATE_CHARACTER',
    nil, function(code) self:Refuse(code, function() self:Make(name, one) end) end)
end

function M:Refuse(code, again)
  if self.object.IsDestroyed then return end
  self.asks = self.isNew
  if nameFaults[code] then
    local function rename()
      local name = self.name.Text
      if Names.IsProposed(name) then self:Propose(Names.Propose(name)) end
      self:AskName()
    end
    if code == ErrorCode.NameExisted then Login.RefuseName(self:NewName(), 'name' .. code, rename) else Trouble('name' .. code, rename) end
  elseif code == ErrorCode.Fail then Trouble('unkept', again)
  elseif code then Tips.Explain(code)
  else Trouble('late', again) end
end

-- From a new character back to those that there are, from there to the title.
function M:Close()
  if self.looks then
    self.looks = look
    return
  end
  if self.isNew and #self.characters > 0 then self:Show(false) else Login.ToTitle() end
end

return M
