-- Plays a film over everything; done follows in any case, also when there is no film.
local patience = 3

return function(name, done)
  local player = VideoPlayerManager.Inst
  if not player then return done() end
  local hasBegun, isOver, passed = false, false, 0

  local function Finish()
    if isOver then return end
    isOver = true
    done()
  end

  local function Watch()
    passed = passed + Time.UnscaledDelta
    if not hasBegun and not isOver and passed < patience then return end
    FrameEvent:Remove(Watch)
    if hasBegun or isOver then return end
    player:OnEndPlay(player.VP)
    Finish()
  end

  FrameEvent:Add(Watch)
  player:PlayeVideo(name, 1, function() hasBegun = true end, Finish)
end
