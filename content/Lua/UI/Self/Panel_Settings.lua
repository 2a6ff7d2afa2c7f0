-- Whatever is changed here holds at once and is kept.
local News = require 'Game.News'
local Panels = require 'UI.Panels'
local Texts = require 'Game.Texts'
local Tips = require 'Game.Tips'
local M = require 'UI.PanelClass' ()

local languages = { 'CN', 'EN' }

-- A tick for a setting; after(isOn) does what the setting alone does not.
function M:Tick(name, setting, after)
  local toggle = self:Part('Window/' .. name, Toggle)
  local isNumber = type(SettingConfig[setting]) == 'number'
  toggle:SetSilently(SettingConfig[setting] == (isNumber and 1 or true))
  self.panel:OnToggleValueChange(toggle, function(_, _, isOn)
    if isNumber then SettingConfig[setting] = isOn and 1 or 0 else SettingConfig[setting] = isOn end
    if after then after(isOn) end
    SoundManager.Inst:PlayCue 'UI_button'
  end)
end

-- One of several; f(index) counts from 0.
function M:Choose(name, count, now, f)
  for i = 0, count - 1 do
    local toggle = self:Part('Window/' .. name .. '/' .. i, Toggle)
    toggle:SetSilently(i == now)
    self.panel:OnToggleValueChange(toggle, function(_, _, isOn)
      if not isOn then return end
      SoundManager.Inst:PlayCue 'UI_button'
      f(i)
    end)
  end
end

function M:Slide(name, setting)
  local slider = self:Part('Window/' .. name, Slider)
  slider.Value = SettingConfig[setting]
  self.panel:OnSliderChange(slider, function(_, _, value) SettingConfig[setting] = value end)
end

function M:OnMade()
  self:Tick('Music', 'BGMOn', function(isOn)
    if not isOn or not Panels.IsOpen 'Panel_Login' then return SoundManager.Inst:SetBGMMute(isOn) end
    -- The title has no place that names its music. What the first picture began there plays among the effects.
    SoundManager.Inst:Stop()
    SoundManager.Inst:PlayBGM 'BGM_OP2'
  end)
  self:Tick('Effects', 'SEOn')
  self:Slide('MusicVolume', 'BGMValue')
  self:Slide('EffectsVolume', 'SEValue')
  self:Choose('Quality', 3, SettingConfig.DisplayQuality, function(level)
    SettingConfig.DisplayQuality = level
    QualityManager.SetDisplayQuality(level)
    self:Quicken()
  end)
  self:Tick('Smooth', 'AntiAliasing', function() QualityManager.SetAntiAliasing(SettingConfig.DisplayQuality) end)
  self:Tick('Fluent', 'HighFps', function(isOn) if isOn then QualityManager.SwitchToHighFps() else QualityManager.SwitchToDefaultFps() end end)
  self:Tick('Darken', 'DarkenOn')
  self:Choose('Shown', 3, SettingConfig.ShownPcCount, function(level)
    SettingConfig.ShownPcCount = level
    LuaEventManager.Dispatch(Event.CHECK_SHOW_PC_LIMIT)
  end)
  self:Choose('Tongue', 2, LocalizationUtil.IsDefault() and 0 or 1, function(i) self:Speak(LocalizationType[languages[i + 1]]) end)
  self:Tick('Arena', 'CampBattleOn')
  self.buttons.Repair.Object:SetActive(CFG.assetBundleMode)
  self:OnTouch('Repair', function() Tips.Ask { text = 'Self.repairAsk', yes = 'Self.repair', no = 'Common.cancel', done = AssetsUtil.FixClientRes } end)
  self:OnTouch('Title', function() LuaEventManager.Dispatch(Event.RESTART_LOGIN) end)
  self:OnTouch('Confirm', self.Close)
  self:Quicken()
end

-- The plainest picture has one rate and no smooth edges.
function M:Quicken()
  local window, isPlain = self.object.Transform:Find 'Window', SettingConfig.DisplayQuality >= 2
  for _, name in ipairs { 'Smooth', 'Fluent' } do window:Find(name).Object:SetActive(not isPlain) end
  window:Find 'Darken'.AnchoredPosition = Vector2(60, isPlain and -528 or -597)
  if SettingConfig.HighFps == 1 then QualityManager.SwitchToHighFps() end
end

function M:OnOpen() self.buttons.Title.Object:SetActive(Panels.IsOpen 'Panel_Town') end

-- Words are read again when they come into sight.
function M:Speak(language)
  Texts.Speak(language)
  for _, shown in ipairs { self.object.Transform:Find 'Window'.Object, UGUIRoot.Inst.MainUIContainer.Object, UGUIRoot.Inst.Transform:Find 'Title'.Object } do
    shown:SetActive(false)
    shown:SetActive(true)
  end
  News.Tell 'Language'
end

return M
