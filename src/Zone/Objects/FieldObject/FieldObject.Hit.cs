/*
 * Carries a hit from raw damage to lost hit points. OnHit adjusts the amount, lets the shield
 * absorb its part, hands the rest to UpdateHp and then runs the follow-ups: vampire, splash,
 * rebound, killer and energy. The follow-ups work with the full adjusted damage, not with what got
 * past the shield. A rebound calls DoSpecDamage on the caster and so enters OnHit again, with the
 * roles swapped.
 */
namespace ZoneServerLib;

public partial class FieldObject
{
    /// <returns>The damage after all adjustments, the part that a shield took included; 0 when the hit was cancelled.</returns>
    public long OnHit(FieldObject? caster, DamageType damageType, long damage, ref bool immune, float multipleParam)
    {
        if (isDead || !InBattle) return 0;
        damage = AdjustDamage(caster, damageType, damage, ref immune);
        if (damage <= 0) return 0;
        // The cast drops the fraction, and the floor of 1 keeps a hit that survived the adjustment
        // from vanishing: 3 * 0.2 is 0.6, cut to 0, lifted to 1.
        damage = Math.Max((long)(damage * multipleParam), 1);

        UpdateHp(damageType, -HitShield(caster, damage), caster);
        DoVampireLogic(caster, damageType, damage);
        if (damageType == DamageType.Normal && caster != null && InBuffState(BuffType.Splash))
            buffManager?.DoSpecLogic(BuffType.Splash, new DamageTriMsg(caster, damageType, damage));
        // Thorns is not among these types, so a rebounded hit cannot rebound again and two such
        // fighters do not loop.
        if (damageType is DamageType.Normal or DamageType.Skill or DamageType.Body) ReboundDamage(caster, damage);

        // isDead was false at the top, so true here means that the object died during this call.
        if (isDead && caster != null) SetKiller(caster.InstanceId);
        if (Log.enable)
            Log.Debug("caster {0} {1} {2} hit {3} {4} {5} with damageType {6} damage {7}", caster?.FieldObjectType,
                caster?.InstanceId, caster?.Position, FieldObjectType, instanceId, Position, damageType, damage);
        if ((IsPlayer || IsHero) && caster != null && IsEnemy(caster)) skillManager?.AddOnHitBodyEnergy(damage);
        return damage;
    }

    /// <returns>What gets past the shield.</returns>
    long HitShield(FieldObject? caster, long damage)
    {
        if (!InShield()) return damage;
        var shield = GetNatureValue(NatureType.PRO_SHIELD_HP);
        // With a shield of 30, a hit of 50 takes 30, breaks the shield and passes on 20. A hit of
        // exactly 30 breaks it too and passes on 0.
        var taken = Math.Min(damage, shield);
        DispatchShieldDamageMsg(caster, taken);
        UpdateShieldHp(-taken);
        if (taken == shield) DispatchShieldBreakUpMsg();
        return damage - taken;
    }

    void ReboundDamage(FieldObject? caster, long damage)
    {
        if (caster == null || isDead || buffManager?.InBuffState(BuffType.DamageRebound) != true) return;
        foreach (var buff in buffManager.GetBuffsByType(BuffType.DamageRebound))
        {
            // An earlier buff in this same loop may have killed the caster.
            if (caster.IsDead) return;
            if (!buff.IsEnd) caster.DoSpecDamage(this, DamageType.Thorns, (long)(damage * (buff.C * Ratio.Unit)), null);
        }
    }

    /// <summary>Gives the caster its share of the damage it dealt.</summary>
    public void DoVampireLogic(FieldObject? caster, DamageType damageType, long damage)
    {
        if (damage <= 0 || caster?.BuffManager is not { } buffs
            || damageType is not (DamageType.Normal or DamageType.Skill or DamageType.Body or DamageType.Extra))
            return;
        if (buffs.InBuffState(BuffType.Vampire)) buffs.DoSpecLogic(BuffType.Vampire, damage);
        if (buffs.InBuffState(BuffType.VampireOnHpLess)) buffs.DoSpecLogic(BuffType.VampireOnHpLess, damage);
    }

    public bool BeControlled() => InBuffState(BuffType.Dizzy) || InBuffState(BuffType.Fixed)
        || InBuffState(BuffType.Disarm) || InBuffState(BuffType.Silent);

    public bool InShield() => GetNatureValue(NatureType.PRO_SHIELD_HP) > 0;

    public void UpdateShieldHp(long delta)
    {
        if (delta == 0) return;
        // No attribute broadcast here, because BroadCastHp sends the new shield value along with
        // the hit points.
        AddNatureAddedValue(NatureType.PRO_SHIELD_HP, delta, false);
        BroadCastHp();
    }

    public bool InBuffState(BuffType buffType) => buffManager?.InBuffState(buffType) ?? false;

    public int GetBuffTotal_M(BuffType buffType) => buffManager?.GetBuffTotal_M(buffType) ?? 0;
}
