-- Who wears which ring, and which of them wait for somebody.
local Ask = require 'Game.Ask'
local Me = require 'Game.Me'
local News = require 'Game.News'
local Messages = require 'Net.Messages'
local Tasks = require 'Game.Tasks'
local M = {}

-- Each opens a skill.
M.places = 3
local absorbing = SoulRingAbsorbState.OnAbsort
-- Seconds.
local settling = 0.8

-- The rings of a hero, place by place.
function M.WornBy(hero)
  local worn = {}
  for _, ring in pairs(Me.rings) do
    if ring.EquipedHeroId == hero and ring.Position > 0 and ring.AbsorbState ~= absorbing then worn[ring.Position] = ring end
  end
  return worn
end

-- Where it would go: the next free place, else that of a younger one.
local function placeFor(ring, worn)
  if #worn < M.places then return #worn + 1 end
  local place
  for i, one in ipairs(worn) do
    if one.Year < ring.Year and (not place or one.Year < worn[place].Year) then place = i end
  end
  return place
end

local function suits(ring, hero, worn)
  return (ring.EquipedHeroId == hero or ring.EquipedHeroId == 0) and (ring.AbsorbState == absorbing or ring.Position == 0 and placeFor(ring, worn) ~= nil)
end

-- The ring that the hero should absorb next, and its place: what was begun, what he brought himself, then the oldest, and of these the one that came first.
function M.NextFor(hero)
  local worn, best, bestRank = M.WornBy(hero), nil, nil
  for _, ring in pairs(Me.rings) do
    if suits(ring, hero, worn) then
      local rank = ring.Year + (ring.EquipedHeroId == hero and 1e8 or 0) + (ring.AbsorbState == absorbing and 1e9 or 0)
      if not best or rank > bestRank or rank == bestRank and ring.UidLow < best.UidLow then best, bestRank = ring, rank end
    end
  end
  return best, best and (best.AbsorbState == absorbing and best.Position or placeFor(best, worn))
end

-- Whether anybody could absorb one of that age.
function M.IsOfUse(year)
  for hero in pairs(Me.heroes) do
    if placeFor({ Year = year }, M.WornBy(hero)) then return true end
  end
  return false
end

-- Whether a card can bring him one: not once he owns one for each place that is as old as its kind gets.
function M.CanGrow(hero)
  local grown = 0
  for _, ring in pairs(Me.rings) do
    -- Another server may know kinds that this table lacks.
    local kind = ring.EquipedHeroId == hero and DataListManager.Inst:GetData('SoulRing', ring.Id)
    if kind and ring.Year >= kind:GetInt 'MaxYear' then grown = grown + 1 end
  end
  return grown < M.places
end

-- Of those for whom a ring waits, who wears the fewest: one's own figure before others.
function M.Neediest()
  local best, fewest
  for hero in pairs(Me.heroes) do
    local count = #M.WornBy(hero) - (hero == Me.info.HeroId and 0.5 or 0)
    if M.NextFor(hero) and (not best or count < fewest or count == fewest and hero < best) then best, fewest = hero, count end
  end
  return best
end

function M.ColorOf(ring) return SoulRingTool.GetSoulRingColorByYear(ring.Year) end

-- As stages want them: slot and colour of each.
function M.Write(worn)
  local parts = {}
  for place, ring in ipairs(worn) do parts[place] = place .. ',' .. M.ColorOf(ring) .. '|' end
  return table.concat(parts)
end

-- refused(code) follows when it can't be begun. What was begun is ended at once: only its show takes time.
function M.Absorb(hero, ring, place, done, refused)
  local function finish() return Ask('MSG_CG_ABSORB_FINISH', { HeroId = hero }, 'MSG_ZGC_ABSORB_FINISH', done, refused) end
  if ring.AbsorbState == absorbing then return finish() end
  return Ask('MSG_CG_ABSORB_SOULRING', { HeroId = hero, SoulRingUidHigh = ring.UidHigh, SoulRingUidLow = ring.UidLow, Slot = place }, 'MSG_ZGC_ABSORB_SOULRING', finish, refused)
end

local left

local function watch()
  left = left - Time.UnscaledDelta
  if left > 0 then return end
  FrameEvent:Remove(watch)
  left = nil
  if Me.info and #M.WornBy(Me.info.HeroId) > 0 and not MapManager.Inst:IsDungeonMap() then Messages.Send('MSG_CG_SHOW_HERO_SOULRING', {}) end
end

-- In town they lie round the player's feet for a moment, and all see them. A new figure must have come first.
function M.Show()
  if not left then FrameEvent:Add(watch) end
  left = settling
end

-- Rings call from the town's edge as long as somebody can absorb them.
local function call()
  if not Me.isKnown or not Tasks.IsOpen 'heroes' then return end
  local reasons, told = {}, {}
  for hero in pairs(Me.heroes) do
    local worn = M.WornBy(hero)
    for key, ring in pairs(Me.rings) do
      if not told[key] and suits(ring, hero, worn) then reasons[#reasons + 1], told[key] = key, true end
    end
  end
  Me.Call('heroes', reasons)
end

function M.Bind()
  for _, news in ipairs { 'ON_ENTER_ZONE', 'Bag', 'Tasks' } do News.On(news, call) end
  News.On('PANEL_LOADING_CLOSE', M.Show)
end

return M
