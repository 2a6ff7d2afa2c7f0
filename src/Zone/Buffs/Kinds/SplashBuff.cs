namespace ZoneServerLib;

/// <summary>Normal attacks on the owner hurt its allies around it, too.</summary>
public sealed class SplashBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row)
{
    /// <param name="param">The normal attack on the owner.</param>
    public override void SpecLogic(object? param)
    {
        if (param is not DamageTriMsg hit) return;
        var targets = new List<FieldObject>();
        owner.GetAllyInSplash(
            owner, SplashType.Circle, owner.Position, Vec2.zero, r, 0, 0, targets, 999, owner.InstanceId);
        foreach (var target in targets)
            target.DoSpecDamage(hit.Caster, DamageType.Splash, (long)(hit.Damage * c * Ratio.Unit), null);
    }
}
