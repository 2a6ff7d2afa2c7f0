-- Writes a name into a label of a panel or an item, always on one line: a long one is written smaller, and the longest are cut.
local smallest = 24

return function(owner, path, name)
  local label = owner:Part(path, Label)
  local room = label.Transform.Rect.Size.X
  owner.nameSize = owner.nameSize or label.FontSize
  label.Wraps, label.FontSize, label.Text = false, owner.nameSize, name
  label.FontSize = math.max(smallest, math.min(owner.nameSize, math.floor(owner.nameSize * room / label.PreferredWidth)))
  for i = utf8.len(name), 2, -1 do
    if label.PreferredWidth <= room then return end
    label.Text = name:sub(1, utf8.offset(name, i) - 1) .. '…'
  end
end
