-- Says what happened, with a button that helps: Trouble('lost', help, other) takes the texts "lost", "lostHelp" and, if
-- there is another way out, "lostOther" of this package.
local Tips = require 'Game.Tips'

return function(name, help, other)
  local key = 'Entry.' .. name
  Tips.Ask { title = 'Entry.trouble', text = key, yes = key .. 'Help', no = other and key .. 'Other', done = help, refused = other }
end
