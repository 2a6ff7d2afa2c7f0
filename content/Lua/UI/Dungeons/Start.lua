local News = require 'Game.News'
local Places = require 'UI.Dungeons.Places'
local Guided = require 'UI.Dungeons.Guided'

return {
  Main = function()
    News.On('TaskDone', Places.Mark)
    News.On('TaskReady', Places.Mark)
    Guided.Bind()
  end,
  BeginBattle = Guided.Begin,
}
