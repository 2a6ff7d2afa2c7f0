-- Asks for a day of somebody's life. Opened with a function that gets it as "2031-05-09".
local Texts = require 'Game.Texts'
local M = require 'UI.PanelClass' ()

local lengths = { 31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31 }
local first = 1900

-- Which field is wrong, and what is said of it; nothing for a good date.
local function Check(year, month, day)
  if not year then return 1, 'dateFault' end
  if not lengths[month] then return 2, 'dateFault' end
  local isLeap = year % 4 == 0 and (year % 100 ~= 0 or year % 400 == 0)
  if not day or day < 1 or day > lengths[month] + (month == 2 and isLeap and 1 or 0) then return 3, 'dateFault' end
  local now = os.date '*t'
  if year < first or year > now.year then return 1, 'dateRange' end
  if year == now.year and month > now.month then return 2, 'dateRange' end
  if year == now.year and month == now.month and day > now.day then return 3, 'dateRange' end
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
  for _, field in ipairs(self.fields) do field.Text = '' end
  self.fault:SetActive(false)
  self.fields[1]:Focus()
end

function M:Confirm()
  local function Number(i) return math.tointeger(tonumber(self.fields[i].Text)) end
  local year, month, day = Number(1), Number(2), Number(3)
  local wrong, why = Check(year, month, day)
  if wrong then
    self.fault:SetActive(true)
    self.fault:Get(Label).Text = Texts('Self.' .. why, { year = first })
    -- A full field would take no more.
    self.fields[wrong].Text = ''
    return self.fields[wrong]:Focus()
  end
  self:Close()
  self.done(string.format('%04d-%02d-%02d', year, month, day))
end

return M
