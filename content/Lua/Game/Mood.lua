-- Signs of "WorldEmoticon" over the heads of those who are near. Whoever greets bends down.
local Bend = require 'Game.Bend'
local M = { greeting = 11 }

local function see(actor, id)
  if not actor or actor.IsActorHideByLimit then return end
  actor:ShowWorldEmoji(id, true)
  if id == M.greeting then actor:Bow() end
end

function M.Show(id)
  if id == M.greeting then Bend() end
  if NET.IsConnectedToGate then return require 'Net.Messages'.Send('MSG_CG_NEARBY_EMOJI', { EmojiId = id }) end
  see(PLAYER.CurrentActor, id)
end

function M.See(mood) see(CharacterManager.Inst:GetActorById(mood.InstanceId), mood.EmojiId) end

return M
