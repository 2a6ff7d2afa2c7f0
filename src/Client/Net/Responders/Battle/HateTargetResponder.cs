/*
 * Gives an actor the target that the server names, in a way that depends on its relation to the
 * player.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class HateTargetResponder
{
    public static void OnSetHateTarget(MSG_ZGC_HATE_INFO msg)
    {
        var owner = CharacterManager.Inst.GetActorById(msg.OwnerInstanceId);
        if (owner == null)
        {
            // With no actor to take it, the target is left with CharacterManager under the owner's
            // id.
            CharacterManager.Inst.AddTempTarget(msg.OwnerInstanceId, msg.NewTargetInstanceId);
            return;
        }
        var player = PLAYER.CurrentActor;
        // Without an actor of the player's own, the second branch decides, and only a PC gets its
        // target.
        if (player != null && player.IsEnemy(owner)) owner.SetHateTarget(msg.OldTargetInstanceId, msg.NewTargetInstanceId);
        else if (owner.Info.IsPC) owner.SetTarget(msg.NewTargetInstanceId);
    }
}
