-- Hides the world until a map is ready.
local M = require 'UI.PanelClass' ()

local shares = { [LoadingPhase.None] = 0.1, [LoadingPhase.SceneLoaded] = 0.4, [LoadingPhase.AssetUnloaded] = 0.7, [LoadingPhase.ResPreloaded] = 1 }

function M:OnMade()
  self.place = UI.GetTextElement(self.object.Transform).Place
  self.bar = self.object.Transform:Find('Bar/Fill').Object:Get(Image)
  self.listener = LuaEventManager.AddListener(Event.UPDATE_LOADING_PHASE, self.OnPhase, self)
end

-- The number of the zone to which it leads.
function M:OnOpen(zone)
  local row = zone and DataListManager.Inst:GetData('Zone', zone)
  self.place.Text = row and row:GetString 'mapName' or ''
  self.bar.FillAmount = 0
  self.isReady = false
end

function M:OnPhase(phase)
  self.bar.FillAmount = shares[phase]
  self.isReady = phase == LoadingPhase.ResPreloaded
end

function M:OnUpdate()
  if not self.isReady then return end -- once there are actors, wait for PLAYER.CurrentActor, too
  self.isReady = false
  LuaEventManager.Dispatch(Event.PANEL_LOADING_FINISHED)
  LuaEventManager.Dispatch(Event.PANEL_LOADING_CLOSE)
  self:Close()
end

function M:OnDestroy() LuaEventManager.RemoveListener(self.listener) end

return M
