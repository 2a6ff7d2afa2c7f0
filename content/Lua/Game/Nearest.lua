-- Where an arrow leads: the index of the place that lies next that way, if any. Sideways counts for more than up and down.
return function(places, from, way)
  local best, least
  for i, at in ipairs(places) do
    local x, y = at.X - from.X, at.Y - from.Y
    local cost = math.abs(x) + math.abs(y) / 2
    if x * way.X + y * way.Y > math.abs(x * way.Y - y * way.X) / 2 and (not best or cost < least) then best, least = i, cost end
  end
  return best
end
