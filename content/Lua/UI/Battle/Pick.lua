-- Which sign is meant, of all that can be cast: arrows lead from one to the next, and Enter casts it.
local Nearest = require 'Game.Nearest'
local M = {}
M.__index = M

local ways = { Up = Vector2(0, 1), Down = Vector2(0, -1), Left = Vector2(-1, 0), Right = Vector2(1, 0) }

function M.New(heroes) return setmetatable({ heroes = heroes }, M) end

-- Also what nobody has chosen yet: the lowest one, as near to the middle as can be.
function M:Now()
  if self.disc and self.disc.isLit then return self.disc end
  local best, least
  for i, hero in ipairs(self.heroes) do
    local disc, off = hero:Lowest(false) or hero:Lowest(true), math.abs(i - (#self.heroes + 1) / 2)
    if disc and (not best or off < least) then best, least = disc, off end
  end
  return best
end

function M:Go(key)
  local way, lit, places = ways[key], {}, {}
  if not way then return end
  for _, hero in ipairs(self.heroes) do
    for _, disc in ipairs(hero.discs) do
      if disc.isLit then lit[#lit + 1], places[#places + 1] = disc, disc.object.Transform.Position end
    end
  end
  self.disc = self.disc and lit[Nearest(places, self.disc.object.Transform.Position, way)] or self:Now()
  if self.disc then InterfaceKeys.Choose(self.disc.object) end
end

return M
