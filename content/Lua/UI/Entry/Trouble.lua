-- Says what happened, with a button that helps: Trouble('lost', help, other) takes the texts "lost", "lostHelp" and, if
-- there is another way out, "lostOther" of this package. Values are for the text.
local Tips = require 'Game.Tips'

return function(name, help, other, values)
  local key = 'Entry.' .. name
  Tips.Ask { title = 'Entry.trouble', text = key, values = values, yes = key .. 'Help', no = other and key .. 'Other', done = help, refused = other }
end
