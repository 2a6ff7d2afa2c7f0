-- Who says what, and what one can do with them. What they say stands in "Text_Talk" by person and step of the story.
local Tasks = require 'Game.Tasks'
local Texts = require 'Game.Texts'
local Tips = require 'Game.Tips'
local Me = require 'Game.Me'
local Rewards = require 'Game.Rewards'
local Cards = require 'UI.Heroes.Cards'
local Rings = require 'UI.Heroes.Rings'
local Screens = require 'UI.Battle.Screens'
local Messages = require 'Net.Messages'
local Bend = require 'Game.Bend'
local Way = require 'UI.Town.Way'
local M = {}

-- Units from which somebody is called by key.
local reach = 4

-- { name =, title =, picture =, person = } of a row of "ZoneNPC".
function M.Describe(id)
  local person = DataListManager.Inst:GetData('ZoneNPC', id):GetInt 'NpcId'
  local text = DataListManager.Inst:GetData('NPC_Text', person)
  local model = DataListManager.Inst:GetData('Model', DataListManager.Inst:GetData('NPC', person):GetInt 'model')
  return { person = person, name = text:GetString 'name_text', title = text:GetString 'title_text' or '', picture = 'UI/Portraits#' .. model.Name }
end

-- By the step of the story that comes next for whoever has done all.
local function linesOf(person)
  local step = Tasks.now and Tasks.now.Id + (Tasks.IsReady() and 1 or 0)
  local key = ('Talk.%d_%s'):format(person, step and Tasks.Exists(step) and step or 'end')
  if not Texts.Has(key) then key = 'Talk.' .. person end
  if not Texts.Has(key) then key = 'Talk.other' end
  local lines = {}
  for line in Texts(key):gmatch '[^|]+' do lines[#lines + 1] = line end
  return lines
end

function M.Open(feature, param)
  if not Tasks.Allows(feature) then return end
  LuaEventManager.Dispatch(Event.OPEN_UI, { DataListManager.Inst:GetData('Feature', feature):GetString 'Panel', param })
  -- What its seal had to tell is for the screen.
  Me.Look('button', feature)
end

local function enter(dungeon)
  if not NET.IsConnectedToGate then return Tips.Refuse 'Town.noServer' end
  if Screens.AwaitBattle() then Messages.Send('MSG_CG_CREATE_DUNGEON', { DungeonId = dungeon }) end
end

-- What would help in the next battle, and is easily overlooked: whoever stays behind and, once one was lost, pages and rings that
-- wait. A key of "Text_Town", the hero, the screen, and the word that leads there.
function M.Overlooked()
  local hero = Tasks.IsOpen 'team' and Me.LeftBehind()
  if hero then return 'leftBehind', hero, 'team', 'Town.takeAlong' end
  if not Screens.isBeaten then return end
  hero = Tasks.IsOpen 'cards' and Cards.Composable()
  if hero then return 'pagesWait', hero, 'cards', 'Feature.cards' end
  hero = Tasks.IsOpen 'heroes' and Rings.Neediest()
  if hero then return 'ringWaits', hero, 'heroes', 'Heroes.absorb' end
end

-- Into a dungeon, but not without asking about that.
function M.Depart(dungeon)
  local text, hero, screen, yes = M.Overlooked()
  if not text then return enter(dungeon) end
  Tips.Ask {
    text = 'Town.' .. text, values = { name = Rewards.NameOf('hero', hero) }, yes = yes, no = 'Town.departAlone', canStay = true,
    done = function()
      -- The board of places would lie over the heroes.
      LuaEventManager.Dispatch(Event.CLOSE_UI, 'Panel_Dungeons')
      M.Open(screen, screen == 'team' and function() M.Depart(dungeon) end or hero)
    end,
    refused = function() enter(dungeon) end,
  }
end

local function complete(id)
  local title, isEnding = Tasks.Title(), Tasks.IsEnding()
  Tasks.Complete(id, function(answer)
    Rewards.Show(answer.Rewards, title, function()
      if isEnding then LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_Story', 'end' }) end
    end)
  end)
end

-- What somebody offers beside words: a key of "Text_Town" and a function.
local function offerOf(id, person)
  local row = Tasks.Row()
  local asker = row and DataListManager.Inst:GetData('ZoneNPC', row:GetInt 'Npc'):GetInt 'NpcId'
  if asker == person then
    if Tasks.IsReady() then return 'Town.report', function() complete(row:GetInt 'Npc') end end
    if row:GetInt 'Type' == TaskType.CompleteOneDungeon then return 'Town.depart', function() M.Depart(row:GetInt 'Param') end end
  end
  for _, feature in pairs(DataListManager.Inst:GetDataList 'Feature'.AllData) do
    if feature:GetInt 'Npc' == person and Tasks.IsOpen(feature.Name) and M.HasPanel(feature) then
      return 'Feature.' .. feature.Name, function() M.Open(feature.Name) end
    end
  end
end

function M.HasPanel(feature) return DataListManager.Inst:GetData('UIMapping', feature:GetString 'Panel') ~= nil end

-- Both look at each other.
local function face(id)
  local me, person = PLAYER.CurrentActor, CharacterManager.Inst:GetNPCActor(id)
  if not me or not person then return end
  me:SetForward(person)
  person:SetForward(me)
end

-- On a friend's server newcomers look for the others, but have a town of their own until the first victory.
local function isApart()
  local server = ServerManager.Instance.curServerItem
  return server ~= nil and server.ip ~= '127.0.0.1' and MapManager.Inst:IsSoulArenaMap()
end

-- As soon as a deed is done, everybody has heard of it.
function M.Talk(id)
  face(id)
  local who = M.Describe(id)
  local lines, offer, deed = linesOf(who.person), offerOf(id, who.person)
  if offer == 'Town.depart' and isApart() then table.insert(lines, #lines, Texts 'Town.apart') end
  LuaEventManager.Dispatch(Event.OPEN_UI, { 'Panel_Talk', {
    who = who, lines = lines, offer = offer, deed = deed,
  } })
end

-- Walks there first.
function M.Visit(id) Way.ToPerson(id, function() M.Talk(id) end) end

-- Who keeps a door lets one through, all others talk.
function M.Meet(id)
  local keepsDoor = DataListManager.Inst:GetData('ZoneNPC', id):GetInt 'Type' == NPCType.TransferDoor
  if keepsDoor then Way.Through(id) else M.Visit(id) end
end

function M.MeetNearest()
  local nearest, least = nil, reach
  for id, actor in pairs(CharacterManager.Inst:GetShowNPCActor()) do
    local far = Vector3.Distance(actor.Transform.Position, PLAYER.CurrentActor.Transform.Position)
    if actor.Object.ActiveInHierarchy and far < least then nearest, least = id, far end
  end
  if not nearest then return end
  -- A walk that a key still holds would end the way at once.
  PLAYER.DisableJoystick()
  M.Meet(nearest)
end

function M.Gather(good)
  Way.ToGood(good, function()
    if good ~= Tasks.NextGood() then return end
    Bend()
    Tasks.Collect(good, nil, function() Tips.Refuse 'Common.late' end)
  end)
end

-- The next thing that the story asks for.
function M.GoOn()
  local row = Tasks.Row()
  if not row then return M.Open 'dungeons' end
  local kind = row:GetInt 'Type'
  if Tasks.IsReady() or kind == TaskType.CompleteOneDungeon then M.Visit(Tasks.Asker())
  elseif kind == TaskType.Collect then M.Gather(Tasks.NextGood())
  elseif kind == TaskType.SoulRingAbsorb then M.Open 'heroes'
  elseif kind == TaskType.DrawHeroCardSingle then M.Open 'cards'
  elseif kind == TaskType.CompleteDungeonTypes then M.Open 'arena' end
end

return M
