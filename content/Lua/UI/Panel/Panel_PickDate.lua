-- Opened with a function that gets the date as "2031-05-09".
local Texts = require 'Game.Texts'
local M = require 'UI.PanelClass' ()

local lengths = { 31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31 }
-- For a day of somebody's life.
local first = 1900

-- Which field is wrong, and what is said of it; nothing for a good date.
local function Check(year, month, day, isPast)
  if not year or year < 1 then return 1, 'dateFault' end
  if not lengths[month] then return 2, 'dateFault' end
  local isLeap = year % 4 == 0 and (year % 100 ~= 0 or year % 400 == 0)
  if not day or day < 1 or day > lengths[month] + (month == 2 and isLeap and 1 or 0) then return 3, 'dateFault' end
  if not isPast then return end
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
  for _, field in ipairs(self.fields) do field.OnChanged:Add(function() self.fault:SetActive(false) end) end
  self:OnTouch('Confirm', self.Confirm)
end

function M:OnOpen(done)
  self.done, self.isPast = done, false
  self.fault:SetActive(false)
  self:Fill()
end

-- What is typed takes its place.
function M:Fill(...)
  local known = { ... }
  for i, field in ipairs(self.fields) do field.Text = known[i] or '' end
  self.fields[1]:Focus()
end

-- For whoever asks for a birthday: year, month and day as far as they are known.
function M:OnlyPast(...)
  self.isPast = true
  self:Fill(...)
end

function M:Confirm()
  local function Number(i) return math.tointeger(tonumber(self.fields[i].Text)) end
  local year, month, day = Number(1), Number(2), Number(3)
  local wrong, why = Check(year, month, day, self.isPast)
  if wrong then
    -- A full field would take no more.
    self.fields[wrong].Text = ''
    self.fault:SetActive(true)
    self.fault:Get(Label).Text = Texts('Self.' .. why, { year = first })
    return self.fields[wrong]:Focus()
  end
  self:Close()
  self.done(string.format('%04d-%02d-%02d', year, month, day))
end

return M
