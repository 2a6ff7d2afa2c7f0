-- The places of the story: each has a task that sends one there, and a name that a victory writes back.
local Me = require 'Game.Me'
local Tasks = require 'Game.Tasks'
local M = {}

-- { zone =, task = } in the order of the story.
function M.All()
  local places = {}
  for id, task in pairs(DataListManager.Inst:GetDataList('Task').AllData) do
    if task:GetInt 'Type' == TaskType.CompleteOneDungeon then places[#places + 1] = { zone = task:GetInt 'Param', task = id } end
  end
  table.sort(places, function(a, b) return a.task < b.task end)
  return places
end

function M.IsOpen(place) return not Tasks.now or place.task <= Tasks.now.Id end
function M.IsWon(place) return Tasks.IsMet(place.task) end

-- Who waits there, wave by wave: { name =, number = }.
function M.Foes(zone)
  local foes, known, waves = {}, {}, {}
  for id, row in pairs(DataListManager.Inst:GetDataList('ZoneMonster').AllData) do
    if row:GetInt 'MapId' == zone then waves[#waves + 1] = id end
  end
  table.sort(waves)
  for _, id in ipairs(waves) do
    local row = DataListManager.Inst:GetData('ZoneMonster', id)
    local name = DataListManager.Inst:GetData('Monster_Text', row:GetInt 'MonsterId'):GetString 'MonsterName'
    if not known[name] then
      known[name] = { name = name, number = 0 }
      foes[#foes + 1] = known[name]
    end
    known[name].number = known[name].number + row:GetInt 'GenCount'
  end
  return foes
end

-- A place that has just opened, and a name that has just come back.
function M.Mark()
  for _, place in ipairs(M.All()) do
    if Tasks.now and place.task == Tasks.now.Id then Me.MakeNew(M.IsWon(place) and 'name' or 'place', place.zone) end
  end
end

return M
