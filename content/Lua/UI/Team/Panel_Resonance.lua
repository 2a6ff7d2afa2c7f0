-- Heroes who resonate stand side by side. Each is a level ahead as long as he stays.
local Ask = require 'Game.Ask'
local Me = require 'Game.Me'
local M = require 'UI.Team.StagePanel' ()

local stands = DataListManager.Inst:GetData('HeroConfig', 1):GetInt 'ResonanceCount'
local middle = Vector3(0, 0, 0)

M.feature = 'resonance'
function M.Find() return ResonanceController.Inst end
function M:IsIn(hero) return (Me.heroes[hero].ResonanceIndex or 0) > 0 end
function M:Open(isOpen) if isOpen then self.stage:OpenResonanceScene() else self.stage:CloseResonanceScene() end end

function M:Arrange()
  if not self.shown then self.stage:InitLineupHero '' end
  self.shown = self.shown or {}
  local wanted = {}
  for id, hero in pairs(Me.heroes) do wanted[hero.ResonanceIndex or 0] = id end
  for stand = 1, stands do
    local hero = wanted[stand]
    if self.shown[stand] ~= hero then
      if self.shown[stand] then self.stage:RemoveHero(self.shown[stand]) end
      if hero then self.stage:CreateHero(stand - 1, hero, Me.heroes[hero].GodType or 0) end
      self.shown[stand] = hero
    end
  end
end

-- Light on every stand.
function M:Finish()
  if not self.stage then return end
  SoundManager.Inst:PlayCue 'UI_win'
  self.stage:AddUIEffect('Resonance', middle)
end

function M:Take(hero, isIn)
  local name = isIn and 'ADD' or 'SUB'
  Ask('MSG_CG_' .. name .. '_RESONANCE', { HeroId = hero }, 'MSG_ZGC_' .. name .. '_RESONANCE', function()
    if isIn and self.object.ActiveInHierarchy then self:Finish() end
  end)
end

return M
