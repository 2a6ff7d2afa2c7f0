-- One line of the diary. It counts the seconds since it was written.
local M = {}
M.__index = M

function M.New(class) return setmetatable({ age = 0 }, class) end

function M:OnAwake(object)
  self.text = object.Transform:Find('Text').Object:Get(Label)
  self.value = object.Transform:Find('Value').Object:Get(Label)
end

function M:Write(text) self.text.Text = text end

function M:OnUpdate()
  local before = self.age // 1
  self.age = self.age + Time.Delta
  if self.age // 1 > before then self.value.Text = LuaStringUtil.StringFormat('{0:F0} s', self.age) end
end

return M
