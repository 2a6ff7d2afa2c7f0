-- A kept battle. Of those from another device only the place in the list is known.
local Kept = require 'UI.Battle.Kept'
local Screens = require 'UI.Battle.Screens'
local Texts = require 'Game.Texts'
local M = {}
M.__index = M

function M.New(class) return setmetatable({}, class) end

function M:OnAwake(object)
  local function part(path, kind) return object.Transform:Find(path).Object:Get(kind) end
  self.name, self.time, self.seal, self.sign = part('Text', Label), part('Value', Label), part('Seal', Image), part('Seal/Sign', Label)
  object:Get(UIScrollIndex).onFocusOn = function(index) self:Show(index + 1) end
  local listener = UIEventListener.Get(object)
  listener.onClick = function() Kept.Watch(self.place) end
  -- Else the row would keep the drags for itself.
  listener:SetScrollRectDrag(object:GetInParents(ScrollRectDrag).Object)
end

function M:Show(place)
  if not Kept.names[place] then return end
  self.place = place
  local zone, result, time = VideoManager.Inst:About(Kept.names[place]):match '(%d+)|(%d+)|(.+)'
  local isWon, where = result == '3', zone and Screens.NameOf(math.tointeger(zone)) or ''
  self.name.Text = where ~= '' and where or Texts('Battle.kept', { number = place })
  self.time.Text = time or ''
  self.seal.Object:SetActive(zone ~= nil)
  self.sign.Text = isWon and '胜' or '败'
  self.seal.Sprite = ResManager.Inst:ResLoad(isWon and 'UI/Skin#Seal' or 'UI/Skin#SealInk', Sprite)
end

return M
