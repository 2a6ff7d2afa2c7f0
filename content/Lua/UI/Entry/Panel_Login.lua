-- The title: a name, a server and one button. Left alone, the opening film runs behind it until the next touch.
local Login = require 'UI.Entry.Login'
local Names = require 'UI.Entry.Names'
local Texts = require 'Game.Texts'
local Tips = require 'Game.Tips'
local M = require 'UI.PanelClass' ()

-- Seconds.
local patience = 30
local height = 60

function M:OnMade()
  self.name, self.servers = self:Part('Sheet/Name', InputField), self:Part('Sheet/Servers', CustomDropdown)
  self.still, self.film = self.object:Get(Stillness), self:Part('Film', LoginPlayVideo)
  self:OnTouch('Confirm', function() self:Begin(false) end)
  self:OnTouch('Character', function() self:Begin(true) end)
  self:OnTouch('Settings', function() LuaEventManager.Dispatch(Event.OPEN_UI, 'Panel_Settings') end)
  self.panel:AddClick(self.servers.Object, function() LuaEventManager.Dispatch(Event.UPDATE_SERVER_LIST_XML) end)
  self:On('Login', self.ShowStep)
  self:On('OtherName', function()
    if self.name.Text == self.borrowed or Names.IsProposed(self.name.Text) then self:Propose() end
    self.name:Focus()
  end)
  self:On('ON_UPDATE_SERVER_LIST_XML', self.ShowServers)
  self:On('Language', self.Translate)
  self.name.OnChanged:Add(function()
    self:ShowLevel()
    -- Whom he means now he writes here.
    if self.name.IsFocused then Login.draft = nil end
  end)
end

function M:OnOpen()
  -- From another server: here nobody has written it.
  self.borrowed = not CFG.HasLoginedHere and CFG.lastLoginedID
  -- A newcomer who comes back from making a character has written one.
  self.name.Text = Login.Last() or self.borrowed and Login.name or CFG.lastLoginedID
  if self.name.Text == '' then self:Propose() end
  self:ShowLevel()
  self:ShowServers()
  self:ShowStep(Login.step)
end

-- Of the character whom the name leads to, as far as this machine knows.
function M:ShowLevel()
  local name, level = Login.Last()
  self:Write('Sheet/Name/Level', name and Login.IsSame(name, self.name.Text) and Texts('Self.level', { level = level }) or '')
end

function M:Propose()
  self.proposed = Names.Propose(self.name.Text)
  self.name.Text = self.proposed
end

-- Words are read again when they come into sight.
function M:Translate()
  self.object:SetActive(false)
  self.object:SetActive(true)
  if self.name.Text == self.proposed then self:Propose() end
  self:ShowLevel()
  self:ShowServers()
  self:ShowStep(Login.step)
end

function M:Begin(choose)
  local name = self.name.Text:match '^%s*(.-)%s*$'
  if name ~= '' then return Login.Begin(name, choose) end
  Tips.Refuse 'Entry.noName'
  self.name:Focus()
end

function M:ShowStep(step) self:Write('Step', step and Texts('Entry.' .. step) or '') end

-- Nobody knows the name of his own machine.
local function nameOf(server) return server.ip == '127.0.0.1' and Texts 'Entry.here' or server.name end

function M:ShowServers()
  local servers, list, now = ServerManager.Instance:GetAllServerList(), self.servers.dropdownPanel.Transform, nil
  UGUITools.ClearAllChildren(list)
  for i = 0, #servers - 1 do
    local server, entry = servers[i], OBJ.CreateUIObject('UI/Control/PickerEntry', list, false).Transform
    entry.AnchorMin, entry.AnchorMax, entry.Pivot = Vector2(0, 1), Vector2(1, 1), Vector2(0.5, 1)
    entry.SizeDelta, entry.AnchoredPosition = Vector2(-18, height - 3), Vector2(0, -12 - i * height)
    entry:Find 'Text'.Object:Get(Label).Text = nameOf(server)
    if server == ServerManager.Instance.curServerItem then now = i end
  end
  list.SizeDelta = Vector2(0, #servers * height + 21)
  self.servers:UpdateDropdownOption()
  self.servers.onValueChanged = nil
  self.servers:ResetCurSelect()
  if now then self.servers:SetCurSelected(now) end
  self:Write('Sheet/Servers/Caption', now and nameOf(servers[now]) or '')
  self.servers.onValueChanged = function(index)
    local server = servers[index]
    self:Write('Sheet/Servers/Caption', nameOf(server))
    Login.Stop()
    ServerManager.Instance:ChangeServer(server.serverId, server.ip, tostring(server.port))
  end
end

function M:OnUpdate()
  local isAlone = self.still.Seconds > patience and not Login.step
  if isAlone == self.film.Object.ActiveSelf then return end
  self.film.Object:SetActive(isAlone)
  if isAlone then self.film:PlayVideo() else self.film.movieControl:Stop() end
end

return M
