-- Names for whoever has none yet, in the player's language.
local Texts = require 'Game.Texts'
local M = {}

-- Letters; a Chinese character is as wide as two.
local shortest, longest = 2, 14

local function words(key)
  local all = {}
  for one in Texts(key):gmatch '%S+' do all[#all + 1] = one end
  return all
end

-- Another one than the last.
function M.Propose(last)
  local first, second, name = words 'Entry.givenFirst', words 'Entry.givenLast', last
  while name == last do name = first[math.random(#first)] .. second[math.random(#second)] end
  return name
end

-- Whether the game has made it: then another one may take its place.
function M.IsProposed(name)
  for _, first in ipairs(words 'Entry.givenFirst') do
    for _, second in ipairs(words 'Entry.givenLast') do
      if name == first .. second then return true end
    end
  end
  return name == M.cut
end

-- As much of the name as a character can bear, and how wide it is uncut.
local function measure(name)
  local fitting, width = '', 0
  for _, code in utf8.codes(name) do
    local letter, isChinese = utf8.char(code), code >= 0x4E00 and code <= 0x9FA5
    local more = isChinese and 2 or letter:match '^[%w_]$' and 1 or 0
    width = width + more
    if more > 0 and width <= longest then fitting = fitting .. letter end
  end
  return fitting, width
end

-- Why no server takes that name, as far as one can tell without asking it.
function M.FaultOf(name)
  local fitting, width = measure(name)
  return width > longest and ErrorCode.NameLength or fitting ~= name and ErrorCode.SpecWord or width < shortest and ErrorCode.NameLength or nil
end

function M.Fit(name)
  local fitting, width = measure(name)
  if width < shortest then return M.Propose() end
  M.cut = fitting ~= name and fitting or nil
  return fitting
end

return M
