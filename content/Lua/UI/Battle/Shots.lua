-- The camera's part of a guide: the battle waits until it has looked.
local M = {}

-- Animation of the table "CameraAnimation" and its seconds, by guide.
local shots = { [1] = { 4, 5 } }

function M.Play(guide)
  local shot = shots[guide]
  if not shot or M.left then return end
  M.left = shot[2]
  FrameEvent:Add(M.Watch)
  BattleGuideManager.Inst:PauseBattle(true)
  BattleGuideManager.Inst:PlayCameraAnim(shot[1], shot[2])
end

function M.Watch()
  M.left = M.left - Time.Delta
  if M.left > 0 then return end
  M.End()
  BattleGuideManager.Inst:PauseBattle(false)
end

function M.End()
  if not M.left then return end
  M.left = nil
  FrameEvent:Remove(M.Watch)
end

return M
