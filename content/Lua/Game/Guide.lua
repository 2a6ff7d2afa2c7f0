-- Leads by the hand: the steps are rows of the table "Guide", numbered 45001, 45002 for guide 450. Whatever goes wrong, the
-- player is never locked in, and a battle never stays paused.
local News = require 'Game.News'
local Me = require 'Game.Me'
local Panels = require 'UI.Panels'
local Texts = require 'Game.Texts'
local Tasks = require 'Game.Tasks'
local M = {}

-- Seconds without a target until the guidance ends: before its first sight, the same in a panel that is there, where a sign may still
-- light up, and later. Then those until a battle goes on meanwhile, and between two looks.
local firstPatience, longest, patience, stillness, interval = 5, 30, 1, 0.4, 0.2
local owner = {}

local function rowOf(id, step) return DataListManager.Inst:GetData('Guide', id * 100 + step) end

local function pause(isOn)
  if M.isPausing == isOn then return end
  M.isPausing = isOn
  BattleGuideManager.Inst:PauseBattle(isOn)
end

local function letGo()
  News.Off(owner)
  if M.listener and not M.listener.IsDestroyed then M.listener.onClickWithData = nil end
  M.listener, M.target = nil, nil
end

function M.End()
  if not M.id then return end
  letGo()
  FrameEvent:Remove(M.Watch)
  M.id = nil
  LuaEventManager.Dispatch(Event.CLOSE_UI, 'Panel_Guide')
  pause(false)
end

local function finish()
  local id, isOnce = M.id, rowOf(M.id, 1):GetBoolean 'Once'
  M.End()
  if isOnce and Me.info then
    Me.info.GuidedId = id
    require 'Net.Messages'.Send('MSG_CG_SAVE_GUIDE_ID', { GuideId = id })
  end
  News.Tell('GuideDone', id)
end

-- Whoever closes the words has seen them.
function M.Leave()
  if M.id and rowOf(M.id, 1):GetBoolean 'Once' then finish() else M.End() end
end

local function take(step)
  letGo()
  M.row = rowOf(M.id, step)
  if not M.row then return finish() end
  M.step, M.waited, M.sinceLook, M.hasSeen = step, 0, 0, false
  pause(M.row:GetBoolean 'Pause')
  local ends = M.row:GetString 'Ends' or ''
  -- What happens before anybody could read the words is no answer to them.
  if ends ~= '' and not ends:match '^Panel_' then News.On(ends, function() if M.hasSeen then M.Next() end end, owner) end
end

function M.Next()
  if M.id then take(M.step + 1) end
end

-- A touch of what is pointed at, or anywhere when nothing is.
local function touched()
  if (M.row:GetString 'Ends' or '') == '' then M.Next() end
end
M.Touch = function() if M.id and not M.target then touched() end end

local function look()
  local ends, panel, key = M.row:GetString 'Ends' or '', M.row:GetString 'Panel' or '', M.row:GetString 'Target' or ''
  if ends:match '^Panel_' and Panels.IsOpen(ends) then return M.Next() end
  local target, part
  if key ~= '' then target, part = Panels.Find(panel, key) end
  if key ~= '' and not target then
    -- Nothing is covered meanwhile.
    if M.hasSeen then Panels.Call('Panel_Guide', 'Hide') end
    M.waited = M.waited + M.sinceLook
    if M.waited >= stillness then pause(false) end
    if M.waited >= (M.hasSeen and patience or Panels.IsOpen(panel) and longest or firstPatience) then M.End() end
    return
  end
  pause(M.row:GetBoolean 'Pause')
  if not M.hasSeen then LuaEventManager.Dispatch(Event.OPEN_UI, 'Panel_Guide') end
  M.waited, M.hasSeen = 0, true
  if target and target ~= M.target then
    -- By now it may be another one: of what can be cast the soul counts, else the lowest skill.
    if M.listener and not M.listener.IsDestroyed then M.listener.onClickWithData = nil end
    M.target, M.listener = target, UIEventListener.Get(target.Object)
    M.listener.onClickWithData = touched
  end
  -- Again and again: the target may move.
  Panels.Call('Panel_Guide', 'Point', target, Texts(M.row:GetString 'Text'), part or target)
end

function M.Watch()
  M.sinceLook = M.sinceLook + Time.UnscaledDelta
  -- The words come as soon as there is something to touch.
  if M.hasSeen and M.sinceLook < interval then return end
  local ok, problem = pcall(look)
  M.sinceLook = 0
  if ok then return end
  M.End()
  error(problem, 0)
end

-- After a key has moved what is pointed at: Enter may follow before the next look, and casts what the finger shows.
function M.LookAgain()
  if not M.id then return end
  M.sinceLook = interval
  M.Watch()
end

function M.Start(id)
  if id == M.known then return end
  local row = rowOf(id, 1)
  -- Battles for tests start some that nobody wrote. An error here would reach the fighter who has just appeared.
  if not row then return print('there is no guide ' .. id) end
  if M.id or row:GetBoolean 'Once' and Me.info and Me.info.GuidedId >= id then return end
  local task = row:GetInt 'Until'
  if task > 0 and Tasks.IsMet(task) then return end
  M.id, M.isPausing = id, false
  FrameEvent:Add(M.Watch)
  take(1)
end

function M.Bind()
  News.On('START_GUIDE', M.Start)
  News.On('UPDATE_LOADING_PHASE', function()
    M.known = nil
    M.End()
  end)
  News.On('REQ_SOLO_DUNGEON_RESULT', M.End)
end

return M
