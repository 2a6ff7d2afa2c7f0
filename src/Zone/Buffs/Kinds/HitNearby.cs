/*
 * Collects the enemies in a circle of radius r around the owner at each tick and deals m to each.
 */
namespace ZoneServerLib;

/// <summary>Hurts the enemies around its owner again and again.</summary>
public sealed class HitNearby(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row)
{
    protected override void Update(float dt)
    {
        if (!Tick(dt)) return;
        var targets = new List<FieldObject>();
        // Enemies are sought from the owner's side and place, but the damage names the caster as
        // its source.
        owner.GetEnemyInSplash(owner, SplashType.Circle, owner.Position, Vec2.zero, r, 0, 0, targets, 999);
        foreach (var target in targets)
            target.DoSpecDamage(caster, DamageType.Skill, m, null);
    }
}
