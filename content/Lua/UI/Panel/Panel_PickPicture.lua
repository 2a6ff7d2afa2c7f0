-- Opened with { size =, isFace =, file =, done = }: done gets the path of the cut picture.
local Tips = require 'Game.Tips'
local M = require 'UI.PanelClass' ()

-- Seconds until no picture means that there is none.
local patience = 0.5

function M:OnMade()
  local window = self.object.Transform:Find 'Window'
  self.cutter = self:Part('Window/Frame', PictureCutter)
  self.thumbs, self.none, self.hint, self.cut = window:Find 'Shelf/Thumbs', window:Find 'Shelf/None'.Object, window:Find 'Frame/Hint'.Object, window:Find 'Cut'.Object
  self:OnTouch('Confirm', self.Confirm)
end

function M:OnOpen(wish)
  self.wish, self.passed = wish or {}, 0
  self.cutter:Begin(self.wish.isFace or false)
end

function M:OnUpdate()
  self.passed = self.passed + Time.UnscaledDelta
  self.none:SetActive(self.passed > patience and self.thumbs.ChildCount == 0)
  self.hint:SetActive(not self.cutter.HasPicture and not self.cutter.Fault.ActiveSelf)
  self.cut:SetActive(self.cutter.HasPicture)
end

function M:Confirm()
  if not self.cutter.HasPicture then return Tips.Refuse 'Self.pickFirst' end
  self.cutter:Cut(self.wish.file, self.wish.size, self.wish.done)
  self:Close()
end

return M
