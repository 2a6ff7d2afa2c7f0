-- Writes down whatever happens to it, and holds one control of each kind.
local M = {}
M.__index = M

function M.New(class) return setmetatable({}, class) end

-- All that was written so far, also by panels that are gone.
Diary = Diary or {}

function M:Write(text)
  Diary[#Diary + 1] = text
  if self.rows then UI.CreateLuaListItem('Item_Diary', self.rows):Write(text) end
end

function M:OnAwake(object, panel)
  self.panel = panel
  self.rows = object.Transform:Find 'Window/List/Content'
  self.timers = object:Add(LuaUIDelayComponent)
  local buttons = UI.GetButtonElement(object.Transform)
  panel:AddClick(buttons.Start, self.Start)
  panel:AddClick(buttons.Stop, self.Stop)
  panel:AddClick(buttons.Fail, self.Fail)
  panel:AddClick(buttons.Close, self.Close)

  local function find(name, kind) return object.Transform:Find('Window/' .. name).Object:Get(kind) end
  panel:OnToggleValueChange(find('Check', Toggle), function(_, _, isOn) self:Write('toggle ' .. tostring(isOn)) end)
  local seasons = find('Dropdown', Dropdown)
  seasons:ClearOptions()
  panel:InitDropdownOptions(seasons, '春|夏|秋|冬')
  panel:OnDropDownChange(seasons, function(_, list, i) self:Write('dropdown ' .. list.Options[i]) end)
  panel:OnInputFieldEndEdit(find('Field', InputField), function(_, _, text) self:Write('field ' .. text) end)
  panel:OnSliderChange(find('Slider', Slider), function(_, _, value) self.size = value end)
  self:Write 'OnAwake'
end

for _, hook in ipairs { 'OnStart', 'OnOpen', 'OnClose', 'OnSetDepth', 'OnLoadingAutoHide', 'OnLoadingAutoShow', 'OnLoadingAutoRefresh' } do
  M[hook] = function(self) self:Write(hook) end
end

function M:OnDestroy()
  self.rows = nil
  self:Write 'OnDestroy'
end

function M:Start()
  if self.clock then return end
  self.clock = self.timers:AddRepeatAction(1, function() self:Write 'tick' end, true)
end

function M:Stop()
  self.timers:RemoveAction(self.clock or 0)
  self.clock = nil
end

-- One line in the log, and all goes on.
function M:Fail() return 1 + self.nothing end

function M:Close() LuaEventManager.Dispatch(Event.CLOSE_UI, self.panel:GetPanelKey()) end

return M
