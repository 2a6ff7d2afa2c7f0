return {
  Main = function()
    require 'UI.Team.Ladder'.Bind()
    require 'UI.Team.Leaders'.Bind()
  end,
}
