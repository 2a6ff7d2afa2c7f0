-- A sign of "WorldEmoticon" over the own head, which all see who are near.
return function(id)
  if NET.IsConnectedToGate then return require 'Net.Messages'.Send('MSG_CG_NEARBY_EMOJI', { EmojiId = id }) end
  if PLAYER.CurrentActor then PLAYER.CurrentActor:ShowWorldEmoji(id, true) end
end
