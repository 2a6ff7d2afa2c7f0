-- Opened with the number of a film in "VideoData".
local M = require 'UI.PanelClass' ()

function M:OnMade()
  self.film = self.object:Get(PlayVideoController)
  local buttons = UI.GetButtonElement(self.object.Transform)
  self.panel:AddClick(buttons.Close, self.Stop)
  self.panel:AddClick(buttons.Language, function() self:Speak(1 - self.language) end)
  self.panel:AddClick(buttons.Sound, function() self:Sound(1 - self.sound) end)
end

function M:OnOpen(id)
  self.film:InitVideoData(id or 1, nil, function() self:Close() end)
  self.film:Player()
  self:Speak(LocalizationUtil.IsDefault() and 0 or 1)
  self:Sound(0)
end

function M:Speak(language)
  self.language = language
  self.film:SetSubtitleChannel(language)
end

function M:Sound(track)
  self.sound = track
  self.film:SetSubAudioTrack(track)
end

-- Its end closes the panel.
function M:Stop() self.film:Stop() end

return M
