/*
 * Passes the elapsed time to Tick and, whenever that returns true, deals m damage in the caster's
 * name under this buff's Id.
 */
namespace ZoneServerLib;

/// <summary>Hurts its owner again and again.</summary>
public abstract class PeriodicDamageBuff(FieldObject by, FieldObject on, int level, BuffModel row, DamageType damageType)
    : BaseBuff(by, on, level, row)
{
    protected override void Update(float dt)
    {
        if (Tick(dt)) owner.DoSpecDamage(caster, damageType, m, Id);
    }
}
