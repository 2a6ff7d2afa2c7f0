-- Plays a film over everything; done(seconds) follows in any case, with how long it was seen: nil when there was no film.
local patience = 3

return function(name, done)
  local player = VideoPlayerManager.Inst
  if not player then return done() end
  local begun, isOver, passed = nil, false, 0

  local function Finish()
    if isOver then return end
    isOver = true
    done(begun and Time.RealNow - begun)
  end

  local function Watch()
    passed = passed + Time.UnscaledDelta
    if not begun and not isOver and passed < patience then return end
    FrameEvent:Remove(Watch)
    if begun or isOver then return end
    -- It may have gone with everything else.
    player = VideoPlayerManager.Inst
    if player then player:OnEndPlay(player.VP) end
    Finish()
  end

  FrameEvent:Add(Watch)
  player:PlayeVideo(name, 1, function() begun = Time.RealNow end, Finish)
end
