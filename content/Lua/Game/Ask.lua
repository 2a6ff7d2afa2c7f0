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
-- What was asked and isn't answered yet, in that order: the server keeps it.
local open, heard = {}, {}

-- Those about tasks count from 0, all others from 1.
local function isSuccess(name, code) return code == (name:match '^MSG_ZGC_TASK' and 0 or ErrorCode.Success) end

local function rest()
  for _, one in ipairs(open) do
    if not one.isLate then return end
  end
  UI.CloseWait()
end

local function drop(one)
  for i, other in ipairs(open) do
    if other == one then table.remove(open, i) end
  end
  rest()
end

local function send(one)
  -- Seconds since then, and at how many it is late.
  one.age, one.lateAt, one.isLost = 0, patience, false
  Messages.Send(one.request, one.record)
end

local function hear(answer, reply)
  for _, one in ipairs(open) do
    if one.answer == answer then
      drop(one)
      local code = reply.Result or reply.result or reply.ErrorCode
      if not code or isSuccess(answer, code) then
        if one.done then one.done(reply) end
      elseif not one.isLate then one.refused(code) end
      return
    end
  end
end

local function watch()
  for _, one in ipairs { table.unpack(open) } do
    if NET.IsReturning then one.isLost = true else one.age = one.age + Time.UnscaledDelta end
    if one.isLate and one.age >= longest then drop(one)
    elseif not one.isLate and one.age >= one.lateAt then
      one.isLate = true
      rest()
      one.refused(nil)
    end
  end
end

FrameEvent:Add(watch)
News.On('AskAgain', function()
  for _, one in ipairs(open) do send(one) end
end)
News.On('EndWorld', function()
  while open[1] do drop(open[1]) end
end)

return function(request, record, answer, done, refused)
  record, refused = record or {}, refused or Tips.Explain
  local body, same = Messages.Write(request, record)
  for _, one in ipairs { table.unpack(open) } do
    if one.answer == answer then
      if not one.isLate then return false end
      -- Its link has broken, and nobody asked again on the new one.
      local isGone = one.isLost and not NET.IsReturning
      if isGone then drop(one) end
      same = not isGone and one.body == body and one
    end
  end
  if not heard[answer] then
    heard[answer] = true
    News.On(answer, hear, answer)
  end
  UI.Wait(patience + 1)
  if same then
    -- It is still under way: both would be done and paid.
    same.done, same.refused, same.isLate, same.lateAt = done, refused, false, same.age + patience
  else
    open[#open + 1] = { request = request, record = record, body = body, answer = answer, done = done, refused = refused }
    send(open[#open])
  end
  return true
end
