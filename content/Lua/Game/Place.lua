-- The place where one is, or goes: how it is called, and whether the story has given it its name back.
local News = require 'Game.News'
local Tasks = require 'Game.Tasks'
local Texts = require 'Game.Texts'
local M = {}

local keptZone

-- Kept battles play in a zone that looks the same, but mean their own.
function M.Of(zone)
  local row = DataListManager.Inst:GetData('Zone', zone)
  return keptZone and row and row:GetInt 'MapType' == MapType.VideoPlay and keptZone or zone
end

function M.IsWon(zone)
  for id, task in pairs(DataListManager.Inst:GetDataList('Task').AllData) do
    if task:GetInt 'Type' == TaskType.CompleteOneDungeon and task:GetInt 'Param' == zone then return Tasks.IsMet(id) end
  end
  return true
end

function M.NameOf(zone)
  if Texts.Has('Place.' .. zone) then return Texts('Place.' .. zone) end
  local row = DataListManager.Inst:GetData('Zone', zone)
  return row and row:GetString 'mapName' or ''
end

-- The scroll with the place's name, which is washed out until the place is won. Letters don't stand one below the other: then it
-- lies, and this returns true.
function M.Write(scroll, zone)
  local name = M.NameOf(zone)
  scroll.Object:SetActive(name ~= '')
  local isWide, label = name:match '%a' ~= nil, scroll:Find 'Name'.Object:Get(Label)
  label.Text = name
  scroll.Object:Get(Image).Sprite = ResManager.Inst:ResLoad(isWide and 'UI/Skin#Scroll' or 'UI/Skin#HangingScroll', Sprite)
  scroll.SizeDelta = isWide and Vector2(330, 66) or Vector2(66, 81 + 36 * utf8.len(name))
  label.Color = Color.Parse(M.IsWon(zone) and '2A2421' or '2A242155')
  return isWide
end

function M.Bind()
  News.On('MSG_ZGC_VIDEO_BTTLE_INFO', function(info) keptZone = info.MapId > 0 and info.MapId or nil end)
end

return M
