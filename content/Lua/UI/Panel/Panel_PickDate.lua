-- Opened with a function that gets the date as "2031-05-09".
local M = require 'UI.PanelClass' ()

local lengths = { 31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31 }

local function IsDate(year, month, day)
  if not (year and month and day and year > 0 and lengths[month] and day > 0) then return false end
  local isLeap = year % 4 == 0 and (year % 100 ~= 0 or year % 400 == 0)
  return day <= lengths[month] + (month == 2 and isLeap and 1 or 0)
end

function M:OnMade()
  local window = self.object.Transform:Find('Window')
  self.fields = {}
  for i, name in ipairs { 'Year', 'Month', 'Day' } do self.fields[i] = window:Find(name).Object:Get(InputField) end
  self.fault = window:Find('Fault').Object
  self:Deed('Confirm', self.Confirm)
end

function M:OnOpen(done)
  self.done = done
  self.fault:SetActive(false)
  self.fields[1]:Focus()
end

function M:Confirm()
  local function Number(i) return math.tointeger(tonumber(self.fields[i].Text) or 0) end
  local year, month, day = Number(1), Number(2), Number(3)
  if not IsDate(year, month, day) then return self.fault:SetActive(true) end
  self:Close()
  self.done(string.format('%04d-%02d-%02d', year, month, day))
end

return M
