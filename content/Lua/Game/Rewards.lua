-- Rewards and prices in words and pictures. Each is a REWARD_ITEM_INFO of the server, or a text of the tables: '1:503:100|7:1004:1'.
-- Pictures stand in the table "Thing", words in "Text_Thing", both by "kind:id", or by the kind alone for all of it.
local Me = require 'Game.Me'
local News = require 'Game.News'
local RingInks = require 'Game.RingInks'
local Texts = require 'Game.Texts'
local M = {}

-- Kind, id, number, and the years of a ring.
local function read(one)
  if one.MainType then return one.MainType, one.TypeId, one.Num, one.MainType == Me.kinds.ring and one.Param[1] end
  -- In tables the number of a ring is its years.
  if one.kind == Me.kinds.ring then return one.kind, one.id, 1, one.number end
  return one.kind, one.id, one.number
end

-- How a thing is called, by a name of Me.kinds: NameOf('hero', 1001)
function M.NameOf(kind, id) return Texts('Thing.' .. Me.kinds[kind] .. ':' .. id) end

-- Heroes are told of where a player chooses the first.
local function aboutOf(kind, id)
  for _, row in ipairs { 'Thing.about ' .. kind .. ':' .. id, 'Thing.about ' .. kind, kind == Me.kinds.hero and 'Entry.about' .. id } do
    if row and Texts.Has(row) then return Texts(row) end
  end
  return ''
end

-- { kind =, id =, number =, name =, about =, picture =, ink = }
function M.Describe(one)
  local kind, id, number, years = read(one)
  local key = kind .. ':' .. id
  -- Pages of a hero show the hero.
  local shown = kind == Me.kinds.fragment and Me.kinds.hero .. ':' .. id or key
  local things = DataListManager.Inst:GetDataList 'Thing'
  local row = things:Get(shown) or things:Get(tostring(kind))
  local name = Texts.Has('Thing.' .. key) and Texts('Thing.' .. key) or Texts('Thing.' .. kind, { name = Texts.Has('Thing.' .. shown) and Texts('Thing.' .. shown) or '' })
  return {
    kind = kind, id = id, number = number, name = name, about = aboutOf(kind, id), picture = row and row:GetString 'picture' or 'UI/Items#Pouch',
    ink = years and RingInks[SoulRingTool.GetSoulRingColorByYear(years)] or Color.White,
  }
end

function M.DescribeHero(id) return M.Describe { kind = Me.kinds.hero, id = id, number = 1 } end

function M.Read(text)
  local list = {}
  for kind, id, number in (text or ''):gmatch '(%d+):(%d+):(%d+)' do
    list[#list + 1] = { kind = math.tointeger(kind), id = math.tointeger(id), number = math.tointeger(number) }
  end
  return list
end

local function listOf(rewards) return type(rewards) == 'string' and M.Read(rewards) or rewards end

-- What comes several times is told once.
local function sum(rewards)
  local things, known = {}, {}
  for _, one in ipairs(listOf(rewards)) do
    local thing = M.Describe(one)
    local key = thing.kind .. ':' .. thing.id
    if known[key] then known[key].number = known[key].number + thing.number else things[#things + 1], known[key] = thing, thing end
  end
  return things
end

-- "铜钱 100，玉 5"
function M.Say(rewards)
  local words = {}
  for _, thing in ipairs(sum(rewards)) do
    words[#words + 1] = thing.number == 1 and thing.name or Texts('Common.amount', thing)
  end
  return table.concat(words, Texts 'Common.comma')
end

function M.SetPicture(image, picture) image.Sprite = ResManager.Inst:ResLoad(picture, Sprite) end

-- As Describe makes it.
function M.Paint(image, thing)
  M.SetPicture(image, thing.picture)
  image.Color = thing.ink
end

-- A slot for each, in a parent with a layout. A touch tells what it is. Returns how many there are.
function M.Fill(parent, rewards)
  UGUITools.ClearAllChildren(parent)
  local things = sum(rewards)
  for _, thing in ipairs(things) do UI.CreateLuaListItem('Item_Reward', parent):Show(thing) end
  return #things
end

-- What nobody has put away yet, and whose it is.
local kept, owner, isAway = {}, nil, false

local function open()
  FrameEvent:Remove(open)
  if not kept[1] or isAway or PLAYER.mapTransforming or MapManager.Inst:IsDungeonMap() then return end
  LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_Reward', kept[1] })
end

-- What the player has just got, in a panel of its own; done follows when it is closed. It waits for a town and for the one before it.
-- When the place changes over it, it comes again.
function M.Show(rewards, title, done)
  if #listOf(rewards) == 0 then return done and done() end
  M.Keep(rewards, title, done)
  open()
end

-- The same from the next frame on: for a panel that closes, perhaps because the place changes.
function M.Keep(rewards, title, done)
  kept[#kept + 1] = { rewards = rewards, title = title, done = function()
    table.remove(kept, 1)
    if done then done() end
    FrameEvent:Add(open)
  end }
  FrameEvent:Add(open)
end

News.On('PANEL_LOADING_CLOSE', open)
News.On('EndWorld', function() isAway = true end)
News.On('World', function()
  local who = Me.info.Uid .. Me.info.Name
  if who ~= owner then kept = {} end
  owner, isAway = who, false
end)

return M
