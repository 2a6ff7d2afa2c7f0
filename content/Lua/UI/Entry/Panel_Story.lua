-- The pages of the comic strip: three before the first name, and one after the last deed. Each tells when its time is over; a touch or
-- Enter shows all of it and then turns it, "Skip" or Escape leaves them all. Opened with what follows on the three, or with 'end'.
local M = require 'UI.PanelClass' ()
local close = M.Close

local pages, ending = 3, 4
-- Seconds from a picture's entrance until its words are there, and in which the end, which comes only once, stays however one presses.
local reading, sight = 1.2, 1.5

function M:OnMade()
  self:OnTouch('Confirm', self.Hurry, '')
  self:On('NEXT_CARICATURE_PLOT', self.Turn)
end

function M:Words(name) return self.page.Transform:Find('FrameNode/' .. name).Object:Get(CanvasGroup) end

function M:IsFirstSeen() return self.last == ending and not self:IsHeard() end

function M:Close()
  if not self:IsFirstSeen() then close(self) end
end

function M:Hurry()
  -- The last one has been turned already.
  if not self.page or self:IsFirstSeen() then return end
  local second, seen = self.page:Get(CaricaturePlotAniController).clips[1], Time.Now - self.since
  if self.isWhole or seen >= second.moveDelay + reading then return self:Turn(self.at) end
  self.isWhole = true
  if seen < second.moveDelay then
    Tween.KillAll(second.Transform:Find 'content')
    second.moveDelay = 0
    second:OnPlayerAni()
  end
  InterfaceTweens.FadeTo(self:Words 'Second', 1, 0.4)
end

function M:OnOpen(told)
  local isEnd = told == 'end'
  self.next, self.last = not isEnd and told or nil, isEnd and ending or pages
  if isEnd then
    SoundManager.Inst:PlayCue 'UI_win'
    self:Startle(sight)
  end
  self:Turn(isEnd and pages or 0)
end

-- Each page serves once.
function M:Turn(last)
  if self.page then Objects.Destroy(self.page) end
  self.page, self.at = nil, last + 1
  if last == self.last then return self:Close() end
  self.page = OBJ.CreateUIObject('UI/Entry/Page_' .. last + 1, self.object.Transform:Find 'Pages', false)
  self.page.Name = 'Page_' .. last + 1
  self.since, self.isWhole = Time.Now, false
  for name, clip in pairs { First = 0, Second = 1 } do
    local words = self:Words(name)
    words.Alpha = 0
    InterfaceTweens.FadeTo(words, 1, 0.8):After(self.page:Get(CaricaturePlotAniController).clips[clip].moveDelay + 0.4)
  end
end

return M
