-- Hides the world until a map is ready, and paints the name of the place meanwhile.
local Place = require 'Game.Place'
local M = require 'UI.PanelClass' ()

local shares = { [LoadingPhase.None] = 0.1, [LoadingPhase.SceneLoaded] = 0.4, [LoadingPhase.AssetUnloaded] = 0.7, [LoadingPhase.ResPreloaded] = 1 }
-- Seconds. A character that cannot be built must not keep the player here.
local patience = 5
-- Shares a second at which the brush follows.
local speed = 2.5

function M:OnMade()
  self.bar, self.painted = self:Part('Bar/Fill', Image), self.object.Transform:Find 'Name/Painted'
  self.width = self.painted.Size.X
  self:On('UPDATE_LOADING_PHASE', self.OnPhase)
end

-- The number of the zone to which it leads.
function M:OnOpen(zone)
  local name = Place.Title(MapManager.Inst:DungeonOf(zone or MapManager.Inst.ZoneID))
  self:Write('Name/Text_Place', name)
  self:Write('Name/Painted/Text_Ink', name)
  self.share, self.readySince = 0, nil
  self:Paint(0)
end

function M:Paint(shown)
  self.shown = shown
  self.bar.FillAmount = shown
  self.painted.SizeDelta = Vector2(self.width * shown, self.painted.SizeDelta.Y)
end

function M:OnPhase(phase)
  -- Still open from another way, it isn't opened again.
  if phase == LoadingPhase.None then self:OnOpen(MapManager.Inst.ZoneID) end
  self.share = shares[phase]
  self.readySince = phase == LoadingPhase.ResPreloaded and Time.RealNow or nil
end

-- Whoever hears the first event closes the panel, once the player stands in the map and all others may follow: in an arena that is later.
function M:OnUpdate()
  if self.shown < self.share then self:Paint(math.min(self.share, self.shown + speed * Time.UnscaledDelta)) end
  if not self.readySince then return end
  local isMissing = PLAYER.CurrentActorInfo and not (PLAYER.CurrentActor and CharacterManager.Inst.isCreateActorEnabled)
  if isMissing and Time.RealNow - self.readySince < patience then return end
  self.readySince = nil
  LuaEventManager.Dispatch(Event.PANEL_LOADING_FINISHED)
  LuaEventManager.Dispatch(Event.PANEL_LOADING_CLOSE)
end

return M
