using Message.Gate.Protocol.GateC;

namespace NetWork;

static class CharacterStopResponder
{
    public static void OnCharacterStop(MSG_ZGC_CHARACTER_STOP msg)
    {
        var actor = CharacterManager.Inst.GetActorById(msg.InstanceId);
        if (actor == null) return;
        if (!(PLAYER.mapTransforming || PLAYER.IsTaskFlying) || actor != PLAYER.CurrentActor) actor.Info.UpdateInitialPos(msg.PoxX, msg.PoxY);
        if (actor.FsmManager.CurFsmState.FsmStateType is not (FsmStateType.REAL_BODY_RESET_CLIENT or FsmStateType.SKILL))
            actor.FsmManager.SetNextFsmStateType(FsmStateType.IDLE, true, null);
        PLAYER.AutoFindingEnd(actor);
    }
}
