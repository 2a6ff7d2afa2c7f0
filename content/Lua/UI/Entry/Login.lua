-- The way from a name to a character: the account, the login server, the gate, and one of the player's characters.
-- It tells 'Login' at each step, and says in words what goes wrong.
local Me = require 'Game.Me'
local Messages = require 'Net.Messages'
local News = require 'Game.News'
local Panels = require 'UI.Panels'
local Tips = require 'Game.Tips'
local Trouble = require 'UI.Entry.Trouble'
local M = {}

-- Seconds until the player hears of it: without any server, without an answer, and without news from the queue.
local patience, silence, turn = 5, 15, 300
-- The wait panel shows itself half a second after it was opened.
local unseen = 0.3
-- The steps in which the next word is the server's.
local awaits = { server = true, gate = true, enter = true }

M.characters = {} -- MSG_GC_ENTER_CHARACTER_INFO; the one who was meant or played last comes first.
M.name = nil -- Whom the player means: the name of a character, or that of an account from before there was one.
M.step = nil -- 'account', 'server', 'gate', 'choose' or 'enter'
M.isNewName = false -- Nobody has come by it yet.
-- Of a newcomer, until he is made: whether he knows how it all began, the place of his figure, and the name that he wrote below it.
M.isTold, M.figure, M.draft = false, 1, nil

local waited, isAsked, isAway, isAtGate, wantsChoice, returns = 0, false, false, false, false, false
local isAtTitle, isInWorld, isLost, missing = false, false, false, 0

-- The server has said something, or the player waits on.
local function hear()
  if isAway then LuaEventManager.Dispatch(Event.CLOSE_UI, 'Panel_Ask') end
  waited, isAway = 0, false
end

local function go(step)
  hear()
  M.step = step
  News.Tell('Login', step)
end

function M.Stop()
  if M.step then go(nil) end
end

function M.ToTitle() LuaEventManager.Dispatch(Event.RESTART_LOGIN) end

-- Back to the title and on from there, without another touch.
function M.Return()
  returns = true
  M.ToTitle()
end

-- As servers see it.
function M.IsSame(name, other) return name:lower() == other:lower() end

-- Who was played last on this server: name, level, and the account by which he was reached, as older servers know no other
-- name. Without an answer the title knows that account at most.
function M.Last()
  local name, level, account = CFG.lastCharacter:match '^(%S+) (%d+) (.+)$'
  if account and account == CFG.lastLoginedID then return name, tonumber(level), account end
end

-- Only a name that has led to a character is worth keeping.
local function remember()
  if CFG.loginID == '' or not Me.info then return end
  M.name = Me.info.Name
  CFG.lastLoginedID, CFG.lastCharacter = CFG.loginID, ('%s %d %s'):format(M.name, Me.info.Level, CFG.loginID)
end

-- choose: not at once into the world with the character of that name.
function M.Begin(name, choose)
  if M.step then return end
  -- Whom the player means already is reached as before.
  if name ~= M.name then
    local last, _, account = M.Last()
    CFG.loginID = last and M.IsSame(last, name) and account or name
    M.draft = nil
  end
  M.name, M.isNewName, wantsChoice = name, false, choose
  isAsked = false
  if isAtGate then
    isAtGate = false
    PLAYER.Clear()
    NET.StartConnectBarrack()
  end
  go 'account'
  SDKUtil.Inst:SdkLogin()
end

-- With a MSG_GC_ENTER_CHARACTER_INFO. Whoever has to try again means the same one.
function M.Enter(character)
  M.name, M.draft, wantsChoice = character.Name, nil, false
  -- A name by which somebody only looked for his characters leads to none of them.
  for _, one in ipairs(M.characters) do
    if M.isNewName and one == character then CFG.loginID = character.Name end
  end
  go 'enter'
  LuaEventManager.Dispatch(Event.REQ_CONNECT_TO_ZONE, character.Uid)
end

local function choose(characters)
  M.characters = characters
  go 'choose'
  LuaEventManager.Dispatch(Event.CHANGE_SELECT_CHARACTER)
end

-- Nobody enters as somebody whom the title didn't name, unless there is no other.
local function meet(characters)
  for i, one in ipairs(characters) do
    if #characters == 1 or M.IsSame(one.Name, M.name) then
      if not wantsChoice then return M.Enter(one) end
      -- The server may have heard another name, by which he is reached.
      table.insert(characters, 1, table.remove(characters, i))
    end
  end
  choose(characters)
end

-- A link that breaks at the title is no reason to hold the player back: it is looked for anew meanwhile.
local function letGo()
  if not isAtTitle or ServerManager.Instance:GetServerState() then
    missing = 0
    return
  end
  local before = missing
  missing = missing + Time.UnscaledDelta
  if before < unseen and missing >= unseen then UI.CloseWait() end
end

local function leave()
  local isAtLogin = M.step == 'server'
  M.Stop()
  if not isAtLogin then M.ToTitle() end
end

