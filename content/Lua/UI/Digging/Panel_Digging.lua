-- One map, one run: he runs by himself, whoever presses anywhere, or space, Enter or Up, lets him jump.
local Ask = require 'Game.Ask'
local Me = require 'Game.Me'
local Motion = require 'Game.Motion'
local Panels = require 'UI.Panels'
local Texts = require 'Game.Texts'
local Tips = require 'Game.Tips'
local Way = require 'UI.Digging.Way'
local M = require 'UI.PanelClass' ()

-- What is said and can be done without a map, far from the digger, before a run, in a pause, when he has fallen, and after the run.
local states = {
  none = { note = 'Digging.noMap', confirm = 'Digging.leave', act = 'Close' },
  far = { note = 'Digging.far', confirm = 'Digging.lead', act = 'Lead' },
  ready = { note = 'Digging.ready', confirm = 'Digging.begin', act = 'Begin' },
  run = {},
  pause = { note = 'Digging.pause', confirm = 'Digging.goOn', act = 'GoOn', canGiveUp = true },
  fallen = { note = 'Digging.fallen', confirm = 'Digging.helpUp', act = 'HelpUp', canGiveUp = true },
  over = { note = 'Digging.over', confirm = 'Digging.again', act = 'Ready' },
}

local function tell(event, value) LuaEventManager.Dispatch(Event[event], value) end

function M:OnMade()
  self.game = self.object.Transform:Find 'Window/Ground/Game'.Object
  self.runner = self.game:GetInChildren(SGPlayerController, true)
  self.breaths = self.object.Transform:Find 'Window/Breaths'
  self.hard = self:Part('Window/Hard', Toggle)
  UIEventListener.Get(self.areas.Jump.Object).onDown = function()
    if self.state == 'run' then tell 'SHOVELGAME_JUMP' end
  end
  self.panel:OnToggleValueChange(self.hard, function() self:Ready() end)
  self:Commit('Confirm', function() self[self:Offer().act](self) end)
  self:Commit('Cancel', self.GiveUp, true)
  self:On('SHOVELGAME_REFRESH_BLOOD', self.Breathe)
  self:On('SHOVELGAME_GAMEOVER', function() self:Set 'over' end)
  self:On('Bag', self.Look)
end

function M:OnOpen()
  Me.Look('button', 'digging')
  self:Ready()
end

function M:OnClose() self.game:SetActive(false) end

function M:Set(name)
  local state = states[name]
  -- Whoever still jumps when he falls or the run ends agrees to nothing by that, least of all to another map.
  if self.state == 'run' and name ~= 'pause' or name == 'ready' and self.state ~= 'ready' then self:Startle() end
  self.state = name
  self.object.Transform:Find 'Window/Note'.Object:SetActive(state.note ~= nil)
  self.buttons.Confirm.Object:SetActive(state.confirm ~= nil)
  self.buttons.Cancel.Object:SetActive(state.canGiveUp == true)
  self.hard.Object:SetActive(name == 'ready')
  self.areas.Jump.Object:SetActive(name == 'run')
  if state.note then self:Write('Window/Note/Text', Texts(state.note)) end
  if state.confirm then self:Write('Window/Button_Confirm/Text', Texts(self:Offer().confirm)) end
end

-- After the run with the last map only the way out is left.
function M:Offer() return self.state == 'over' and not Way.CanDig() and states.none or states[self.state] end

-- A new strip for each run.
function M:Ready()
  self.game:SetActive(false)
  PLAYER.IsHighShovel = self.hard.IsOn
  self.game:SetActive(true)
  self:Breathe(self.runner:GetCurHp())
  self:Set(not Way.CanDig() and 'none' or Way.IsThere() and 'ready' or 'far')
  self:Count()
end

function M:Lead()
  self:Close()
  Way.Go()
end

function M:Count() self:Write('Window/Maps', Texts('Digging.maps', { number = Way.Maps() })) end

-- A map has come, or that of the last run is spent: with that the server has told what lies in the ground now.
function M:Look()
  if self.object.ActiveInHierarchy and (self.state == 'none' or self.state == 'ready') then return self:Ready() end
  self:Count()
  if self.state == 'over' then self:Write('Window/Button_Confirm/Text', Texts(self:Offer().confirm)) end
end

function M:Begin()
  self:Set 'run'
  tell('SHOVELGAME_BEGIN', false)
end

function M:Pause()
  tell('SHOVELGAME_STOP', true)
  self:Set 'pause'
end

function M:GoOn()
  self:Set 'run'
  tell('SHOVELGAME_STOP', false)
end

function M:HelpUp()
  local function rise()
    if self.state ~= 'fallen' or not self.object.ActiveInHierarchy then return end
    tell 'SHOVELGAME_REVIVE'
    self:Breathe(self.runner:GetCurHp())
    self:GoOn()
    -- Nobody runs on behind a question.
    if Panels.IsOpen 'Panel_Ask' then self:Pause() end
  end
  if not NET.IsConnectedToGate then return rise() end
  Ask('MSG_CG_SHOVEL_GAME_REVIVE', {}, 'MSG_ZGC_SHOVEL_GAME_REVIVE', rise)
end

function M:GiveUp()
  self:Set 'over'
  tell 'SHOVELGAME_GAMEOVER_IMMEDIATELY'
end

function M:Breathe(left)
  for i = 1, 3 do
    local seal = self.breaths:Find(tostring(i)).Object
    seal:SetActive(i <= (PLAYER.IsHighShovel and 2 or 3))
    local group = seal:Get(CanvasGroup)
    if i == left + 1 and group.Alpha == 1 then Motion.Stamp(seal) end
    group.Alpha = i <= left and 1 or 0.25
  end
  if left > 0 or self.state ~= 'run' then return end
  -- Whether that was the last chance is known a moment later.
  tell('SHOVELGAME_STOP', true)
  self.hasFallen = true
end

function M:OnUpdate()
  if not self.hasFallen then return end
  self.hasFallen = false
  if self.state == 'run' then self:Set 'fallen' end
end

-- On a slow line the next run may have begun when the last one is paid: nobody runs on behind a reward.
function M:Rest()
  if self.state ~= 'run' then return end
  self:Pause()
  -- Whoever still jumps when he sees the ground again gives up nothing by that. The way out still asks.
  self.buttons.Cancel.Object:SetActive(false)
end
function M:Resume() if self.state == 'over' then self:Ready() end end

-- In a run the way back leads to the pause, and from there out, but only by a word of the player's: the map is spent.
function M:Close()
  if self.state == 'run' then return self:Pause() end
  if not states[self.state].canGiveUp then return self:Go() end
  Tips.Ask { text = 'Digging.leaveRun', yes = 'Common.stay', no = 'Digging.giveUp', canStay = true, refused = function()
    self:GiveUp()
    self:Go()
  end }
end

function M:Go() LuaEventManager.Dispatch(Event.CLOSE_UI, self.panel:GetPanelKey()) end

return M
