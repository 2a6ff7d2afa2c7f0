-- The town's edge: what comes next, and a button for everything that the story has opened.
local Tasks = require 'Game.Tasks'
local Me = require 'Game.Me'
local Texts = require 'Game.Texts'
local Motion = require 'Game.Motion'
local People = require 'UI.Town.People'
local M = require 'UI.PanelClass' ()

-- Seconds.
local patience = 8

function M:OnMade()
  self:Deed('Confirm', People.GoOn)
  self.line, self.row = self.buttons.Confirm.Object, self.object.Transform:Find 'Features'
  self.group, self.go = self.object:Get(CanvasGroup), self.object.Transform:Find 'Button_Confirm/Go'.Object
  self:On('Tasks', self.Show)
  self:On('New', self.Mark)
  self:On('Language', self.Translate)
end

function M:OnOpen()
  self.sinceCall = 0
  self:Show()
end

function M:Translate()
  self.object:SetActive(false)
  self.object:SetActive(true)
  self:Show()
end

-- As wide as its words.
function M:Fit()
  local widest = math.max(self:Part('Button_Confirm/Title', Label).PreferredWidth, self:Part('Button_Confirm/About', Label).PreferredWidth)
  self.line.Transform.SizeDelta = Vector2(math.max(540, widest + 240), self.line.Transform.SizeDelta.Y)
end

-- The way on calls whoever stands about.
function M:OnUpdate()
  self.sinceCall = self.sinceCall + Time.UnscaledDelta
  if self.sinceCall < patience then return end
  self.sinceCall = 0
  Motion.Press(self.go)
end

function M:Show()
  -- Written from above, it stays as it stands on the town's own signs.
  self:Write('Place/Name', MapManager.Inst:GetCurZoneName() or '')
  self.line:SetActive(Tasks.now ~= nil)
  if Tasks.now then
    self:Write('Button_Confirm/Title', Tasks.Title())
    local count = Tasks.now.ParamNum > 1 and (' %d/%d'):format(Tasks.now.CurNum, Tasks.now.ParamNum) or ''
    self:Write('Button_Confirm/About', Tasks.IsReady() and Texts('Town.tell', { name = People.Describe(Tasks.Row():GetInt 'Npc').name }) or Tasks.About() .. count)
    self.object.Transform:Find 'Button_Confirm/Ready'.Object:SetActive(Tasks.IsReady())
    self:Fit()
  end
  UGUITools.ClearAllChildren(self.row)
  self.items = {}
  for _, feature in pairs(DataListManager.Inst:GetDataList 'Feature'.AllData) do
    if Tasks.IsOpen(feature.Name) and People.HasPanel(feature) then
      local item = UI.CreateLuaListItem('Item_Feature', self.row)
      item:Show(feature)
      self.items[feature.Name] = item
    end
  end
end

function M:Mark()
  for name, item in pairs(self.items or {}) do item:Mark(Me.IsNew('button', name)) end
end

-- For the guidance: buttons go by the names of their features.
function M:Element(key) return self.items[key] and self.items[key].object.Transform end

-- Steps aside while somebody speaks.
function M:Retire(isAway)
  self.group.BlocksRaycasts = not isAway
  InterfaceTweens.FadeTo(self.group, isAway and 0 or 1, 0.2):Unscaled()
  if not isAway then Motion.Press(self.line) end
end

return M
