-- Runs before all others. What it returns comes before ".lua" in the names of all scripts.
return ''
