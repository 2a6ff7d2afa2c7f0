-- A stroke across the seal opens a card. Whoever can be composed comes first, and for nothing; opened with a hero, it composes him at once.
local Cards = require 'UI.Heroes.Cards'
local Me = require 'Game.Me'
local Motion = require 'Game.Motion'
local Rewards = require 'Game.Rewards'
local Texts = require 'Game.Texts'
local Tips = require 'Game.Tips'
local M = require 'UI.PanelClass' ()

-- Units: the way that a finger must go, and how near to the seal's middle. Of a stroke that draws itself: seconds, and where it goes.
local leastWay, reach = 300, 150
local strokeTime, from, length, angle = 0.3, { x = -397, y = -98 }, 860, 14
-- Seconds in which the circle round the seal is painted.
local circleTime = 0.8
local jade = CurrenciesType.diamond

function M:OnMade()
  local root = self.object.Transform
  self.stage = self.object:Get(CardActorPreviewTool)
  self.stage:UseActorRotate()
  self.seal, self.cut, self.result = root:Find 'Seal'.Object, root:Find 'Cut'.Object, root:Find 'Result'.Object
  self.scroll = root:Find 'Result/Scroll'
  self.stroke, self.circle = root:Find 'Seal/Stroke'.Object, self:Part('Seal/Circle', Image)
  -- The show goes on with the stroke that was drawn.
  self.strokes = { self.stroke.Transform, root:Find 'Cut/Stroke' }
  local listener = UIEventListener.Get(self.areas.Stroke.Object)
  listener.onDownWithData = function(_, event) self.from = self:PlaceOf(event) end
  listener.onDragWithData = function(_, event) self:Draw(self:PlaceOf(event)) end
  listener.onUpWithData = function() self:Lift() end
  self:Commit('Confirm', self.Go, function() return not Cards.IsFree() end)
  self:Commit('Compose', function() self:Compose(Cards.Composable()) end)
  for _, news in ipairs { 'Money', 'Bag', 'Cards' } do self:On(news, self.Refresh) end
  self:On('BATTLESOUL_DRAW_SUCCESS', self.Show)
  self:On('REFRESH_CARD_FINISHED', self.Tell)
end

function M:OnOpen(hero)
  self:Wait()
  hero = math.tointeger(tonumber(hero))
  if hero then self:Compose(hero) end
end

function M:OnClose()
  self:Leave()
  self:Clear()
end

function M:OnDestroy() self:Leave() end

-- Whoever goes before the hero has come hears of him all the same.
function M:Leave()
  if self.state ~= 'show' then return end
  self.state = nil
  Rewards.Keep { self.reward }
end

function M:Clear()
  self.stage:CloseSeq()
  self.stage:ResetActor()
  self.cut:SetActive(false)
  self.from, self.to = nil, nil
end

-- "seal": it waits for a stroke; "asked": for the server; "show": the hero comes; "done": he is there.
function M:Set(state)
  self.state = state
  if state == 'done' then self:Startle() end
  self.seal:SetActive(state == 'seal' or state == 'asked')
  self.areas.Stroke.Object:SetActive(state == 'seal')
  self.result:SetActive(state == 'done')
  self:PlaceButtons()
  self:Refresh()
end

-- Below what is said about the hero, not before his feet. The scroll stands elsewhere once the window is turned.
function M:PlaceButtons()
  local side, x = 0.5, 0
  if self.state == 'done' then side, x = 1, self.scroll.AnchoredPosition.X end
  if x == self.buttonsAt then return end
  self.buttonsAt = x
  for _, key in ipairs { 'Confirm', 'Compose' } do
    local rect = self.buttons[key].Transform
    rect.AnchorMin, rect.AnchorMax = Vector2(side, 0), Vector2(side, 0)
    rect.AnchoredPosition = Vector2(x, rect.AnchoredPosition.Y)
  end
end

function M:Wait()
  self:Clear()
  self.isDrawing = false
  self.stroke:SetActive(false)
  self.circle.FillAmount = 0
  -- The button that led here now pays for a card.
  self:Startle()
  self:Set 'seal'
  Motion.Stamp(self.seal)
end

function M:Refresh()
  if not self.state or not self.object.ActiveInHierarchy then return end
  Me.Look('button', 'cards')
  self:Write('Jade/Number', tostring(Me.Count(Me.kinds.money, jade)))
  local isReady = self.state == 'seal' or self.state == 'done'
  local hero, hasMore = isReady and Cards.Composable(), Cards.HasMore()
  self:Write('Seal/Hint', Texts((hasMore or Cards.Composable()) and 'Heroes.hint' or 'Error.' .. ErrorCode.NoDrawType))
  self.buttons.Confirm.Object:SetActive(isReady and not hero and hasMore)
  self:Write('Button_Confirm/Text', self.state == 'done' and Texts 'Heroes.again' or Cards.IsFree() and Texts 'Heroes.free' or Texts('Heroes.price', { price = Cards.Price() }))
  self.buttons.Compose.Object:SetActive(hero and true or false)
  if hero then self:Write('Button_Compose/Text', Texts('Heroes.compose', { name = Rewards.NameOf('hero', hero) })) end
end

