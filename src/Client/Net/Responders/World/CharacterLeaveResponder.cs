/*
 * Removes characters that have left the map.
 */
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class CharacterLeaveResponder
{
    public static void OnCharacterLeave(MSG_GC_CHARACTER_LEAVE msg)
    {
        foreach (var id in msg.InstanceIdList)
        {
            var target = PLAYER.inputTargetActor;
            // Before the removal, so that the display doesn't outlive the target it belongs to.
            if (target != null && target.GetId() == id) EventManager.Dispatch(EventConst.HIDE_TARGET_HUD, id);
            CharacterManager.Inst.RemoveActorAsync(id);
        }
    }
}
