-- Hides the world until a map is ready.
local M = require 'UI.PanelClass' ()

local shares = { [LoadingPhase.None] = 0.1, [LoadingPhase.SceneLoaded] = 0.4, [LoadingPhase.AssetUnloaded] = 0.7, [LoadingPhase.ResPreloaded] = 1 }
-- Seconds. A character that cannot be built must not keep the player here.
local patience = 5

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
  self.readySince = nil
end

function M:OnPhase(phase)
  -- Still open from another way, it isn't opened again.
  if phase == LoadingPhase.None then self:OnOpen(MapManager.Inst.ZoneID) end
  self.bar.FillAmount = shares[phase]
  self.readySince = phase == LoadingPhase.ResPreloaded and Time.RealNow or nil
end

-- Whoever hears the first event closes the panel, once the player stands in the map.
function M:OnUpdate()
  if not self.readySince then return end
  local isMissing = PLAYER.CurrentActorInfo and not PLAYER.CurrentActor
  if isMissing and Time.RealNow - self.readySince < patience then return end
  self.readySince = nil
  LuaEventManager.Dispatch(Event.PANEL_LOADING_FINISHED)
  LuaEventManager.Dispatch(Event.PANEL_LOADING_CLOSE)
end

function M:OnDestroy() LuaEventManager.RemoveListener(self.listener) end

return M
