-- Opens and closes what belongs to a battle or to a kept one.
local Messages = require 'Net.Messages'
-- isAuto: the player's choice, which the end of a battle would forget.
local M = { isAuto = false }

local function open(name, param) LuaEventManager.Dispatch(Event.OPEN_UI, { name, param }) end

-- Fetched first where it isn't here yet.
function M.Watch(name)
  M.wanted = name
  CFG.VideoSelectionMode = false
  VideoManager.Inst:ReadVideoFile(name, 0)
end

function M.Begin()
  M.isReplay = MapManager.Inst:IsPlayVideoMap()
  if M.isReplay then return end
  open('Panel_Battle')
end

function M.End()
  for _, name in ipairs { 'Panel_Battle', 'Panel_BattleResult', 'Panel_BattleDialog' } do LuaEventManager.Dispatch(Event.CLOSE_UI, name) end
end

function M.Leave()
  LuaEventManager.Dispatch(M.isReplay and Event.STOP_VIDEO_DUNGEON or Event.REQ_SOLO_DUNGEON_STOP)
  Messages.Send('MSG_CG_LEAVE_DUNGEON', {})
end

function M.Bind()
  Messages.On('MSG_ZGC_DUNGEON_REWARD', function(reward) open('Panel_BattleResult', reward.Result == 3) end)
  Messages.On('MSG_ZGC_BATTLE_RESULT_FPS', function(record) open('Panel_BattleResult', record.result == 3) end)
  -- 1 is the newest.
  Messages.On('MSG_ZGC_GET_CROSS_VIDEO', function(answer)
    if answer.VideoName ~= '' then M.Watch(answer.VideoName) end
  end)
  LuaEventManager.AddListener(Event.DOWNLOAD_VIDEO_FINISH, function(name)
    if name ~= M.wanted then return end
    M.wanted = nil
    -- A download that failed is reported, too, and opening the battle would ask for it once more.
    if VideoManager.Inst:IsHere(name) then VideoManager.Inst:ReadVideoFile(name, 0)
    else LuaEventManager.Dispatch(Event.FLOATING_TIPS, 'replay_lost') end
  end)
  LuaEventManager.AddListener(Event.SHOW_DUNGEON_DIALOG, function(id) open('Panel_BattleDialog', id) end)
  -- Only broadcasts come out of a kept battle, so nobody else says that it starts.
  LuaEventManager.AddListener(Event.PANEL_LOADING_FINISHED, function()
    if M.isReplay then LuaEventManager.Dispatch(Event.ON_BATTLE_START, true) end
  end)
end

return M
