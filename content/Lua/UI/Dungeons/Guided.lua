-- The first fight at the ferry: what happens on the stage while somebody is led by the hand. When and in what order stands in
-- "PlotTrigger", the words in "Guide" and "Text_Battle".
local Guide = require 'Game.Guide'
local News = require 'Game.News'
local Panels = require 'UI.Panels'
local M = {}

local skill, soul = SkillType.Normal_Skill_1, SkillType.Body
local boar = 1104
-- Seconds of the slow fall.
local slowMotion = 1
-- Guides that follow a dialog: 云笺 has asked for help, or walks to the stone.
local after = { [11] = 461, [12] = 462 }
local isOver = false
-- Whoever has won, lost or left has no skills any more, but somebody may still speak.
local isStopped = false

local function own() return PLAYER.CurrentActor.Info.baseId end

-- What is charged glows on the screen, and waits for a touch: also what was called before the battle stopped, and so wasn't cast yet.
local function charge(hero, kind)
  local item = Panels.Call('Panel_Battle', 'Hero', hero)
  for id in DataListManager.Inst:GetData('HeroCard', hero):GetString 'Skills':gmatch '%d+' do
    id = math.tointeger(tonumber(id))
    if DataListManager.Inst:GetData('Skill', id):GetInt 'Type' == kind then
      if item then item:Charge(id, 0) end
      return BattleGuideManager.Inst:DoSkill(hero, id)
    end
  end
end

local beats = {
  [461] = function() charge(own(), skill) end,
  [462] = function()
    for _, actor in pairs(CharacterManager.Inst:GetMyHeroActors()) do charge(actor.Info.baseId, skill) end
  end,
  [463] = function() charge(own(), soul) end,
}

-- The boar falls slowly, and the name shines up on its stone.
local function look(actorId)
  local actor = not isOver and CharacterManager.Inst:GetActorById(actorId)
  if not actor or actor.Info.baseId ~= boar or actor.Info.hp > 0 then return end
  isOver = true
  BattleManager.Inst:StartBossSlowMotion(actor, slowMotion)
  local name = Objects.Find 'Ferry/Name'
  if name then name.Transform:Find 'Written'.Object:SetActive(true) end
end

-- Whoever hears of it first.
local function lead(id)
  if not beats[id] or isStopped then return end
  Guide.Start(id)
  if Guide.id == id then beats[id]() end
end

function M.Bind()
  News.On('START_GUIDE', lead)
  News.On('SHOW_DUNGEON_DIALOG_END', function(id)
    if after[id] then lead(after[id]) end
  end)
  News.On('UPDATE_UI_OTHER_HP', look)
  for _, ending in ipairs { 'REQ_SOLO_DUNGEON_RESULT', 'REQ_SOLO_DUNGEON_STOP' } do
    News.On(ending, function() isStopped = true end)
  end
end

function M.Begin() isOver, isStopped = false, false end

return M
