-- What the player may meet and learn, in the order of the list. Each entry has a function that names it, and the key of its kind.
local Texts = require 'Game.Texts'
local entries = {}

local function Add(tableName, kind, nameOf)
  local list = DataListManager.Inst:GetDataList(tableName)
  for i = 0, list.Count - 1 do
    local id = list:GetByIndex(i).ID
    entries[#entries + 1] = { Name = function() return nameOf(id) end, kind = kind }
  end
end

Add('Monster', 'Common.beast', function(id) return DataListManager.Inst:GetData('Monster_Text', id):GetString 'MonsterName' end)
Add('Skill', 'Common.skill', function(id) return Texts('Heroes.name ' .. id) end)

return entries
