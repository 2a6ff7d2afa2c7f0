-- The leaders of both camps. Opened with one of them, or for all.
local Leaders = require 'UI.Team.Leaders'
local Me = require 'Game.Me'
local Texts = require 'Game.Texts'
local M = require 'UI.PanelClass' ()

function M:OnMade()
  self.items = {}
  self:OnTouch('Confirm', function()
    if not self:Next() or self.chosen and Leaders.Bow(self.chosen) then self:Close() end
  end)
end

function M:OnOpen(leader)
  Me.Look('button', 'leaders')
  for _, item in ipairs(self.items) do Objects.Destroy(item.object) end
  self.items = {}
  for row, camp in pairs { Own = Leaders.own, Other = 3 - Leaders.own } do
    for _, one in ipairs(Leaders.camps[camp]) do
      local item = UI.CreateLuaListItem('Item_Leader', self.object.Transform:Find('Window/' .. row))
      item:Show(one, camp == Leaders.own and Leaders.bowed[one.PcUid], function()
        self:Choose(one)
        InterfaceKeys.LetGo()
      end)
      self.items[#self.items + 1] = item
    end
  end
  -- Nobody bows to the other camp, whose statues can be touched as well.
  self:Choose(leader and leader.Camp == Leaders.own and leader or self:Next())
  self:Write('Window/Button_Confirm/Text', Texts(self:Next() and 'Team.bow' or 'Team.tomorrow'))
end

-- The first of the own camp to whom one hasn't bowed today.
function M:Next()
  for _, one in ipairs(Leaders.camps[Leaders.own]) do
    if not Leaders.bowed[one.PcUid] and not Leaders.IsOwn(one) then return one end
  end
end

function M:Choose(leader)
  self.chosen = leader
  for _, item in ipairs(self.items) do item:Choose(leader ~= nil and item.leader.PcUid == leader.PcUid) end
end

return M
