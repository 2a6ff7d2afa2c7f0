local Screens = require 'UI.Battle.Screens'
return { Main = Screens.Bind, BeginBattle = Screens.Begin, EndBattle = Screens.End, EndWorld = Screens.Forget }
