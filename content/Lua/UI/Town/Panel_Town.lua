-- The town's edge: what comes next, and a button for everything that the story has opened.
local Tasks = require 'Game.Tasks'
local Me = require 'Game.Me'
local Texts = require 'Game.Texts'
local Motion = require 'Game.Motion'
local Place = require 'Game.Place'
local People = require 'UI.Town.People'
local Panels = require 'UI.Panels'
local M = require 'UI.PanelClass' ()

-- Seconds: until the way on calls, and on foot until somebody knows how to walk.
local patience, practice = 8, 1

function M:OnMade()
  self:OnTouch('Confirm', People.GoOn)
  self.line, self.features = self.buttons.Confirm.Object, self.object.Transform:Find 'Features'
  self.items = {}
  self.group, self.go = self.object:Get(CanvasGroup), self.object.Transform:Find 'Button_Confirm/Go'.Object
  self.object:Add(KeyListener).onKeyDown = function(key)
    if key == 'E' and PanelKeys.Topmost() == self.panel and PLAYER.CurrentActor and not PLAYER.IsTaskFlying then People.MeetNearest() end
  end
  self:On('Tasks', self.Show)
  self:On('New', self.Mark)
  self:On('Language', self.Translate)
end

function M:OnOpen()
  self.sinceCall, self.walked, self.isTaught = 0, 0, false
  self:Show()
end

function M:Translate()
  self.object:SetActive(false)
  self.object:SetActive(true)
  self:Show()
end

-- Whoever lets himself be led everywhere sees how to walk until he has done so.
function M:Teach()
  if PLAYER.IsUsingJoystick then self.walked = self.walked + Time.UnscaledDelta end
  if self.walked > practice then Me.Look('button', 'walk') end
  local isTaught = Me.IsNew('button', 'walk') and not self.isRetired and not self.isAside
  if isTaught == self.isTaught then return end
  self.isTaught = isTaught
  LuaEventManager.Dispatch(isTaught and Event.OPEN_UI or Event.CLOSE_UI, 'Panel_Joystick')
end

-- As wide as its words.
function M:Fit()
  local widest = math.max(self:Part('Button_Confirm/Title', Label).PreferredWidth, self:Part('Button_Confirm/About', Label).PreferredWidth)
  self.line.Transform.SizeDelta = Vector2(math.max(540, widest + 240), self.line.Transform.SizeDelta.Y)
end

-- The way on calls whoever stands about.
function M:OnUpdate()
  self:StepAside(Panels.IsWorldShaded())
  self:Teach()
  self.sinceCall = self.sinceCall + Time.UnscaledDelta
  if self.sinceCall < patience then return end
  self.sinceCall = 0
  Motion.Press(self.go)
end

-- After the story the places still call.
local function comingUp()
  if not Tasks.now then return Texts 'Town.after', Texts 'Town.afterAbout' end
  if Tasks.IsReady() then return Tasks.Title(), Texts('Town.tell', { name = People.Describe(Tasks.Row():GetInt 'Npc').name }) end
  return Tasks.Title(), Tasks.About() .. (Tasks.now.ParamNum > 1 and (' %d/%d'):format(Tasks.now.CurNum, Tasks.now.ParamNum) or '')
end

function M:ShowNext()
  local title, about = comingUp()
  self:Write('Button_Confirm/Title', title)
  self:Write('Button_Confirm/About', about)
  self.object.Transform:Find 'Button_Confirm/Ready'.Object:SetActive(Tasks.IsReady())
  self:Fit()
end

function M:Show()
  local isWide = Place.Write(self.object.Transform:Find 'Place', MapManager.Inst.ZoneID)
  self.line.Transform.AnchoredPosition = isWide and Vector2(36, -108) or Vector2(126, -36)
  self.line:SetActive(Tasks.isKnown)
  if Tasks.isKnown then self:ShowNext() end
  self:Fill('Play', false)
  self:Fill('Aside', true)
end

-- From the right, in columns as wide as the row's longest word.
local function align(row, items)
  local width = 72
  for _, item in ipairs(items) do width = math.max(width, item.name.PreferredWidth) end
  width = width + 15
  row.SizeDelta = Vector2(#items * width, row.SizeDelta.Y)
  for i, item in ipairs(items) do
    local at = item.object.Transform
    at.SizeDelta, at.AnchoredPosition = Vector2(width, 108), Vector2((1 - i) * width, 0)
  end
end

-- What isn't open yet has its place already, so a new button moves no other.
function M:Fill(row, isAside)
  local items = {}
  for _, feature in pairs(DataListManager.Inst:GetDataList 'Feature'.AllData) do
    if feature:GetBoolean 'Aside' == isAside and People.HasPanel(feature) then
      local item = self.items[feature.Name] or UI.CreateLuaListItem('Item_Feature', self.features:Find(row))
      item.object:SetActive(Tasks.IsOpen(feature.Name))
      item:Show(feature)
      self.items[feature.Name], items[#items + 1] = item, item
    end
  end
  align(self.features:Find(row), items)
end

function M:Mark()
  for name, item in pairs(self.items) do item:Mark(Me.IsNew('button', name)) end
end

-- For the guidance: buttons go by the names of their features.
function M:Element(key) return self.items[key] and self.items[key].object.Transform end

-- Steps aside while somebody speaks.
function M:Retire(isAway)
  self.isRetired, self.group.BlocksRaycasts = isAway, not isAway
  self:Fade()
  if not isAway then Motion.Press(self.line) end
end

-- Under a sheet of paper as well.
function M:StepAside(isAside)
  if isAside == (self.isAside or false) then return end
  self.isAside = isAside
  self:Fade()
end

function M:Fade() InterfaceTweens.FadeTo(self.group, (self.isRetired or self.isAside) and 0 or 1, 0.2):Unscaled() end

return M
