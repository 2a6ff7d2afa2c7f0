-- Over a kept battle there is nothing to command: the place's name, and the way home.
local Screens = require 'UI.Battle.Screens'
local Place = require 'Game.Place'
local M = require 'UI.PanelClass' ()

function M:OnMade() self:Deed('Close', Screens.Leave) end

function M:OnOpen() Place.Write(self.object.Transform:Find 'Place', MapManager.Inst:DungeonOf(MapManager.Inst.ZoneID)) end

function M:OnUpdate() Screens.Pass(Time.UnscaledDelta) end

return M