-- Seen from the middle of the seal.
function M:PlaceOf(event)
  local scale, room = self.object:GetInParents(Canvas).ScaleFactor, self.object.Transform.Rect
  local seal = self.seal.Transform.AnchoredPosition
  return { x = event.Position.X / scale - room.Width / 2 - seal.X, y = event.Position.Y / scale - room.Height / 2 - seal.Y }
end

-- A brush that is pressed down on its way.
function M:Lay(at, turn, way)
  self.stroke:SetActive(way > 0)
  for _, rect in ipairs(self.strokes) do
    rect.AnchoredPosition, rect.LocalEulerAngles = Vector2(at.x, at.y), Vector3(0, 0, turn)
    rect.SizeDelta = Vector2(way, 150 * math.min(1, 0.3 + way / 600))
  end
end

-- The ink follows the finger.
function M:Draw(to)
  local start = self.from
  if not start or self.state ~= 'seal' or self.isDrawing then return end
  self.to = to
  local x, y = to.x - start.x, to.y - start.y
  self:Lay(start, math.deg(math.atan(y, x)), math.sqrt(x * x + y * y))
end

local function crosses(start, to)
  local x, y = to.x - start.x, to.y - start.y
  local square = x * x + y * y
  if square < leastWay * leastWay then return false end
  -- Where the line comes nearest to the middle.
  local at = math.max(0, math.min(1, -(start.x * x + start.y * y) / square))
  local nearX, nearY = start.x + x * at, start.y + y * at
  return nearX * nearX + nearY * nearY < reach * reach
end

-- The stroke is done. Too short, or beside the seal: it dries.
function M:Lift()
  local start, to = self.from, self.to
  self.from, self.to = nil, nil
  if self.state ~= 'seal' or self.isDrawing then return end
  if start and to and crosses(start, to) then return self:Cut() end
  self:Dry()
  Tips.Refuse 'Heroes.short'
end

function M:Go()
  if self.state == 'done' then return self:Wait() end
  if self.state ~= 'seal' or self.isDrawing then return end
  if not Cards.Allows() then return self:Dry() end
  self.isDrawing, self.drawn = true, 0
end

function M:OnUpdate()
  self:PlaceButtons()
  if self.circle.FillAmount < 1 then self.circle.FillAmount = math.min(1, self.circle.FillAmount + Time.UnscaledDelta / circleTime) end
  if not self.isDrawing then return end
  self.drawn = math.min(1, self.drawn + Time.UnscaledDelta / strokeTime)
  self:Lay(from, angle, self.drawn * length)
  if self.drawn == 1 then self:Cut() end
end

function M:Dry()
  self.from, self.to = nil, nil
  self.stroke:SetActive(false)
end

function M:Cut()
  self.isDrawing = false
  if self.state ~= 'seal' then return end
  local hero = Cards.Composable()
  if hero then
    self:Dry()
    return self:Compose(hero)
  end
  if not Cards.Allows() then return self:Dry() end
  self:Set 'asked'
  Cards.Draw(function(hero, reward)
    -- It may have been given up for late, and the next seal may wait already.
    local isWaiting = self.state == 'asked' or self.state == 'seal' and not self.isDrawing
    if not isWaiting or not self.object.ActiveInHierarchy then return Rewards.Show { reward } end
    self.hero, self.reward = hero, reward
    self.stage:FetchCardActors(tostring(hero))
    self:Set 'show'
    self.cut:SetActive(true)
  end, function(code)
    Tips.Explain(code)
    if self.object.ActiveInHierarchy then self:Wait() end
  end)
end

function M:Show()
  if self.state == 'show' then self.stage:ShowCardActors(tostring(self.hero)) end
end

function M:Tell()
  if self.state ~= 'show' then return end
  self.cut:SetActive(false)
  self:Set 'done'
  local name = Rewards.NameOf('hero', self.hero)
  self:Write('Result/Scroll/Name', name)
  local isNew = self.reward.MainType == Me.kinds.hero
  self.object.Transform:Find 'Result/Scroll/New'.Object:SetActive(isNew)
  self:ShowRing(not isNew)
  self:Write('Result/Note/Text', isNew and Texts('Heroes.come', { name = name }) or
    Texts('Heroes.brings', { name = name, ring = Rewards.NameOf('ring', self.reward.TypeId), years = self.reward.Param[1] }))
  SoundManager.Inst:PlayCue 'UI_win'
  Motion.Stamp(self.object.Transform:Find 'Result/Scroll'.Object)
end

function M:ShowRing(isShown)
  local picture = self:Part('Result/Ring', Image)
  picture.Object:SetActive(isShown)
  self:Write('Result/Years', isShown and Texts('Heroes.years', { years = self.reward.Param[1] }) or '')
  if not isShown then return end
  Rewards.Paint(picture, Rewards.Describe(self.reward))
  Motion.Stamp(picture.Object)
end

function M:Compose(hero)
  if not hero then return end
  Cards.Compose(hero, function(answer)
    if not self.object.ActiveInHierarchy then return Rewards.Show(answer.Rewards) end
    self:Clear()
    self.hero, self.reward = hero, answer.Rewards[1]
    self:Set 'show'
    self.stage:ShowComposeCard(hero)
    self:Tell()
  end)
end

return M
