-- The team as it goes into battle. Heroes are dragged to their places, or led there by arrows; what one sees is kept at once.
local Ask = require 'Game.Ask'
local Me = require 'Game.Me'
local Nearest = require 'Game.Nearest'
local Tips = require 'Game.Tips'
local M = require 'UI.Team.StagePanel' ()

local places = DataListManager.Inst:GetData('HeroConfig', 1):GetInt 'HeroPosCount'
-- As one sees them on the stage.
local spots = {}
for place = 1, places do
  local row = DataListManager.Inst:GetData('HeroPos', place)
  spots[place] = Vector2(row:GetFloat 'PosX', row:GetFloat 'PosY')
end

M.feature = 'team'
function M.Find() return FormationController.Inst end
function M:IsIn(hero) return Me.team[hero] ~= nil end
function M:Open(isOpen) if isOpen then self.stage:OpenFormationScene() else self.stage:CloseFormationScene() end end

-- Whoever was sent here on the way elsewhere goes on there once the team is ready.
local open = M.OnOpen
function M:OnOpen(goOn)
  self.goOn = goOn
  open(self)
end

function M:Finish()
  self:Close()
  if self.goOn then self.goOn() end
end

function M:OnReady() self:On('UI_CANCLE_FORMATION_HERO', function(_, hero) self:Take(hero, false) end) end

function M:Arrange()
  if self.stage:IsReplacingHero() then return end
  local now, wanted = {}, {}
  for place = 1, places do
    local hero = Me.At(place)
    if hero then
      now[#now + 1] = place - 1 .. ',' .. hero
      wanted[#wanted + 1] = now[#now] .. ',' .. (Me.heroes[hero] and Me.heroes[hero].GodType or 0)
    end
  end
  if self.stage:GetFormationHeroStr() ~= table.concat(now, '|') then self.stage:InitLineupHero(table.concat(wanted, '|')) end
end

function M:Watch()
  local held, before = self.stage:GetHeldHeroId(), self.held or 0
  self.held = held
  if held == 0 and before ~= 0 then self:Keep(before) end
end

function M:Put(hero, place) self.stage:CreateHero(place - 1, hero, Me.heroes[hero].GodType or 0) end

-- Out of his slip.
function M:Drag(hero, finger)
  local place = Me.PlaceFor(hero)
  if not self.stage or not place or Me.team[hero] or self.stage:GetHeroTransformByHeroId(hero) then return end
  self:Put(hero, place)
  self.stage:BringHero(hero, finger)
end

-- Who was dragged elsewhere stands there from now on, and whoever is new comes along. On the way all make room for him, but in the
-- end he changes places only with the one who stood where he was dropped.
function M:Keep(hero)
  local place = self:PlaceOf(hero)
  if not place then return end
  local old, other = Me.team[hero], Me.At(place)
  if place == old then return self:Arrange() end
  if not old then Me.Look('hero', hero) end
  self:Send { { HeroId = hero, PosId = place }, old and other and { HeroId = other, PosId = old } or nil }
end

-- On the stage; none for whoever was taken back.
function M:PlaceOf(hero)
  for place, id in self.stage:GetFormationHeroStr():gmatch '(%d+),(%d+)' do
    if tonumber(id) == hero then return math.tointeger(tonumber(place)) + 1 end
  end
end

function M:Send(changes)
  SoundManager.Inst:PlayCue 'UI_general_pitchonbox'
  Ask('MSG_CG_UPDATE_HERO_POS', { HeroPos = changes }, 'MSG_ZGC_UPDATE_HERO_POS_RESULT', nil, function(code) self:Refuse(code) end)
end

-- Whoever stands there changes places with him.
function M:Move(hero, way)
  local place = Me.team[hero]
  local aim = place and Nearest(spots, spots[place], way)
  local other = aim and Me.At(aim)
  if aim then self:Send { { HeroId = hero, PosId = aim }, other and { HeroId = other, PosId = place } } end
end

function M:Refuse(code)
  Tips.Explain(code)
  if self.stage then self:Arrange() end
end

function M:Take(hero, isIn)
  if not isIn and not next(Me.team, next(Me.team)) then return Tips.Refuse 'Team.last' end
  local place = isIn and Me.PlaceFor(hero)
  if self.stage then
    if not isIn then self.stage:RemoveHero(hero)
    elseif place then self:Put(hero, place) end
  end
  if isIn then Me.Look('hero', hero) end
  -- A friend's older server would choose another place.
  if place then return self:Send { { HeroId = hero, PosId = place } } end
  Ask('MSG_CG_EQUIP_HERO', { HeroId = hero, Equip = isIn }, 'MSG_ZGC_EQUIP_HERO_RESULT', nil, function(code) self:Refuse(code) end)
end

return M
