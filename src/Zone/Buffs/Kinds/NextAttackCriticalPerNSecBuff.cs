/*
 * Counts down on its own instead of using Tick, and adds to the owner's NextCriticalHitCount at
 * zero.
 */
namespace ZoneServerLib;

/// <summary>One more certain critical hit every S seconds.</summary>
public sealed class NextAttackCriticalPerNSecBuff : BaseBuff
{
    float effectTime;

    public NextAttackCriticalPerNSecBuff(FieldObject by, FieldObject on, int level, BuffModel row)
        : base(by, on, level, row)
    {
        // A full interval passes before the first critical hit is granted.
        effectTime = s;
    }

    protected override void Update(float dt)
    {
        effectTime -= dt;
        if (effectTime > 0) return;
        effectTime = s;
        owner.NextCriticalHitCount++;
    }
}
