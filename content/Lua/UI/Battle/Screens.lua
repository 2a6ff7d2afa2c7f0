-- Opens and closes what belongs to a battle or to a kept one.
local Shots = require 'UI.Battle.Shots'
local News = require 'Game.News'
local Place = require 'Game.Place'
local Rewards = require 'Game.Rewards'
local Tasks = require 'Game.Tasks'
local Tips = require 'Game.Tips'
local Messages = require 'Net.Messages'
-- isAuto: the player's choice, which the end of a battle would forget. fought: seconds of the last one, without its pauses.
-- isKnown: the story has won this place before. isTreeCut: a soul was spent on a tree that ended with a hero's fall, or with
-- the battle. hasStruck: a whole one has grown. casts: skills and souls that were called, by Auto as well. isBeaten: the last battle
-- was lost.
local M = { isAuto = false, casts = 0, fought = 0 }

local won = DungeonResult.Success
-- Seconds of the real clock between the last blow and the scroll: all look at the player, or somebody falls.
local lastLook, lastFall = 4.5, 2
-- Seconds until a link that has died without a word is surely missed.
local longest = 30
-- Whoever lets more seconds pass for each cast leaves most of what is charged.
local idleness = 4
local panels = { 'Panel_Battle', 'Panel_Replay', 'Panel_BattleResult', 'Panel_BattleDialog' }

local function open(name, param) LuaEventManager.Dispatch(Event.OPEN_UI, { name, param }) end

-- Fetched first where it isn't here yet.
function M.Watch(name)
  if name == '' then return Tips.Refuse 'Battle.nothingKept' end
  M.wanted = name
  CFG.VideoSelectionMode = false
  VideoManager.Inst:ReadVideoFile(name, 0)
end

function M.Begin()
  M.isPaid, M.isLeaving, M.isUnkept, M.isTreeCut, M.hasStruck = false, false, false, false, false
  M.casts, M.fought = 0, 0
  -- Whoever fights for the first time, or has to grow a tree, is shown how, even where it was left on.
  M.isAuto = SettingConfig.AutoBattleOn and (not Tasks.isKnown or Tasks.IsMet(1) and not Tasks.WantsTree(MapManager.Inst.ZoneID))
  M.isKnown = Place.Title(MapManager.Inst.ZoneID) ~= '' and Place.IsWon(MapManager.Inst.ZoneID)
  M.isReplay = MapManager.Inst:IsPlayVideoMap()
  open(M.isReplay and 'Panel_Replay' or 'Panel_Battle')
end

-- Who speaks, and who waits to speak: a single strike may call for two dialogs.
local dialogs = {}

function M.IsTalking() return dialogs[1] ~= nil end

-- The battle waits for each dialog's end, so one that fails must not stay.
local function talk()
  if not dialogs[1] then return end
  BattleGuideManager.Inst:PauseBattle(true)
  M.isDialogShown = false
  open('Panel_BattleDialog', dialogs[1])
  if not M.isDialogShown then M.EndDialog() end
end

function M.EndDialog()
  LuaEventManager.Dispatch(Event.CLOSE_UI, 'Panel_BattleDialog')
  local id = table.remove(dialogs, 1)
  if not id then return end
  BattleGuideManager.Inst:PauseBattle(false)
  LuaEventManager.Dispatch(Event.SHOW_DUNGEON_DIALOG_END, id)
  talk()
end

function M.End()
  M.ending = nil
  dialogs = {}
  Shots.End()
  for _, name in ipairs(panels) do LuaEventManager.Dispatch(Event.CLOSE_UI, name) end
end

-- A battle that is still being fetched would open in the next character's town.
function M.Forget() M.wanted, M.isPaid, M.isUnkept, M.isBeaten = nil, nil, nil, nil end

-- For whoever asks for a battle: it is its own answer, only a refusal comes as one, and it would fetch him from wherever he went meanwhile.
-- Returns nothing while a link that was lost is taken up again: nobody would hear him.
function M.AwaitBattle()
  if NET.IsReturning then return Tips.Refuse 'Common.late' end
  UI.Wait(longest)
  return true
