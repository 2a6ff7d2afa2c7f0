-- The own place in the arena, as far as it is known.
local Me = require 'Game.Me'
local News = require 'Game.News'
local M = {}

-- change: { OldRank =, NewRank = }, until the arena has told of it.
M.rank, M.offered, M.change = nil, {}, nil

local function note(change)
  M.change, M.rank = change, change.NewRank
  Me.MakeNew('button', 'arena')
end

function M.Bind()
  News.On('World', function() M.rank, M.offered, M.change = nil, {}, nil end)
  News.On('EndWorld', function() M.isFresh = false end)
  News.On('MSG_ZGC_CHALLENGER_RANK_CHANGE', note)
  News.On('MSG_ZGC_DUNGEON_REWARD', function(reward)
    if not reward.ArenaInfo or not reward.ArenaInfo.IsChange then return end
    note(reward.ArenaInfo)
    M.isFresh = true
  end)
  -- Home from a victory: look how far up it went.
  News.On('PANEL_LOADING_CLOSE', function()
    if not M.isFresh or MapManager.Inst:IsDungeonMap() then return end
    M.isFresh = false
    LuaEventManager.Dispatch(Event.OPEN_UI, 'Panel_Arena')
  end)
end

return M
