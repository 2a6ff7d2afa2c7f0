-- Tells when the server answers slowly, and hides otherwise.
local Texts = require 'Game.Texts'
local M = require 'UI.PanelClass' ()

-- Milliseconds.
local slow = 200

function M:OnMade()
  self.sign = self.object.Transform:Find 'Sign'.Object
  self:On('REFRESH_SERVER_PING', self.Show)
end

function M:OnOpen() self:Show() end

function M:Show()
  local ping = UILuaInterface.Inst:GetPing()
  self.sign:SetActive(ping > slow)
  if ping > slow then self:Write('Sign/Text', Texts('Town.slow', { ping = ping })) end
end

return M
