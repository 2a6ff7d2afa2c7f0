/*
 * Goes through the monsters of the current map and sends a Dead message, with the owner, to those
 * of one model.
 */
namespace ZoneServerLib;

/// <summary>Tells one kind of monster that the owner died.</summary>
public sealed class DeadMsgToMonsterTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int monsterId = ReadInt(param);

    public override void Handle()
    {
        // A living owner sends nothing, even if the trigger fires.
        if (Owner is not { IsDead: true } owner || CurMap == null) return;
        foreach (var monster in CurMap.MonsterList.Values)
            if (monster.MonsterModel.Id == monsterId) monster.DispatchMessage(TriggerMessageType.Dead, owner);
    }
}
