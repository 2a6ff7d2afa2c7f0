-- The panels and edges that are there, by name, for whoever must find an element of one: guidance and tests.
local M = {}
local made = {}

function M.Add(name, screen)
  made[name] = screen
  local shade = screen.object.Transform:Find 'Shade'
  screen.isShade = screen.panel.isFullScreen or shade ~= nil and shade.Object.ActiveSelf
end
function M.Remove(name, screen) if made[name] == screen then made[name] = nil end end

function M.IsOpen(name)
  local screen = made[name]
  return screen ~= nil and not screen.object.IsDestroyed and screen.object.ActiveInHierarchy
end

-- Whether a sheet of paper lies over the world. One that rolls itself up doesn't count.
function M.IsWorldShaded()
  for name, screen in pairs(made) do
    if screen.isShade and M.IsOpen(name) and screen.panel:IsVisible() then return true end
  end
  return false
end

-- screen:method(...) of one that is open.
function M.Call(name, method, ...)
  if M.IsOpen(name) then return made[name][method](made[name], ...) end
end

-- What the player sees of it. A screen with rows that come and go may have a function Element(key) of its own, which may also tell
-- what of it is to be touched.
function M.Find(name, key)
  if not M.IsOpen(name) then return nil end
  local screen, found, part = made[name], nil, nil
  if screen.Element then found, part = screen:Element(key) end
  if not found then
    local helper = screen.object:Get(GuideHelper)
    found = helper and helper:GetGuideTarget(key)
  end
  if not found then
    local root = screen.object.Transform
    local graphic = UI.GetButtonElement(root)[key] or UI.GetNoDrawElement(root)[key] or UI.GetImageElement(root)[key]
    found = graphic and graphic.Object.Transform
  end
  if not found or not found.Object.ActiveInHierarchy then return nil end
  return found, part
end

return M
