-- Two line-ups face to face: the own one, and that of somebody whose place one may fight for.
local Ask = require 'Game.Ask'
local Ladder = require 'UI.Team.Ladder'
local Me = require 'Game.Me'
local Messages = require 'Net.Messages'
local Motion = require 'Game.Motion'
local Rewards = require 'Game.Rewards'
local Screens = require 'UI.Battle.Screens'
local Texts = require 'Game.Texts'
local Tips = require 'Game.Tips'
local WriteName = require 'UI.WriteName'
local M = require 'UI.PanelClass' ()

-- Heroes on each picture.
local shown = 3

function M:OnMade()
  self.stage = self.object:Get(ArenaActorPreviewTool)
  self.row, self.items = self.object.Transform:Find 'Challengers', {}
  self:Commit('Confirm', self.Fight, true)
  self:OnTouch('Defend', self.Defend)
  self:On('MSG_ZGC_ARENA_CHALLENGER_HERO_INFO', self.Tell)
  self:On('Heroes', self.ShowOwn)
  -- The ladder has heard of it first.
  self:On('MSG_ZGC_CHALLENGER_RANK_CHANGE', function() if self.object.ActiveInHierarchy then self:OnOpen() end end)
end

-- On the way home it opens below the last of the loading.
function M:OnOpen(isHome)
  if isHome then self:Startle(1.5) end
  local change = Me.Look('button', 'arena')
  self.change = type(change) == 'table' and change or nil
  self.chosen, self.line = nil, nil
  self:Show()
  Ask('MSG_CG_GET_ARENA_CHALLENGERS', {}, 'MSG_ZGC_GET_ARENA_CHALLENGERS', function(answer)
    Ladder.rank, Ladder.offered = answer.Rank, {}
    for _, foe in ipairs(answer.List) do
      -- An entry that says nothing of the person costs no other.
      if foe.BaseInfo then
        foe.BaseInfo.Name = Words.NameOf(foe.BaseInfo.Uid, foe.BaseInfo.Name)
        table.insert(Ladder.offered, foe)
      end
    end
    if self.object.ActiveInHierarchy then self:Show() end
  end)
end

