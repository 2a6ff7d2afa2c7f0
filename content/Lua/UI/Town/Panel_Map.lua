-- The place from above with its people and doors. A touch leads there.
local Place = require 'Game.Place'
local Tasks = require 'Game.Tasks'
local People = require 'UI.Town.People'
local Way = require 'UI.Town.Way'
local M = require 'UI.PanelClass' ()

function M:OnMade()
  self.map = self:Part('Window/Map', TouchMiniMap)
  self.picture = self:Part('Window/Map/Scroll/RawImage_MiniMap', MapPicture)
  self.own = self.picture.Object.Transform:Find 'Own'
  self:OnTouch('Confirm', function()
    self:Close()
    People.GoOn()
  end)
  self:On('MINIMAP_SHOWHIDE_NPC', self.Fill)
end

function M:OnOpen()
  self:Write('Window/Title', Place.Title(MapManager.Inst.ZoneID))
  self:Fill()
end

-- Whoever is told of comes or goes a moment later.
local function isThere(id, row, told)
  if told and told.Id == id then return told.isBoolen end
  local actor = CharacterManager.Inst:GetNPCActor(id)
  return actor and actor.Object.ActiveSelf or row:GetInt 'Type' == NPCType.TransferDoor
end

-- Who waits for the task, or the door to him or to what is to be gathered, where that is elsewhere.
local function isWanted(id, isDoor)
  if not Tasks.now then return false end
  local good, asker = Tasks.NextGood(), Tasks.Asker()
  local goal = DataListManager.Inst:GetData(good and 'ZoneGoods' or 'ZoneNPC', good or asker)
  if goal:GetInt 'ZoneId' ~= MapManager.Inst.ZoneID then return isDoor end
  return not good and id == asker
end

-- told: a MiniMapInfo.
function M:Fill(told)
  local marks = self.picture.Object.Transform:Find 'Marks'
  UGUITools.ClearAllChildren(marks)
  for id, row in pairs(DataListManager.Inst:GetDataList 'ZoneNPC'.AllData) do
    if row:GetInt 'ZoneId' == MapManager.Inst.ZoneID and isThere(id, row, told) then self:Put(marks, id, row) end
  end
end

function M:Put(marks, id, row)
  local mark, isDoor = UI.CreateLuaListItem('Item_Place', marks), row:GetInt 'Type' == NPCType.TransferDoor
  local share = self.picture:ShareOf(Vector3(row:GetFloat 'PosX', 0, row:GetFloat 'PosZ'))
  mark:Show(People.Describe(id).name, isDoor, isWanted(id, isDoor), share, function()
    if not self.map.canClickImage then return end
    self:Close()
    if isDoor then Way.Through(id) else People.Visit(id) end
  end)
end

function M:OnUpdate()
  if not PLAYER.CurrentActor then return end
  local own = PLAYER.CurrentActor.Transform
  local share = self.picture:ShareOf(own.Position)
  self.own.AnchorMin, self.own.AnchorMax = share, share
  -- Its tip is below.
  self.own.LocalEulerAngles = Vector3(0, 0, self.picture:TurnOf(own) + 180)
end

return M
