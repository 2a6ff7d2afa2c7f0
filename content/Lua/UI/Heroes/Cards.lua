-- Draws cards and composes heroes of their fragments.
local Ask = require 'Game.Ask'
local Me = require 'Game.Me'
local News = require 'Game.News'
local Tasks = require 'Game.Tasks'
local M = {}

M.price = 100
local jade, freeDraws = 503, 42 -- CurrenciesType, CounterType
local day = 86400
local drawnOn

function M.IsFree() return drawnOn ~= TimeManager:Now() // day end
function M.CanPay() return M.IsFree() or Me.Count(Me.kinds.money, jade) >= M.price end

-- done gets the hero and what he brings.
function M.Draw(done, refused)
  return Ask('MSG_CG_DRAW_HERO', { IsFree = M.IsFree(), IsSingle = true }, 'MSG_ZGC_DRAW_HERO', function(answer) done(answer.HeroIds[1], answer.Rewards[1]) end, refused)
end

function M.Needed(hero) return DataListManager.Inst:GetData('HeroCard', hero):GetInt 'HeroFragment' end

-- The hero whose fragments suffice.
function M.Composable()
  for hero, fragments in pairs(Me.fragments) do
    if not Me.heroes[hero] and fragments.PileNum >= M.Needed(hero) then return hero end
  end
end

function M.Compose(hero, done)
  return Ask('MSG_CG_ITEM_COMPOSE', { MainType = Me.kinds.fragment, Id = hero, Num = 1 }, 'MSG_ZGC_ITEM_COMPOSE', done)
end

local function count(counters)
  for _, one in ipairs(counters and counters.Counters or {}) do
    if one.CounterType == freeDraws then drawnOn = one.CounterCount > 0 and TimeManager:Now() // day or nil end
  end
  News.Tell 'Cards'
end

function M.Bind()
  local isGreeted
  News.On('World', function(world)
    isGreeted = false
    count(world.Counter)
  end)
  News.On('MSG_ZGC_COUNTER_INFO', count)
  -- Each day's free card is news.
  News.On('ON_ENTER_ZONE', function()
    if not isGreeted and M.IsFree() and Tasks.isKnown and Tasks.IsOpen 'cards' then Me.MakeNew('button', 'cards') end
    isGreeted = true
  end)
end

return M
