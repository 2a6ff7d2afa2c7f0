/*
 * Applies buff changes from the server. Adding and removing go to BattleManager by instance id,
 * while the end of a special buff goes to the actor itself, which has to be found first.
 */
using Battle;
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class BuffResponder
{
    public static void OnBroadcastAddBuff(MSG_ZGC_ADD_BUFF msg) => BattleManager.Inst.AddBuff(msg.InstanceId, msg.BuffId);

    public static void OnBroadcastRemoveBuff(MSG_ZGC_REMOVE_BUFF msg) => BattleManager.Inst.RemoveBuff(msg.InstanceId, msg.BuffId);

    /// <returns>Whether there is such an actor.</returns>
    public static bool OnBuffSpecEnd(MSG_ZGC_BUFF_SPEC_END msg)
    {
        var actor = CharacterManager.Inst.GetActorById(msg.InstanceId);
        if (actor == null) return false;
        actor.RemoveSpecEndBuff(msg.BuffId);
        return true;
    }
}
