-- The steps of the story. Each is a row of the table "Task"; what it opens stays closed until it is completed.
-- After each change it tells 'Tasks', 'TaskReady' when all is done but to tell so, and after a completed one 'TaskDone' with its number.
local News = require 'Game.News'
local Me = require 'Game.Me'
local Ask = require 'Game.Ask'
local Tips = require 'Game.Tips'
local M = {}

local gone, doing, complete = TaskTipState.REMOVE_TASK, TaskTipState.DOING_TASK, TaskTipState.COMPLETE_TASK

-- The present one: MSG_ZGC_TASK_INFO, or nil when the story is told.
M.now = nil
M.isKnown = false

local function rowOf(id) return DataListManager.Inst:GetData('Task', id) end
local function each(text, f) for part in (text or ''):gmatch '[^|]+' do f(part) end end

function M.Row() return M.now and rowOf(M.now.Id) end
function M.Title(id) return DataListManager.Inst:GetData('Task_Text', id or M.now.Id):GetString 'TitleText' end
function M.About(id) return DataListManager.Inst:GetData('Task_Text', id or M.now.Id):GetString 'AboutText' end
function M.Exists(id) return rowOf(id) ~= nil end
function M.IsDone(id) return M.isKnown and (not M.now or id < M.now.Id) end
-- All is done but to tell the one who asked for it.
function M.IsReady() return M.now ~= nil and M.now.CurNum >= M.now.ParamNum end
-- The last deed of the story is done: one goes home to tell it.
function M.IsEnding() return M.IsReady() and not M.Exists(M.now.Id + 1) end
-- Done, whether it is told yet or not.
function M.IsMet(id) return M.IsDone(id) or M.now ~= nil and M.now.Id == id and M.IsReady() end

-- Whether a tree has to grow in that place: a victory isn't enough.
function M.WantsTree(zone)
  local task = not M.IsReady() and M.Row()
  return task and task:GetBoolean 'Made' and task:GetInt 'Param' == zone
end

-- The task that opens a feature, as in 'cards'.
function M.OpenerOf(feature)
  for id, row in pairs(DataListManager.Inst:GetDataList('Task').AllData) do
    local found = false
    each(row:GetString 'Opens', function(one) found = found or one == feature end)
    if found then return id end
  end
end

function M.IsOpen(feature)
  local opener = M.OpenerOf(feature)
  return not opener or M.IsDone(opener)
end

-- Says why not, if it isn't open yet.
function M.Allows(feature)
  if M.IsOpen(feature) then return true end
  Tips.Refuse('Common.notYet', { task = M.Title(M.OpenerOf(feature)) })
  return false
end

local function showGood(isThere)
  if not M.good then return end
  CharacterManager.Inst:SetGoodsTaskActive(M.good, isThere)
  INTERACTION.UpdateGoodsState(M.good, isThere)
end

-- The row of "ZoneNPC" of whoever waits for the task: here he may stand under another number.
function M.Asker()
  local asker = M.Row():GetInt 'Npc'
  local person = DataListManager.Inst:GetData('ZoneNPC', asker):GetInt 'NpcId'
  for id, row in pairs(DataListManager.Inst:GetDataList 'ZoneNPC'.AllData) do
    if row:GetInt 'NpcId' == person and row:GetInt 'ZoneId' == MapManager.Inst.ZoneID then return id end
  end
  return asker
end

-- People who wait for the task, the goods that it asks for, and doors that it opens.
local function mark()
  local row = M.Row()
  PLAYER.mainTaskId = M.now and M.now.Id or math.maxinteger & 0x7fffffff
  CharacterManager.Inst:CheckNPCTask(M.now and tostring(M.now.Id) or '')
  if M.marked then CharacterManager.Inst:UpdateAllNPCTaskTips(M.marked .. gone) end
  M.marked = row and row:GetInt 'Npc' > 0 and M.Asker() .. '|' .. M.now.Id .. '|' or nil
  if M.marked then CharacterManager.Inst:UpdateAllNPCTaskTips(M.marked .. (M.IsReady() and complete or doing)) end
  -- One lies there at a time, and the next appears when it is gathered.
  showGood(false)
  M.good = M.NextGood()
  showGood(true)
end

-- The row of "ZoneGoods" that is to be gathered next.
function M.NextGood()
  local row = M.Row()
  if not row or row:GetInt 'Type' ~= TaskType.Collect or M.IsReady() then return nil end
  local goods = {}
  each(row:GetString 'Param', function(id) goods[#goods + 1] = math.tointeger(tonumber(id)) end)
  return goods[M.now.CurNum + 1]
end

local function set(info)
  local before, wasReady = M.now, M.IsReady()
  M.now = info
  if before and (not info or info.Id ~= before.Id) then
    local row = rowOf(before.Id)
    each(row and row:GetString 'Opens', function(feature) Me.MakeNew('button', feature) end)
    News.Tell('TaskDone', before.Id)
  end
  mark()
  News.Tell 'Tasks'
  -- Who comes back after a lost link hears the same once more.
  if M.IsReady() and not (wasReady and info.Id == before.Id) then News.Tell 'TaskReady' end
end

function M.Collect(good, done, refused) return Ask('MSG_CG_TASK_COLLECT', { ZoneGoodsId = good }, 'MSG_ZGC_TASK_COLLECT', done, refused) end

-- At the person who asked for it; done gets MSG_ZGC_TASK_COMPLETE with its rewards.
function M.Complete(npc, done)
  return Ask('MSG_CG_TASK_COMPLETE', { TaskId = M.now.Id, ZoneNpcId = npc }, 'MSG_ZGC_TASK_COMPLETE', done)
end

-- What only this side sees, such as a completed tree of a combined skill: the task counts nothing without it.
function M.Made() require 'Net.Messages'.Send('MSG_CG_TASK_MAKE', { TaskId = M.now and M.now.Id or 0 }) end

function M.Bind()
  News.On('World', function(world)
    M.now, M.marked, M.good, M.isKnown = world.TaskList[1], nil, nil, true
    News.Tell 'Tasks'
  end)
  News.On('ON_ENTER_ZONE', function() if M.isKnown then mark() end end)
  News.On('MSG_ZGC_TASK_CHANGE', function(change)
    local info = change.AddList[1] or change.UpdateList[1]
    if info or #change.RemoveList > 0 then set(info) end
  end)
end

return M
