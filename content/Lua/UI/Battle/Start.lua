local Kept = require 'UI.Battle.Kept'
local Screens = require 'UI.Battle.Screens'

local function bind()
  Screens.Bind()
  Kept.Bind()
end

return { Main = bind, BeginBattle = Screens.Begin, EndBattle = Screens.End, EndWorld = Screens.Forget }
