-- Asks the server and waits for its answer:
--   Ask('MSG_CG_DRAW_HERO', { IsFree = true }, 'MSG_ZGC_DRAW_HERO', function(answer) … end)
-- done hears only of success. Else the player reads why not, unless refused(code) is there; its code is nil when no answer came.
-- Returns false while the same is being asked already.
local Messages = require 'Net.Messages'
local News = require 'Game.News'
local Tips = require 'Game.Tips'

-- Seconds.
local patience = 10
local waiting = {}

-- Those about tasks count from 0, all others from 1.
local function isSuccess(name, code) return code == (name:match '^MSG_ZGC_TASK' and 0 or 1) end

return function(request, record, answer, done, refused)
  if waiting[answer] then return false end
  refused = refused or Tips.Explain
  local owner, passed = {}, 0
  waiting[answer] = true

  local function watch()
    -- A lost link is no answer: the question goes out again with the next one.
    if NET.IsReturning then return end
    passed = passed + Time.UnscaledDelta
    if passed < patience then return end
    owner.finish()
    refused(nil)
  end

  function owner.finish()
    waiting[answer] = nil
    FrameEvent:Remove(watch)
    News.Off(owner)
    if not next(waiting) then UI.CloseWait() end
  end

  News.On(answer, function(_, reply)
    owner.finish()
    local code = reply.Result or reply.result or reply.ErrorCode
    if not code or isSuccess(answer, code) then if done then done(reply) end
    else refused(code) end
  end, owner)
  local function send() Messages.Send(request, record or {}) end
  News.On('AskAgain', send, owner)
  News.On('EndWorld', owner.finish, owner)
  FrameEvent:Add(watch)
  UI.Wait(patience + 1)
  send()
  return true
end
