-- What the player has and is, as the server told it. It outlives scenes and begins anew with each login. After a change
-- it tells 'Me', 'Money', 'Bag', 'Heroes', 'Team' or 'New'.
local Messages = require 'Net.Messages'
local News = require 'Game.News'
local json = require 'cjson.safe'
local M = {}

-- Kinds of things, as rewards name them.
M.kinds = {
  money = RewardType.Currencies, thing = RewardType.NormalItem, ring = RewardType.SoulRing, bone = RewardType.SoulBone, hero = RewardType.Hero,
  fragment = RewardType.HeroFragment,
}

local function begin()
  M.info = nil -- MSG_GC_CHARACTER_INFO
  M.money = {} -- number by currency: "diamond" is jade
  M.things, M.fragments = {}, {} -- ITEM by Id
  M.rings, M.bones = {}, {} -- MSG_ZGC_ITEM_SOULRING and MSG_ZGC_SOUL_BONE_ITEM by M.KeyOf(record)
  M.heroes = {} -- MSG_ZGC_HERO_INFO by Id
  M.team = {} -- place by hero
  M.fresh = {} -- what nobody has looked at yet, by kind: true, or what there is to tell of it
  M.told = {} -- why buttons of the town's edge have called, by button
  M.isKnown = false
end
begin()

function M.KeyOf(record) return record.UidHigh .. ':' .. record.UidLow end

function M.Count(kind, id)
  if kind == M.kinds.money then return M.money[id] or 0 end
  if kind == M.kinds.hero then return M.heroes[id] and 1 or 0 end
  local list = kind == M.kinds.fragment and M.fragments or M.things
  return list[id] and list[id].PileNum or 0
end

-- What calls from the town's edge outlives entries, so it is kept on this machine for each player.
local function readKept() return json.decode(SettingConfig.SeenNews) or {} end
local function keep(kind)
  if kind ~= 'button' or not M.info then return end
  local kept = readKept()
  kept[tostring(M.info.Uid)] = { fresh = M.fresh.button, told = M.told }
  SettingConfig.SeenNews = json.encode(kept)
end

-- Something new bears a small seal until it was looked at. Kinds are free: 'hero', 'place', 'button'.
function M.IsNew(kind, id) return M.fresh[kind] ~= nil and (id == nil and next(M.fresh[kind]) ~= nil or M.fresh[kind][id] ~= nil) end
function M.MakeNew(kind, id, about)
  M.fresh[kind] = M.fresh[kind] or {}
  M.fresh[kind][id] = about or M.fresh[kind][id] or true
  keep(kind)
  News.Tell('New', kind)
end

-- Lets a button of the town's edge call, but only once for each reason.
function M.Call(button, reasons)
  local told = {}
  for _, reason in ipairs(M.told[button] or {}) do told[reason] = true end
  M.told[button] = reasons
  for _, reason in ipairs(reasons) do
    if not told[reason] then return M.MakeNew('button', button) end
  end
end

-- Returns what there was to tell.
function M.Look(kind, id)
  if not M.IsNew(kind, id) then return end
  local about = M.fresh[kind][id]
  if id == nil then M.fresh[kind] = nil else M.fresh[kind][id] = nil end
  keep(kind)
  News.Tell('New', kind)
  return about
end

local function put(list, key, record, isGone, kind)
  local isNew = not isGone and not list[key]
  list[key] = not isGone and record or nil
  if isNew and M.isKnown then M.MakeNew(kind, key) end
end

local function takeBag(bag)
  for _, item in ipairs(bag.Items) do put(M.things, item.Id, item, item.PileNum == 0, 'thing') end
  for _, item in ipairs(bag.HeroFragments) do put(M.fragments, item.Id, item, item.PileNum == 0, 'fragment') end
  for _, ring in ipairs(bag.SoulRings) do put(M.rings, M.KeyOf(ring), ring, ring.Delete, 'ring') end
  for _, bone in ipairs(bag.SoulBones) do put(M.bones, M.KeyOf(bone), bone, bone.Deleted, 'bone') end
  News.Tell 'Bag'
end

local function takeHeroes(list)
  for _, hero in ipairs(list) do put(M.heroes, hero.Id, hero, false, 'hero') end
  News.Tell 'Heroes'
end

local function takeMoney(record)
  for _, one in ipairs(record.Currencies) do M.money[one.CurrencyType] = one.CurrencyCount end
  News.Tell 'Money'
end

-- Somebody who could come along, but hasn't been asked to.
function M.LeftBehind()
  local places = DataListManager.Inst:GetData('HeroConfig', 1):GetInt 'HeroPosCount'
  for _ in pairs(M.team) do places = places - 1 end
  if places <= 0 or not next(M.team) then return end
  for id in pairs(M.heroes) do
    if not M.team[id] then return id end
  end
end

local function takeTeam(record)
  M.team = {}
  for _, one in ipairs(record.HeroPos) do M.team[one.HeroId] = one.PosId end
  News.Tell 'Team'
end

-- Who stands there.
function M.At(place)
  for hero, taken in pairs(M.team) do
    if taken == place then return hero end
  end
end

-- Of the places that are left, the one that suits the hero best. The server takes the same.
function M.PlaceFor(hero)
  for place in DataListManager.Inst:GetData('HeroCard', hero):GetString 'Places':gmatch '%d+' do
    place = math.tointeger(place)
    if not M.At(place) then return place end
  end
end

local function equip(record)
  if record.Result ~= ErrorCode.Success then return end
  M.team[record.HeroId] = record.Equip and (M.team[record.HeroId] or M.PlaceFor(record.HeroId)) or nil
  News.Tell 'Team'
end

function M.Bind()
  News.On('ON_ENTER_WORLD', function(body)
    local world = Messages.Read('MSG_GC_ENTER_WORLD', body)
    begin()
    M.info = world.myselfInfo
    local kept = readKept()[tostring(M.info.Uid)] or {}
    M.fresh.button, M.told = kept.fresh, kept.told or {}
    if world.Currencies then takeMoney(world.Currencies) end
    News.Tell('World', world)
    News.Tell 'Me'
  end)
  -- With the first place all is told that was there before.
  News.On('ON_ENTER_ZONE', function() M.isKnown = true end)
  News.On('MSG_ZGC_SYNC_CURRENCIES', takeMoney)
  News.On('MSG_ZGC_BAG_SYNC', takeBag)
  News.On('MSG_ZGC_BAG_UPDATE', takeBag)
  News.On('MSG_ZGC_HERO_LIST', function(record) takeHeroes(record.List) end)
  News.On('MSG_ZGC_HERO_CHANGE', function(record)
    takeHeroes(record.AddList)
    takeHeroes(record.UpdateList)
  end)
  News.On('MSG_ZGC_INIT_HERO_POS', takeTeam)
  News.On('MSG_ZGC_UPDATE_HERO_POS_RESULT', function(record) if record.Result == ErrorCode.Success then takeTeam(record) end end)
  News.On('MSG_ZGC_EQUIP_HERO_RESULT', equip)
  News.On('MSG_ZGC_MAIN_HERO_CHANGE', function(record)
    if record.Result ~= ErrorCode.Success or not M.info then return end
    M.info.HeroId = record.HeroId
    News.Tell 'Me'
  end)
  News.On('MSG_ZGC_PLAYER_LEVEL', function(record)
    if not M.info then return end
    M.info.Level = record.level
    News.Tell 'Me'
  end)
end

return M
