-- A name for whoever has none yet, in the player's language.
local Texts = require 'Game.Texts'

local function pick(key)
  local all = {}
  for one in Texts(key):gmatch '%S+' do all[#all + 1] = one end
  return all[math.random(#all)]
end

return function() return pick 'Entry.givenFirst' .. pick 'Entry.givenLast' end