end

function M.Leave()
  M.isLeaving = true
  LuaEventManager.Dispatch(M.isReplay and Event.STOP_VIDEO_DUNGEON or Event.REQ_SOLO_DUNGEON_STOP)
  Messages.Send('MSG_CG_LEAVE_DUNGEON', {})
end

local function countFallen()
  local fallen = 0
  for _, hero in pairs(CharacterManager.Inst:GetMyHeroActors()) do
    if hero.Info.IsDead then fallen = fallen + 1 end
  end
  return fallen
end

-- Every frame of a battle or a kept one.
function M.Pass(seconds)
  if not M.ending then return end
  M.wait = M.wait - seconds
  if M.wait > 0 then return end
  local ending = M.ending
  M.ending = nil
  open('Panel_BattleResult', ending)
end

-- Whoever has seen enough of the end goes on to the result. False while there is none.
function M.Hurry()
  if M.ending then M.wait = 0 end
  return M.ending ~= nil
end

-- What was won or lost is looked at first.
local function finish(ending) M.ending, M.wait = ending, ending.isWon and not ending.isReplay and lastLook or lastFall end

local function isOver() return M.isLeaving or not MapManager.Inst:IsDungeonMap() end

-- The server could not write it down. On the way home the question would go with the place.
local function askAgain()
  if not M.isUnkept or PLAYER.mapTransforming or M.isLeaving and MapManager.Inst:IsDungeonMap() then return end
  M.isUnkept = false
  local canLeave = not isOver()
  Tips.Ask {
    text = 'Battle.notKept', yes = 'Battle.tellAgain', no = canLeave and 'Battle.home' or nil, refused = canLeave and M.Leave or nil,
    done = function() NET.TellBattleAgain() end,
  }
end

local function onReward(reward)
  -- Whoever lost the link right after it may hear it again.
  if M.isPaid then return end
  M.isPaid, M.isUnkept = reward.Result > 0, reward.Result == 0
  M.isBeaten = M.isPaid and reward.Result ~= won
  if M.isUnkept then return askAgain() end
  if not isOver() then
    return finish {
      isWon = reward.Result == won, zone = reward.DungeonId, rewards = reward.Rewards, time = M.fought, fallen = countFallen(),
      isTreeCut = M.isTreeCut, hasStruck = M.hasStruck, isIdle = M.casts * idleness < M.fought,
    }
  end
  -- Too late for the battle: it is told in town.
  if reward.Result == won then Rewards.Show(reward.Rewards, 'Battle.won') end
end

function M.Bind()
  News.On('MSG_ZGC_DUNGEON_REWARD', onReward)
  News.On('MSG_ZGC_CREATE_DUGEON', function(answer)
    UI.CloseWait()
    if answer.Result ~= ErrorCode.Success then Tips.Explain(answer.Result) end
  end)
  News.On('MSG_ZGC_BATTLE_RESULT_FPS', function(record) finish { isWon = record.result == won, zone = MapManager.Inst:DungeonOf(MapManager.Inst.ZoneID), fallen = countFallen(), isReplay = true } end)
  News.On('DOWNLOAD_VIDEO_FINISH', function(name)
    if name ~= M.wanted then return end
    M.wanted = nil
    -- A download that failed is reported, too, and opening the battle would ask for it once more.
    if VideoManager.Inst:IsHere(name) then VideoManager.Inst:ReadVideoFile(name, 0) else Tips.Refuse 'Battle.lost' end
  end)
  News.On('SHOW_DUNGEON_DIALOG', function(id)
    dialogs[#dialogs + 1] = id
    if #dialogs == 1 then talk() end
  end)
  News.On('PANEL_LOADING_CLOSE', askAgain)
  News.On('START_GUIDE', Shots.Play)
  -- Little more than broadcasts comes out of a kept battle, so nobody else says that it starts.
  News.On('PANEL_LOADING_FINISHED', function()
    if M.isReplay then LuaEventManager.Dispatch(Event.ON_BATTLE_START, true) end
  end)
end

return M
