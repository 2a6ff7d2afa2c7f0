-- Names for whoever has none yet, in the player's language.
local Texts = require 'Game.Texts'
local M = {}

-- Letters; a Chinese character is as wide as two.
local longest = 14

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

-- As much of the name as a character can bear.
function M.Fit(name)
  local fitting, width = '', 0
  for _, code in utf8.codes(name) do
    local letter, isChinese = utf8.char(code), code >= 0x4E00 and code <= 0x9FA5
    local more = isChinese and 2 or letter:match '^[%w_]$' and 1 or 0
    if width + more > longest then break end
    if more > 0 then fitting, width = fitting .. letter, width + more end
  end
  if width < 2 then return M.Propose() end
  M.cut = fitting ~= name and fitting or nil
  return fitting
end

return M
