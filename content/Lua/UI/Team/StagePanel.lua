-- What team and resonance share: a stage in place of the world, and below it a slip for each hero, whose button takes him in or out.
-- A class has "feature", Find() for its stage, Open(isOpen), IsIn(hero), Arrange() to show who is in, Take(hero, isIn) and Finish().
-- With Drag(hero, finger) whoever isn't in can be dragged out of his slip, with Move(hero, way) arrows move whoever's button is chosen.
local Me = require 'Game.Me'
local Panels = require 'UI.Panels'
local Rewards = require 'Game.Rewards'
local Texts = require 'Game.Texts'

-- Seconds in which a second click, which was meant for the last hero, is no wish to go.
local doubleClick = 0.4

return function()
  local class = require 'UI.PanelClass' ()

  function class:OnMade()
    local leavesAt = 0
    self.row, self.items = self.object.Transform:Find 'Members', {}
    self:OnTouch('Confirm', function()
      local hero = self:Next()
      if hero then
        self:Take(hero, true)
        leavesAt = Time.RealNow + doubleClick
      elseif Time.RealNow >= leavesAt then self:Finish() end
    end)
    for _, news in ipairs { 'Team', 'Heroes', 'New' } do self:On(news, self.Refresh) end
    if self.OnReady then self:OnReady() end
  end

  function class:OnOpen()
    Me.Look('button', self.feature)
    self.stage = nil
    -- Whoever was led when the panel closed.
    for _, item in ipairs(self.items) do item:Rest() end
    -- The stage leaves the town's edge in sight, and whoever drags a hero would walk there.
    Panels.Call('Panel_Town', 'Retire', true)
    PLAYER.SetJoyStickEnable(false)
    self:Refresh()
  end

  function class:OnClose()
    Panels.Call('Panel_Town', 'Retire', false)
    PLAYER.SetJoyStickEnable(not MapManager.Inst:IsDungeonMap())
    self:Leave()
  end

  -- A stage outlives the scene in which it was opened.
  function class:OnDestroy() self:Leave() end
  function class:Leave()
    if self.stage and not self.stage.IsDestroyed then self:Open(false) end
    self.stage = nil
  end

  -- The stage comes some seconds after the first place.
  function class:OnUpdate()
    if self.stage then return self.Watch and self:Watch() end
    self.stage = self.Find()
    if not self.stage then return end
    self:Arrange()
    self:Open(true)
  end

  function class:Heroes()
    local ids = {}
    for id in pairs(Me.heroes) do ids[#ids + 1] = id end
    table.sort(ids)
    return ids
  end

  -- Who might come along.
  function class:Next()
    for _, id in ipairs(self:Heroes()) do
      if not self:IsIn(id) then return id end
    end
  end

  function class:Refresh()
    if not self.object.ActiveInHierarchy then return end
    for i, id in ipairs(self:Heroes()) do
      local item = self.items[i] or UI.CreateLuaListItem('Item_Member', self.row)
      self.items[i] = item
      item.drag = self.Drag and function(finger) self:Drag(id, finger) end
      item.move = self.Move and function(way) self:Move(id, way) end
      item:Show(id, self:IsIn(id), self.feature, function(isIn) self:Take(id, isIn) end)
    end
    local hero = self:Next()
    self:Write('Button_Confirm/Text', Texts('Team.' .. self.feature .. (hero and 'Next' or 'Done'), { name = hero and Rewards.NameOf('hero', hero) }))
    if self.stage then self:Arrange() end
  end

  return class
end
