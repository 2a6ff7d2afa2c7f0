-- Somebody whose place one may fight for.
local Me = require 'Game.Me'
local Motion = require 'Game.Motion'
local Rewards = require 'Game.Rewards'
local Texts = require 'Game.Texts'
local M = {}
M.__index = M

function M.New(class) return setmetatable({}, class) end

function M:OnAwake(object)
  self.object = object
  UIEventListener.GetButton(object).onClick = function()
    SoundManager.Inst:PlayCue 'UI_general_pitchonbox'
    Motion.Press(object)
    self.choose()
  end
end

function M:Show(foe, choose)
  self.foe, self.choose = foe, choose
  local root = self.object.Transform
  Rewards.SetPicture(root:Find 'Picture'.Object:Get(Image), Rewards.Describe { kind = Me.kinds.hero, id = foe.BaseInfo.HeroId, number = 1 }.picture)
  root:Find 'Name'.Object:Get(Label).Text = foe.BaseInfo.Name
  root:Find 'Rank'.Object:Get(Label).Text = Texts('Team.rank', { rank = foe.Rank })
end

function M:Choose(isChosen) self.object.Transform:Find 'Chosen'.Object:SetActive(isChosen) end

return M
