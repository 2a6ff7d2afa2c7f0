/*
 * Takes a living monster's whole maximum HP from it as Time damage, with the monster itself as the
 * source.
 */
namespace ZoneServerLib;

public sealed class TriggerOwnerDieTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    public override void Handle()
    {
        // FirstThisFps is asked last, so only after the other conditions hold.
        if (CurMap != null && Owner is Monster { IsDead: false } monster && FirstThisFps())
            monster.UpdateHp(DamageType.Time, -monster.GetMaxHp(), monster);
    }
}
