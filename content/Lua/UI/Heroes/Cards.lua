-- Draws cards and composes heroes of their fragments.
local Ask = require 'Game.Ask'
local Day = require 'Game.Day'
local Me = require 'Game.Me'
local News = require 'Game.News'
local Rings = require 'UI.Heroes.Rings'
local Tasks = require 'Game.Tasks'
local Tips = require 'Game.Tips'
local M = {}

local jade, freeDraws = CurrenciesType.diamond, CounterType.RareDrawFreeCount
local fragment, noSuchItem, nothingToDraw = MainType.HeroFragment, ErrorCode.NoSuchItem, ErrorCode.NoDrawType
local isDrawn, drawnOn = false, nil

-- Whether a card can bring anybody, or a ring for those who are there.
function M.HasMore()
  local composed = M.ByPages()
  for hero in pairs(DataListManager.Inst:GetDataList('HeroCard').AllData) do
    if Me.heroes[hero] and Rings.CanGrow(hero) or not Me.heroes[hero] and hero ~= composed then return true end
  end
  return false
end

-- The first time that it is asked, the server's clock is known; it comes a moment after the counters.
function M.IsFree()
  local today = Day.End()
  if isDrawn then drawnOn, isDrawn = today, false end
  return drawnOn ~= today and M.HasMore()
end

function M.Price() return DataListManager.Inst:GetData('HeroConfig', 1):GetInt 'CardPrice' end

function M.CanPay() return M.IsFree() or Me.Count(Me.kinds.money, jade) >= M.Price() end

-- Says why not, if no card can be drawn now.
function M.Allows()
  if not M.HasMore() then Tips.Explain(nothingToDraw) return false end
  if not M.CanPay() then Tips.Refuse 'Heroes.noJade' return false end
  return true
end

-- done gets the hero and what he brings.
function M.Draw(done, refused)
  return Ask('MSG_CG_DRAW_HERO', { IsFree = M.IsFree(), IsSingle = true }, 'MSG_ZGC_DRAW_HERO', function(answer) done(answer.HeroIds[1], answer.Rewards[1]) end, refused)
end

function M.Needed(hero) return DataListManager.Inst:GetData('HeroCard', hero):GetInt 'HeroFragment' end

-- Whom cards never bring: he comes by his pages, which differs by the figure that one began with. None once he is there.
function M.ByPages()
  for _, row in pairs(DataListManager.Inst:GetDataList('Newcomer').AllData) do
    if Me.info and row:GetInt 'Job' == Me.info.Job and row:GetInt 'Sex' == Me.info.Sex then
      local hero = row:GetInt 'ByPages'
      return not Me.heroes[hero] and hero or nil
    end
  end
end

-- Whose pages victories still bring; nobody's once there are enough.
function M.Wanted()
  local hero = M.ByPages()
  return hero and Me.Count(Me.kinds.fragment, hero) < M.Needed(hero) and hero or nil
end

-- The heroes whose fragments suffice.
local function composable()
  local heroes = {}
  for hero, fragments in pairs(Me.fragments) do
    if not Me.heroes[hero] and fragments.PileNum >= M.Needed(hero) then heroes[#heroes + 1] = hero end
  end
  table.sort(heroes)
  return heroes
end

function M.Composable() return composable()[1] end

function M.Compose(hero, done)
  local function ask(kind, refused) return Ask('MSG_CG_ITEM_COMPOSE', { MainType = kind, Id = hero, Num = 1 }, 'MSG_ZGC_ITEM_COMPOSE', done, refused) end
  return ask(fragment, function(code)
    -- A friend's older server knows them by their kind of reward.
    if code == noSuchItem then ask(Me.kinds.fragment) else Tips.Explain(code) end
  end)
end

local function count(counters)
  for _, one in ipairs(counters and counters.Counters or {}) do
    if one.CounterType == freeDraws then
      isDrawn, drawnOn = one.CounterCount > 0, nil
      Day.Hear(one.NextTime or 0)
    end
  end
  News.Tell 'Cards'
end

-- Each day's free card is news, and whoever can be composed.
local function call()
  if not Me.isKnown or not Tasks.IsOpen 'cards' then return end
  local reasons = composable()
  if M.IsFree() then reasons[#reasons + 1] = 'day ' .. Day.End() end
  Me.Call('cards', reasons)
end

function M.Bind()
  News.On('World', function(world) count(world.Counter) end)
  News.On('MSG_ZGC_COUNTER_INFO', count)
  for _, news in ipairs { 'ON_ENTER_ZONE', 'Bag', 'Tasks', 'Cards' } do News.On(news, call) end
end

return M
