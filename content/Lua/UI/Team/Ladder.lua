-- The own place in the arena, as far as it is known.
local Me = require 'Game.Me'
local News = require 'Game.News'
local Tips = require 'Game.Tips'
local M = {}

M.rank, M.offered = nil, {}

-- The seal at the arena knows what it is there for.
local function note(change)
  M.rank = change.NewRank
  Me.MakeNew('button', 'arena', { OldRank = change.OldRank, NewRank = change.NewRank })
end

-- Somebody has taken the own place. In a battle and on the way that can wait.
function M.TellLoss()
  if not M.hasLost or not Me.isKnown or PLAYER.mapTransforming or MapManager.Inst:IsDungeonMap() then return end
  M.hasLost = false
  Tips.Float('Team.overtaken', { rank = M.rank })
end

function M.Bind()
  News.On('World', function() M.rank, M.offered, M.hasLost = nil, {}, false end)
  News.On('EndWorld', function() M.isFresh = false end)
  News.On('MSG_ZGC_CHALLENGER_RANK_CHANGE', function(change)
    note(change)
    M.hasLost = change.NewRank > change.OldRank
    M.TellLoss()
  end)
  News.On('MSG_ZGC_DUNGEON_REWARD', function(reward)
    if not reward.ArenaInfo then return end
    -- Whoever is home already when it comes sets out for something else.
    M.isFresh = PLAYER.mapTransforming or MapManager.Inst:IsDungeonMap()
    if not reward.ArenaInfo.IsChange then return end
    note(reward.ArenaInfo)
    M.hasLost = false
  end)
  -- Home from a fight: look how far up it went, or who else there is.
  News.On('PANEL_LOADING_CLOSE', function()
    if not M.isFresh or MapManager.Inst:IsPlayVideoMap() then return end
    -- Whoever fights again and leaves in the middle goes home to the town, as he does from any fight.
    M.isFresh = false
    if MapManager.Inst:IsDungeonMap() then return end
    LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_Arena', true })
  end)
end

return M
