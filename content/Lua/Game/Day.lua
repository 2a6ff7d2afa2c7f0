-- Days are the server's. It tells when the next one begins; an older one counts them by UTC.
local M, length, shift = {}, 86400, 50000
local ends = 0

-- 0 when the server hasn't said.
function M.Hear(time) ends = time end

-- When the present day ends, in seconds since 1970: a number that no other day has.
function M.End()
  local now = TimeManager:Now()
  if ends == 0 then return (now // length + 1) * length end
  while now >= ends do ends = ends + length end
  return ends
end

function M.Left() return M.End() - TimeManager:Now() end

-- One after another, without end. So far off from midnight in any country the hour of summer time skips none and repeats none.
-- In a list of whole weeks each weekday would keep its own few: there every round begins one later.
function M.Pick(list)
  local day, count = (M.End() + shift) // length, #list
  local round = count % 7 == 0 and day // count or 0
  return list[(day + round) % count + 1]
end

return M
