/*
 * Passes a mark's id, type and count to its actor; without such an actor nothing happens.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class BattleMarkResponder
{
    public static void OnGetBattleMark(MSG_ZGC_MARK msg) =>
        CharacterManager.Inst.GetActorById(msg.InstanceId).OrNull()?.UpdateBattleMark(msg.MarkId, msg.MarkType, msg.Count);
}
