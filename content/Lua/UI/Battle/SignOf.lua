-- What stands on the disc of a skill, a row of "Skill": the first sign of its name that is not in "taken". All souls have the same one.

return function(skill, taken)
  if skill:GetInt 'Type' == SkillType.Body then return '魂' end
  for _, code in utf8.codes(skill.Name) do
    local sign = utf8.char(code)
    if not taken:find(sign, 1, true) then return sign end
  end
  return ''
end
