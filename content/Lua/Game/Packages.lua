-- Each folder with screens may have a module "Start". It is found by the table "UIMapping" alone: nobody else names it.
local M = {}

local function find()
  local starts, seen = {}, {}
  for _, row in pairs(DataListManager.Inst:GetDataList('UIMapping').AllData) do
    local folder = row:GetString 'path'
    if not seen[folder] then
      seen[folder] = true
      local chunk, problem = loadfile(folder .. 'Start')
      if chunk then starts[#starts + 1] = { folder = folder, module = chunk() or {} }
      elseif not problem:find('No such file', 1, true) then error(problem, 0) end
    end
  end
  return starts
end

-- Calls the function of that name in each "Start" that has one. Who fails stops nobody else.
function M.Tell(moment)
  M.starts = M.starts or find()
  local problems = {}
  for _, start in ipairs(M.starts) do
    if start.module[moment] then
      local ok, problem = pcall(start.module[moment])
      if not ok then problems[#problems + 1] = start.folder .. moment .. ': ' .. tostring(problem) end
    end
  end
  if #problems > 0 then error(table.concat(problems, '\n'), 0) end
end

return M
