-- Names for whoever has none yet, in the player's language.
local Texts = require 'Game.Texts'
local M = {}

-- Letters; a Chinese character is as wide as two.
local longest = 14

local function pick(key)
  local all = {}
  for one in Texts(key):gmatch '%S+' do all[#all + 1] = one end
  return all[math.random(#all)]
end

-- Another one each time.
function M.Propose()
  local last = M.proposed
  repeat M.proposed = pick 'Entry.givenFirst' .. pick 'Entry.givenLast' until M.proposed ~= last
  return M.proposed
end

-- The name has an owner: one that was proposed makes way, what the player wrote is his to change.
function M.Change(field)
  if field.Text == M.proposed then field.Text = M.Propose() end
  field:Focus()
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
  return width < 2 and M.Propose() or fitting
end

return M
