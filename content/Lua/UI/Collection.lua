-- What the player may meet and learn, in the order of the list.
local Texts = require 'Game.Texts'
local entries = {}

local function Add(tableName, kind)
  local list = DataListManager.Inst:GetDataList(tableName)
  for i = 0, list.Count - 1 do entries[#entries + 1] = { name = list:GetByIndex(i).Name, kind = kind } end
end

Add('Monster', Texts 'Common.beast')
Add('Skill', Texts 'Common.skill')

return entries
