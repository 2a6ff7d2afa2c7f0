-- One way to hear of everything: messages of the server ('MSG_ZGC_CHAT'), events of the program ('ON_ENTER_ZONE'), and
-- what scripts tell each other ('Bag'; the list stands in docs/scripts.md).
local Messages = require 'Net.Messages'
local M, listeners = {}, {}

local function connect(name)
  listeners[name] = {}
  local function tell(value) M.Tell(name, value) end
  if name:match '^MSG_' then Messages.On(name, tell)
  elseif Event[name] then LuaEventManager.AddListener(Event[name], tell) end
end

-- Calls f(value), or f(owner, value).
function M.On(name, f, owner)
  if not listeners[name] then connect(name) end
  table.insert(listeners[name], { f = f, owner = owner })
end

-- Without a name: all that the owner listens to.
function M.Off(owner, name)
  for at, list in pairs(listeners) do
    for i = #list, 1, -1 do
      if list[i].owner == owner and (not name or at == name) then table.remove(list, i).isOff = true end
    end
  end
end

-- One that fails keeps nobody else from hearing it.
function M.Tell(name, value)
  local problem
  for _, listener in ipairs { table.unpack(listeners[name] or {}) } do
    if not listener.isOff then
      local ok, message
      if listener.owner == nil then ok, message = pcall(listener.f, value) else ok, message = pcall(listener.f, listener.owner, value) end
      if not ok then problem = (problem and problem .. '\n' or '') .. name .. ': ' .. tostring(message) end
    end
  end
  if problem then error(problem, 0) end
end

return M
