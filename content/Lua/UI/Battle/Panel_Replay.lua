-- Over a kept battle there is nothing to command: the place's name, and the way home.
local Screens = require 'UI.Battle.Screens'
local Place = require 'Game.Place'
local M = require 'UI.PanelClass' ()

function M:OnMade() self:OnTouch('Close', Screens.Leave) end

function M:OnOpen() Place.Write(self.object.Transform:Find 'Place', MapManager.Inst:DungeonOf(MapManager.Inst.ZoneID)) end

-- A record may end while somebody still makes his entrance: it is seen to its end before the result.
function M:OnUpdate()
  if not CameraController.Inst.BattleCamera:IsPlayingCameraAnim() then Screens.Pass(Time.UnscaledDelta) end
end

return M
