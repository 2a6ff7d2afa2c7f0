/*
 * Ends a walk at the server's position: the actor either covers what is left or goes idle.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class CharacterStopResponder
{
    // Map units that nobody sees.
    const float Near = .1f;

    public static void OnCharacterStop(MSG_ZGC_CHARACTER_STOP msg)
    {
        var actor = CharacterManager.Inst.GetActorById(msg.InstanceId);
        if (actor == null) return;
        // The player's own record is left alone during a map change or task flight.
        if (!(PLAYER.mapTransforming || PLAYER.IsTaskFlying) || actor != PLAYER.CurrentActor) actor.Info.UpdateInitialPos(msg.PoxX, msg.PoxY);
        // What comes late and all at once leaves others behind: they walk the rest.
        if (actor != PLAYER.CurrentActor && actor.Info is { IsPC: true, isBattleMode: false, speed: > 0 } && Vec2.GetDistance(actor.Position, actor.Info.cPos) > Near)
        {
            // A gap of 0.5 leads here, one of 0.05 goes on to idle.
            actor.SetupMovementClient(actor.Info.cPos.x, actor.Info.cPos.y);
            return;
        }
        // A running skill or body reset isn't cut short.
        if (actor.FsmManager.CurFsmState.FsmStateType is not (FsmStateType.REAL_BODY_RESET_CLIENT or FsmStateType.SKILL))
            actor.FsmManager.SetNextFsmStateType(FsmStateType.IDLE, true, null);
        PLAYER.AutoFindingEnd(actor);
    }
}
