-- Who did what in a battle, one column a hero. The simulation counts it, and a kept battle brings it along.
local Messages = require 'Net.Messages'
local Texts = require 'Game.Texts'
local M = {}

-- "Cure" is all life that a hero adds, to himself as well: what saves him in danger, what he mends by a friend's breath, and what a
-- raised greatest life brings at once. So it isn't called healing.
local kinds = { Dealt = 'Hurt', Taken = 'Damage', Healed = 'Cure' }

-- The answer is MSG_ZGC_DUNGEON_BATTLE_DATA.
function M.Ask(isReplay)
  if isReplay then LuaEventManager.Dispatch(Event.SHOW_VIDEO_BATTLE_DATA) else Messages.Send('MSG_CG_DUNGEON_BATTLE_DATA', {}) end
end

-- Whoever dealt most comes first. Returns whether there is anything to tell.
function M.Fill(parent, data)
  UGUITools.ClearAllChildren(parent)
  local heroes, most = {}, { Dealt = 1, Taken = 1, Healed = 1 }
  for _, record in ipairs(data.DataList) do
    if not record.IsTeamMember then
      local deeds = { hero = record.Id }
      for kind, field in pairs(kinds) do
        deeds[kind] = math.tointeger(record[field])
        most[kind] = math.max(most[kind], deeds[kind])
      end
      heroes[#heroes + 1] = deeds
    end
  end
  if #heroes == 0 then return false end
  table.sort(heroes, function(a, b) return a.Dealt > b.Dealt or a.Dealt == b.Dealt and a.hero < b.hero end)
  table.insert(heroes, 1, { Dealt = Texts 'Battle.dealt', Taken = Texts 'Battle.taken', Healed = Texts 'Battle.healed' })
  for _, deeds in ipairs(heroes) do UI.CreateLuaListItem('Item_Deeds', parent):Show(deeds, most) end
  return true
end

return M
