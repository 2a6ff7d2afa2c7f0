/*
 * Binds monsters that arrive, from a list or singly from a bundle, and then lets them walk.
 */
using Message.Gate.Protocol.GateC;

namespace NetWork;

static class MonsterEnterResponder
{
    public static void OnRecMonsterEnterList(MSG_GC_MONSTER_ENTER_LIST msg)
    {
        foreach (var monster in msg.MonList) BindMonsterInfo(monster);
    }

    public static void BindMonsterInfo(MSG_ZGC_MONSTER_SIMPLE_INFO msg)
    {
        // The instance id is in the inner record, so nothing works without it.
        if (msg.MonsterInfo == null) return;
        CharacterManager.Inst.BindMonster(msg);
        MoveInstruction.RecServerMoveInstruction(msg.MonsterInfo.InstanceId, msg.DestX, msg.DestY, msg.Speed);
    }
}
