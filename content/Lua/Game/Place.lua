-- The place where one is, or goes: how it is called, and whether the story has given it its name back.
local Tasks = require 'Game.Tasks'
local Texts = require 'Game.Texts'
local M = {}

function M.IsWon(zone)
  for id, task in pairs(DataListManager.Inst:GetDataList('Task').AllData) do
    if task:GetInt 'Type' == TaskType.CompleteOneDungeon and task:GetInt 'Param' == zone then return Tasks.IsMet(id) end
  end
  return true
end

-- As the story calls it, or nothing: what is painted large names no place that only tests enter.
function M.Title(zone) return Texts.Has('Place.' .. zone) and Texts('Place.' .. zone) or '' end

function M.NameOf(zone)
  local title, row = M.Title(zone), DataListManager.Inst:GetData('Zone', zone)
  return title ~= '' and title or row and row:GetString 'mapName' or ''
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
  label.Color = M.IsWon(zone) and Palette.Ink or Palette.Ink:WithAlpha(0.33)
  return isWide
end

return M
