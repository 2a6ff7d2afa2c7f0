/*
 * Gives the owner c body energy at each tick, by way of its skill manager.
 */
namespace ZoneServerLib;

public sealed class AddBodyEnergyPerTimeBuff(FieldObject by, FieldObject on, int level, BuffModel row)
    : BaseBuff(by, on, level, row)
{
    protected override void Update(float dt)
    {
        // Tick comes first, so the interval runs on even while the owner is dead or in its real
        // body.
        if (Tick(dt) && owner is { IsDead: false, InRealBody: false, SkillManager: { HasBodySkill: true } skills })
            skills.AddBodyEnergy((int)c, true);
    }
}