local function tellLoss(isElsewhere)
  isLost = false
  M.Stop()
  -- A flight that can't land any more would take the touch.
  UGUIRoot.Inst:SetUIRootMask(false)
  Trouble(isElsewhere == true and 'elsewhere' or 'lost', M.Return, M.ToTitle)
end

local function watch()
  if M.step ~= 'gate' then letGo() end
  if M.step == 'enter' and PLAYER.mapTransforming then M.Stop() end
  if isLost and not Panels.Call('Panel_Battle', 'IsWatched') then tellLoss() end
  if not awaits[M.step] then return end
  local isThere = ServerManager.Instance:GetServerState()
  -- A link that broke before the answer has to be asked again.
  if M.step == 'server' and isThere and not isAsked then LuaEventManager.Dispatch(Event.REQ_LOGIN) end
  isAsked = isThere
  -- While a gate is looked for, the notice of it would lie above the question.
  if isAway then return UI.CloseWait() end
  waited = waited + Time.UnscaledDelta
  if waited < (M.step == 'server' and not isThere and patience or silence) then return end
  isAway = true
  Trouble('away', hear, leave)
end

-- Whoever goes is gone for all others at once. Only a link that breaks is waited for.
local function logOut()
  if isInWorld then Messages.Send('MSG_CG_LOGOUT', {}) end
  isInWorld = false
end

-- A battle goes to its end first; its result is kept, and counts after the next login. Until then a gate that is only away may
-- come back. One that knows the player no more does not.
local function lose(isElsewhere)
  if isElsewhere == true or not Panels.Call('Panel_Battle', 'IsWatched') then return tellLoss(isElsewhere) end
  if NET.IsConnectedToGate then isLost = true else NET.StartConnectGate() end
end

-- The name is somebody's here, and trouble says so. But who was somebody of that name elsewhere may know this server by that address.
function M.RefuseName(name, trouble, help)
  local servers, was = CFG.GetServersOf(name), {}
  -- The font joins two hyphens to one dash.
  for i = 0, #servers - 1 do was[#was + 1] = '-\u{200A}-was ' .. servers[i] end
  Trouble(was[1] and 'moved' or trouble, help, nil, { was = table.concat(was, ' / ') })
end

local function takeLogin(record)
  if M.step ~= 'gate' then
    -- The link was only taken up again, unless the server has forgotten who that is.
    if record.Result ~= ErrorCode.Success and (M.step == 'choose' or M.step == 'enter') then lose() end
    return
  end
  hear()
  if record.Result == ErrorCode.Success then
    if wantsChoice or not M.IsSame(record.Info.Name, M.name) then NET.ReqCharacterList() else M.Enter(record.Info) end
    return
  end
  M.Stop()
  if record.Result == ErrorCode.BadToken then M.RefuseName(M.name, 'foreign', function() News.Tell 'OtherName' end)
  elseif record.Result == ErrorCode.Fail then Trouble('unkept', function() M.Begin(M.name, wantsChoice) end)
  else Tips.Explain(record.Result) end
end

function M.BeginScene()
  isAtGate, isAtTitle, isLost = false, true, false
  M.Stop()
  if returns then M.Begin(M.name, wantsChoice) end
  returns = false
end

function M.EndScene() isAtTitle = false end

function M.Bind()
  FrameEvent:Add(watch)
  News.On('RESTART_LOGIN', logOut)
  News.On('ON_APPLICATION_QUIT', logOut)
  News.On('ON_SDK_LOGIN_SUCCESS', function() if M.step == 'account' then go 'server' end end)
  News.On('FLOATING_TIPS', function(text)
    if text ~= 'sdk_login_failed' or M.step ~= 'account' then return end
    M.Stop()
    Trouble('unwritten', function() M.Begin(M.name, wantsChoice) end)
  end)
  News.On('ON_BAD_VERSION', function()
    M.Stop()
    Trouble('version', GameUtil.Restart, GameUtil.ApplicationQuit)
  end)
  News.On('CHECK_UPDATE_RES', function()
    -- The same panel asks both.
    hear()
    Trouble('update', GameUtil.Restart, function() end)
  end)
  News.On('ON_WAIT_ENTER_GAME', function()
    isAtGate = true
    if M.step == 'server' then go 'gate' end
  end)
  News.On('MSG_GC_LOGIN_WAIT_QUEUE', function(record)
    hear()
    waited = silence - turn
    Tips.Float('Entry.queue', { place = record.index })
  end)
  News.On('MSG_GC_LOGIN_RESULT', takeLogin)
  News.On('MSG_GC_NEED_CREATECHAR', function()
    if M.step ~= 'gate' then return end
    M.isNewName = true
    -- The player may have others.
    if wantsChoice then NET.ReqCharacterList() else choose {} end
  end)
  News.On('MSG_GC_CHARACTER_LIST', function(record) if M.step == 'gate' then meet(record.list) end end)
  News.On('ON_ENTER_WORLD', function()
    hear()
    isInWorld = true
  end)
  News.On('Me', remember)
  News.On('DISCONNECT_TIPS', lose)
end

return M
