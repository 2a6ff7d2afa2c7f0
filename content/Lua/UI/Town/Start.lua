local Me = require 'Game.Me'
local Mood = require 'Game.Mood'
local News = require 'Game.News'
local Tasks = require 'Game.Tasks'
local Ladder = require 'UI.Team.Ladder'
local People = require 'UI.Town.People'
local Way = require 'UI.Town.Way'

-- Seconds that somebody may stay in the newcomers' town.
local longest = 1000000
local isMailed = false

local function open(name, param) LuaEventManager.Dispatch(Event.OPEN_UI, { name, param }) end

return {
  Main = function()
    News.On('CLICK_NPC', function(id)
      if not MapManager.Inst:IsDungeonMap() and DataListManager.Inst:GetData('ZoneNPC', id) then People.Meet(id) end
    end)
    News.On('CLICK_GOODS', function(id)
      if id == Tasks.NextGood() then People.Gather(id) end
    end)
    -- Whoever touches the stick walks by himself.
    News.On('TASK_CLEAR_FINDING_DATA', Way.Break)
    News.On('MSG_ZGC_NEARBY_EMOJI', Mood.See)
    -- It comes once on a new day, and waits until the town is there, and for whoever is on the way to somebody.
    -- Its writer is met in the first battle.
    News.On('MSG_ZGC_EMAIL_REMIND', function() isMailed = Tasks.IsMet(1) end)
    News.On('PANEL_LOADING_CLOSE', function()
      Way.Arrive()
      -- Home from the first victory, and from the last: the town grows light.
      if (Tasks.IsEnding() or Tasks.IsReady() and Tasks.now.Id == 1) and MapManager.Inst:IsTown() and not MapManager.Inst:IsSoulArenaMap() then SceneLightController.Inst:SceneToLight() end
      if not isMailed or Way.IsOpen() or MapManager.Inst:IsDungeonMap() then return Ladder.TellLoss() end
      isMailed = false
      open 'Panel_Letter'
    end)
  end,

  BeginZone = function()
    PLAYER.SetJoyStickEnable(true)
    -- Whoever wants fluent pictures has them from the first town on.
    if SettingConfig.HighFps == 1 then QualityManager.SwitchToHighFps() end
    open 'Panel_Ping'
    open 'Panel_Town'
    -- Flakes of ink fall until the first victory; they hang in a node that outlives the place.
    if MapManager.Inst:IsSoulArenaMap() then
      SceneEffectManager.Inst:PlayEff(longest)
      -- The town's edge shows how.
      Me.Call('walk', { 'newcomer' })
    end
  end,

  EndWorld = function()
    isMailed = false
    Way.GiveUp()
  end,

  -- No battle and no title leads anybody by the stick.
  EndZone = function()
    PLAYER.SetJoyStickEnable(false)
    Way.Break()
    SceneEffectManager.Inst:PlayEff(0)
  end,
}
