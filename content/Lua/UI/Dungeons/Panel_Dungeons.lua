-- The board of places: one is chosen, shows who waits there and what a victory brings, and is entered.
local Rewards = require 'Game.Rewards'
local Tasks = require 'Game.Tasks'
local Texts = require 'Game.Texts'
local Tips = require 'Game.Tips'
local Cards = require 'UI.Heroes.Cards'
local Rings = require 'UI.Heroes.Rings'
local Places = require 'UI.Dungeons.Places'
local M = require 'UI.PanelClass' ()

function M:OnMade()
  self.row = self.object.Transform:Find 'Window/Places'
  self:Commit('Confirm', self.Enter, true)
  self:On('Tasks', self.Show)
end

function M:OnOpen()
  self.chosen = nil
  self:Write('Window/Title', Texts(Tasks.now and 'Dungeons.title' or 'Dungeons.after'))
  self:Show()
end

-- First the one to which the story leads, else the last that is open.
function M:Show()
  UGUITools.ClearAllChildren(self.row)
  self.items = {}
  local last
  for _, place in ipairs(Places.All()) do
    local item = UI.CreateLuaListItem('Item_Dungeon', self.row)
    item:Show(place, function()
      self:Choose(place)
      InterfaceKeys.LetGo()
    end)
    self.items[place.zone] = item
    if Places.IsOpen(place) then last = place end
  end
  self:Choose(self.chosen or last)
end

-- Tables name hero 0 for pages of the one who is wanted. Nobody is paid with a ring that all have outgrown.
local function rewardsOf(zone)
  local hero = Cards.Wanted()
  local rewards = DataListManager.Inst:GetData('DungeonReward', zone):GetString('Rewards'):gsub('9:0:(%d+)|?', hero and ('9:%d:%%1|'):format(hero) or '')
  return (rewards:gsub('3:%d+:(%d+)|?', function(year) return not Rings.IsOfUse(tonumber(year)) and '' or nil end))
end

function M:Choose(place)
  self.chosen = place
  for zone, item in pairs(self.items) do item:Choose(zone == place.zone) end
  local foes = {}
  for _, foe in ipairs(Places.Foes(place.zone)) do foes[#foes + 1] = foe.number > 1 and Texts('Dungeons.several', foe) or foe.name end
  local after = 'Dungeons.after' .. place.zone
  self:Write('Window/About', Texts(Places.IsWon(place) and Texts.Has(after) and after or 'Dungeons.about' .. place.zone))
  self:Write('Window/Foes', table.concat(foes, '\n'))
  Rewards.Fill(self.object.Transform:Find 'Window/Things', rewardsOf(place.zone))
end

function M:Enter()
  local place = self.chosen
  if not Places.IsOpen(place) then return Tips.Refuse('Common.notYet', { task = Tasks.Title(place.task - 1) }) end
  require 'UI.Town.People'.Depart(place.zone)
end

-- For the guidance: places go by their numbers.
function M:Element(key)
  local item = self.items[tonumber(key)]
  return item and item.object.Transform
end

return M
