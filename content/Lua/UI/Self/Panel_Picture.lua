-- Opened with the name of a picture in the player's own album.
local Person = require 'UI.Self.Person'
local Tips = require 'Game.Tips'
local M = require 'UI.PanelClass' ()

function M:OnMade()
  self:OnTouch('Confirm', self.Close)
  self:OnTouch('TakeDown', function()
    Tips.Ask { text = 'Self.removeAsk', yes = 'Self.remove', no = 'Common.cancel', done = function()
      Person.RemovePicture(self.name)
      self:Close()
    end }
  end)
end

function M:OnOpen(name)
  self.name = name
  if name and name ~= '' then Person.ShowPicture(self:Part('Window/Mount/Picture', RawImage), name) end
end

return M
