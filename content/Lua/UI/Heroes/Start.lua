local Cards = require 'UI.Heroes.Cards'
local Rings = require 'UI.Heroes.Rings'

return {
  Main = function()
    Cards.Bind()
    Rings.Bind()
  end,
}
