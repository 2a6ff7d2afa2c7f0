-- The messages of the servers, shared among all scripts: the session itself takes only one listener for each of them.
local pb = require 'pb'
local Ids = require 'Net.MessageIds'

local M = {}
local listeners, loaded, hasSession = {}, {}, false

-- Records that go to or come from the login server lie in schemas of their own.
local function load(name)
  local schema = name:match '^MSG_CB_' and 'CBarrack' or name:match '^MSG_BC_' and 'BarrackC' or name:match '^MSG_CG_' and 'CGate' or 'GateC'
  if loaded[schema] then return end
  pb.load(LuaNetUtil.LoadLuaPBFile(schema))
  loaded[schema] = true
end

local function idOf(name) return Ids[name] or error('there is no message ' .. name, 3) end

local function bind(name)
  LuaNetUtil.AddResponser(idOf(name), function(_, body)
    local record = pb.decode(name, body)
    for _, listener in ipairs { table.unpack(listeners[name]) } do
      if listener.owner == nil then listener.f(record) else listener.f(listener.owner, record) end
    end
  end)
end

-- Calls f(record), or f(owner, record), for each message of that name, as in 'MSG_GC_ENTER_WORLD'.
function M.On(name, f, owner)
  idOf(name)
  load(name)
  if not listeners[name] then
    listeners[name] = {}
    if hasSession then bind(name) end
  end
  table.insert(listeners[name], { f = f, owner = owner })
end

function M.Off(name, f, owner)
  for i, listener in ipairs(listeners[name] or {}) do
    if listener.f == f and listener.owner == owner then return table.remove(listeners[name], i) end
  end
end

-- Of a record whose bytes came another way.
function M.Read(name, body)
  load(name)
  return pb.decode(name, body)
end

function M.Write(name, record)
  load(name)
  return pb.encode(name, record)
end

function M.Send(name, record) LuaNetUtil.Send(idOf(name), M.Write(name, record)) end

-- One message that the program answers itself must not keep the others from being bound.
function M.Bind()
  hasSession = true
  for name in pairs(listeners) do
    local ok, problem = pcall(bind, name)
    if not ok then print(name .. ': ' .. problem) end
  end
end

return M
