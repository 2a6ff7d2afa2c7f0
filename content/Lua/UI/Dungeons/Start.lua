local News = require 'Game.News'
local Tasks = require 'Game.Tasks'
local Places = require 'UI.Dungeons.Places'
local Guided = require 'UI.Dungeons.Guided'

return {
  Main = function()
    News.On('TaskDone', Places.Mark)
    News.On('MSG_ZGC_TASK_CHANGE', function() if Tasks.IsReady() then Places.Mark() end end)
    Guided.Bind()
  end,
  EndBattle = Guided.End,
}
