local Me = require 'Game.Me'
local Motion = require 'Game.Motion'
local Person = require 'UI.Self.Person'
local Texts = require 'Game.Texts'
local WriteName = require 'UI.WriteName'
local M = require 'UI.PanelClass' ()

function M:OnMade()
  self.cells = self.object.Transform:Find 'Window/Pictures/Cells'
  self:OnTouch('Confirm', Person.AddPicture)
  self:OnTouch('Face', Person.ChangeFace)
  self:OnTouch('Birthday', Person.SetBirthday)
  self:On('Person', self.Show)
end

function M:OnOpen()
  self:Show()
  Person.Refresh()
end

function M:Show()
  if not Me.info or not self.object.ActiveInHierarchy then return end
  WriteName(self, 'Window/Name', Me.info.Name)
  self:Write('Window/Level', Texts('Self.level', { level = Me.info.Level }))
  Person.ShowFace(self:Part('Window/Face', CircleImage))
  local year, month, day = Person.Birthday()
  self:Write('Window/Birthday', year and Texts('Self.day', { year = year, month = month, day = day }) or Texts 'Self.unknown')
  self:ShowPictures()
end

-- Those that are there already stay, so nothing flickers.
function M:ShowPictures()
  self:Write('Window/Album', Texts('Self.album', { number = #Person.pictures, most = Person.mostPictures }))
  self.object.Transform:Find 'Window/Pictures/None'.Object:SetActive(#Person.pictures == 0)
  local names = table.concat(Person.pictures, ' ')
  if names == self.names then return end
  local isNew = self.names ~= nil
  self.names = names
  UGUITools.ClearAllChildren(self.cells)
  for i, name in ipairs(Person.pictures) do
    local item = UI.CreateLuaListItem('Item_Picture', self.cells)
    item:Show(name)
    if isNew and i == #Person.pictures then Motion.Stamp(item.object) end
  end
end

return M
