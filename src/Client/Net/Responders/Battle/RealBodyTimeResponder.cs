/*
 * Gives an actor the times of its body change and then tells the interface, with one event for the
 * player's own figure and another for anybody else's.
 */
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class RealBodyTimeResponder
{
    public static void OnRealBodyTime(MSG_ZGC_REALBODY_TIME msg)
    {
        var actor = CharacterManager.Inst.GetActorById(msg.InstanceId);
        if (actor == null) return;
        actor.SetRealBodyResetTime(msg.OriginShapeTime, msg.DuringTime);
        // A duration of 0 or less still reaches the actor but raises no event.
        if (msg.DuringTime <= 0) return;
        if (msg.InstanceId == PLAYER.CurrentActorInfo?.id) EventManager.Dispatch(EventConst.UI_SET_BODY_EFF_TIME, msg.DuringTime);
        else EventManager.Dispatch(EventConst.UI_BATTLE_HERO_BODY_SKILL_TIME, FormattableString.Invariant($"{msg.InstanceId}|{msg.DuringTime}"));
    }
}
