-- What the list of kept battles and its rows share.
local Screens = require 'UI.Battle.Screens'
local M = { names = {} }

function M.Watch(place)
  LuaEventManager.Dispatch(Event.CLOSE_UI, 'Panel_Replays')
  Screens.Watch(M.names[place])
end

return M
