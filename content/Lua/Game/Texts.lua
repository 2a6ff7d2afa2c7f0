-- Texts by key, in the player's language: Texts 'Town.Map' is the row "Map" of the table "Text_Town". With values
-- Texts('Town.Level', { level = 3 }) fills "{level}" in it.
local M = {}

function M.Of(key, values)
  local text = Words.Of(key)
  if not values then return text end
  return (text:gsub('{(%w+)}', function(name) return values[name] and tostring(values[name]) end))
end

M.Has = Words.Has

-- The word beside a sign, for those who don't read it.
function M.Beside(key) return LocalizationUtil.IsDefault() and '' or M.Of(key) end

-- A key, or words that are finished already.
function M.Say(text, values) return M.Has(text) and M.Of(text, values) or text end

-- What opens from now on speaks it.
function M.Speak(language)
  LocalizationUtil.SetLocalizationType(language)
  for _, row in pairs(DataListManager.Inst:GetDataList('XmlMapping').AllData) do
    if row:GetBoolean 'localization' and DataListManager.Inst:IsParse(row.Name) then ResManager.Inst:CustomParseXml(row.Name) end
  end
  TEXT.BindTable()
  Words.NameWindow()
end

return setmetatable(M, { __call = function(_, key, values) return M.Of(key, values) end })
