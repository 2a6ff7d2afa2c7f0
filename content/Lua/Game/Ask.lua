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
local waiting = {}

-- Those about tasks count from 0, all others from 1.
local function isSuccess(name, code) return code == (name:match '^MSG_ZGC_TASK' and 0 or ErrorCode.Success) end

local function rest()
  for _, owner in pairs(waiting) do
    if not owner.isLate then return end
  end
  UI.CloseWait()
end

return function(request, record, answer, done, refused)
  if waiting[answer] and not waiting[answer].isLate then return false end
  if waiting[answer] then waiting[answer].finish() end
  refused = refused or Tips.Explain
  local owner, passed = {}, 0
  waiting[answer] = owner

  local function watch()
    if NET.IsReturning then return end
    passed = passed + Time.UnscaledDelta
    if passed >= longest then return owner.finish() end
    if passed < patience or owner.isLate then return end
    owner.isLate = true
    rest()
    refused(nil)
  end

  function owner.finish()
    waiting[answer] = nil
    FrameEvent:Remove(watch)
    News.Off(owner)
    rest()
  end

  News.On(answer, function(_, reply)
    owner.finish()
    local code = reply.Result or reply.result or reply.ErrorCode
    if not code or isSuccess(answer, code) then if done then done(reply) end
    elseif not owner.isLate then refused(code) end
  end, owner)
  local function send() Messages.Send(request, record or {}) end
  News.On('AskAgain', send, owner)
  News.On('EndWorld', owner.finish, owner)
  FrameEvent:Add(watch)
  UI.Wait(patience + 1)
  send()
  return true
end
