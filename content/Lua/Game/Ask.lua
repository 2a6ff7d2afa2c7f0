-- Asks the server and waits for its answer:
--   Ask('MSG_CG_DRAW_HERO', { IsFree = true }, 'MSG_ZGC_DRAW_HERO', function(answer) … end)
-- done hears only of success. Else the player reads why not, unless refused(code) is there; its code is nil when no answer came.
-- Returns false while the same is being asked already.
local Messages = require 'Net.Messages'
local News = require 'Game.News'
local Tips = require 'Game.Tips'

-- Seconds until the player hears that no answer came, and until a link that has died without a word is surely missed: what it
-- swallowed goes out again with the next one.
local patience, longest = 10, 30
-- By answer, in the order in which they asked: the server keeps it.
local waiting = {}

-- Those about tasks count from 0, all others from 1.
local function isSuccess(name, code) return code == (name:match '^MSG_ZGC_TASK' and 0 or ErrorCode.Success) end

local function rest()
  for _, queue in pairs(waiting) do
    if not queue[#queue].isLate then return end
  end
  UI.CloseWait()
end

local function hear(queue, reply) queue[1].hear(reply) end

return function(request, record, answer, done, refused)
  local queue, body = waiting[answer] or {}, Messages.Write(request, record or {})
  if queue[1] and not queue[#queue].isLate then return false end
  for i = #queue, 1, -1 do
    if queue[i].isLost then queue[i].finish() end
  end
  refused = refused or Tips.Explain
  -- age: seconds since it was sent. isLost: the link has broken since, and nobody has sent it again.
  local owner, passed = { body = body }, 0

  local function send()
    owner.age, owner.isLost = 0, false
    Messages.Send(request, record or {})
  end

  local function watch()
    if NET.IsReturning then
      owner.isLost = true
      return
    end
    passed, owner.age = passed + Time.UnscaledDelta, owner.age + Time.UnscaledDelta
    if owner.age >= longest then
      if owner.isLate then return owner.finish() end
      send()
    end
    if passed < patience or owner.isLate then return end
    owner.isLate = true
    rest()
    refused(nil)
  end

  function owner.finish()
    for i = #queue, 1, -1 do
      if queue[i] == owner then table.remove(queue, i) end
    end
    if not queue[1] then
      waiting[answer] = nil
      News.Off(queue)
    end
    FrameEvent:Remove(watch)
    News.Off(owner)
    rest()
  end

  function owner.hear(reply)
    owner.finish()
    local code = reply.Result or reply.result or reply.ErrorCode
    if not code or isSuccess(answer, code) then if done then done(reply) end
    elseif not owner.isLate then refused(code) end
  end

  -- The same again: as long as the link lives the first one is under way, and both would be done and paid.
  local before = queue[#queue]
  if before and before.body == body then
    owner.age = before.age
    before.finish()
  end
  if not queue[1] then
    waiting[answer] = queue
    News.On(answer, hear, queue)
  end
  table.insert(queue, owner)
  News.On('AskAgain', send, owner)
  News.On('EndWorld', owner.finish, owner)
  FrameEvent:Add(watch)
  UI.Wait(patience + 1)
  if not owner.age then send() end
  return true
end