-- Those who fight, by place. As whom one walks about stands in the middle, so that nobody looks for himself in vain.
local function team()
  local heroes = {}
  for id in pairs(Me.team) do heroes[#heroes + 1] = id end
  local own = Me.info and Me.info.HeroId
  local function placeOf(hero) return hero == own and 0 or Me.team[hero] end
  table.sort(heroes, function(a, b) return placeOf(a) < placeOf(b) end)
  return heroes
end

-- In the order in which they stand: the first of three is in the middle.
local function namesOf(heroes)
  local names = {}
  for i, id in ipairs(heroes) do names[i] = Rewards.NameOf('hero', id) end
  if #names >= shown then names[1], names[2] = names[2], names[1] end
  return table.concat(names, ' · ')
end

-- Only theirs is a place to win. Whoever isn't on the ladder yet stands below all.
local function isAbove(foe) return (Ladder.rank or 0) == 0 or foe.Rank < Ladder.rank end

function M:Show()
  self:ShowOwn()
  self:ShowRank()
  for i, one in ipairs(Ladder.offered) do
    self.items[i] = self.items[i] or UI.CreateLuaListItem('Item_Challenger', self.row)
    self.items[i]:Show(one, function()
      self.change = nil
      self:Choose(one)
      InterfaceKeys.LetGo()
    end)
  end
  -- Of those above, the nearest is the easiest.
  local proposed = Ladder.offered[#Ladder.offered]
  for _, one in ipairs(Ladder.offered) do
    if isAbove(one) and (not isAbove(proposed) or one.Rank > proposed.Rank) then proposed = one end
  end
  self:Choose(proposed)
end

function M:ShowRank()
  self:Write('Rank', Ladder.rank and Texts('Team.rank', { rank = Ladder.rank }) or '')
  if self.change then Motion.Stamp(self.object.Transform:Find 'Rank'.Object) end
end

function M:IsDefending()
  local hasAny = false
  for id, hero in pairs(Me.heroes) do
    if (hero.DefensivePositionNum or 0) ~= (Me.team[id] or 0) then return false end
    hasAny = hasAny or Me.team[id] ~= nil
  end
  return hasAny
end

function M:ShowOwn()
  if not self.object.ActiveInHierarchy then return end
  local power = 0
  for id in pairs(Me.team) do power = power + (Me.heroes[id] and Me.heroes[id].Power or 0) end
  WriteName(self, 'Own', Texts('Team.side', { name = Me.info and Me.info.Name or '', power = power }))
  self:Write('Button_Defend/Text', Texts(self:IsDefending() and 'Team.defending' or 'Team.defend'))
end

-- What has changed comes first, until the player looks at somebody.
function M:News(foe)
  local change = self.change
  if change and change.NewRank == 1 then return Texts 'Team.top' end
  if change then return Texts(change.NewRank < change.OldRank and 'Team.climbed' or 'Team.passed', { old = change.OldRank }) end
  if Ladder.rank == 1 then return Texts 'Team.first' end
  return foe and not isAbove(foe) and Texts 'Team.below' or ''
end

function M:Choose(foe)
  self.chosen = foe
  for _, item in ipairs(self.items) do item:Choose(item.foe == foe) end
  self:ShowFoe()
  self:Write('News', self:News(foe))
  self:Write('FoeTeam', '')
  self:Write('OwnTeam', namesOf(team()))
  if foe then Messages.Send('MSG_CG_SHOW_ARENA_CHALLENGER', { Index = foe.Index }) end
end

function M:ShowFoe()
  local foe = self.chosen
  -- A friend's place is held by others, who are about as strong as his team.
  WriteName(self, 'Foe', foe and Texts(foe.IsRobot and 'Team.side' or 'Team.standIn', { name = foe.BaseInfo.Name, power = foe.DefensivePower }) or '')
  self:Face(foe and foe.Defensive or {})
end

-- The first three of each side. Two of one's own stand side by side, which is another layout.
function M:Face(theirs)
  local entries, own = {}, team()
  local function add(side, places)
    for place = 1, places do entries[#entries + 1] = #entries + 1 .. ',' .. (side[place] or 0) .. ',0' end
  end
  add(own, #own == 2 and 2 or shown)
  add(theirs, shown)
  local line = table.concat(entries, '|')
  if line == self.line then return end
  self.line = line
  self.stage:SetShowState(#own == 2 and 'Rank' or 'Team')
  self.stage:ShowArenaActors(line)
end

function M:Tell(answer)
  if answer.Result ~= ErrorCode.Success or not self.chosen or answer.Info.Index ~= self.chosen.Index then return end
  local heroes = {}
  for i, hero in ipairs(answer.HeroList) do heroes[i] = hero.Id end
  self:Write('FoeTeam', namesOf(heroes))
  -- A friend may have left another team since he was offered.
  self.chosen.Defensive, self.chosen.DefensivePower = heroes, answer.Info.DefensivePower
  self:ShowFoe()
end

function M:Fight()
  if not self.chosen then return Tips.Refuse 'Common.late' end
  if Screens.AwaitBattle() then Messages.Send('MSG_CG_ENTER_ARENA_MAP', { Index = self.chosen.Index }) end
end

-- By the present team's power the server chooses whom others meet who come for the own place.
function M:Defend()
  if self:IsDefending() then return Tips.Refuse 'Team.defending' end
  local heroes, places = {}, {}
  for id, place in pairs(Me.team) do heroes[#heroes + 1], places[#places + 1] = id, place end
  Ask('MSG_CG_SAVE_DEFEMSIVE', { HeroIds = heroes, HeroPoses = places }, 'MSG_ZGC_SAVE_DEFEMSIVE', function()
    for id, hero in pairs(Me.heroes) do hero.DefensivePositionNum = Me.team[id] or 0 end
    self:ShowOwn()
    Tips.Float 'Team.defended'
  end)
end

return M
