/*
 * Revives the player's own record before the interface hears of it, or puts another revived actor
 * back into its idle animation.
 */
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class ReviveResponder
{
    public static void OnPlayerRevive(MSG_ZGC_REVIVE msg)
    {
        PLAYER.CurrentActorInfo.Revive();
        EventManager.Dispatch(EventConst.UI_RESTORE_RELEASE_SKILL, PLAYER.CurrentActorInfo.id);
        EventManager.Dispatch(EventConst.UI_BATTLE_PLAYER_REVIVE);
    }

    /// <summary>
    /// An id without an actor is passed over.
    /// </summary>
    public static void OnFieldObjectRevive(MSG_ZGC_FIELDOBJECT_REVIVE msg) =>
        CharacterManager.Inst.GetActorById(msg.InstanceId).OrNull()?.PlayIdleAnim(true);
}
