namespace ZoneServerLib;

// Hits that are no skill's own.
public partial class FieldObject
{
    /// <summary>A hit outside a skill: by a buff or a trigger.</summary>
    /// <param name="param">Travels with the news when the hit kills.</param>
    public void DoSpecDamage(FieldObject? caster, DamageType damageType, long damage, object? param)
    {
        var immune = false;
        var dealt = OnHit(caster, damageType, damage, ref immune, 1);
        if (dealt <= 0) return;
        if (isDead) caster?.DispatchKillEnemyMsg(KillerId, 0, instanceId, false, damageType, param);
        BroadCast(GenerateDamageMsg(instanceId, damageType, dealt));
    }

    /// <summary>What this object suffers on top of every skill hit.</summary>
    public long DoExtraDamage(FieldObject caster)
    {
        var immune = false;
        var damage = Consume(this, NatureType.PRO_EXTRA_DAMAGE_ONCE) + GetNatureValue(NatureType.PRO_EXTRA_DAMAGE);
        return OnHit(caster, DamageType.Extra, damage, ref immune, 1);
    }

    /// <param name="buffType">Any of them will do.</param>
    public void AddtionalDamageInBuffState(IFightingObject caster, List<BuffType> buffType, long damage)
    {
        if (isDead || !buffType.Exists(InBuffState)) return;
        var immune = false;
        var dealt = OnHit((FieldObject)caster, DamageType.Skill, damage, ref immune, 1);
        BroadCast(GenerateDamageMsg(instanceId, DamageType.Skill, dealt, immune: immune));
    }

    public void AddtionalDamageInmark(IFightingObject caster, int multiplier, int markId, long damage)
    {
        if (isDead || markManager?.GetMark(markId) is not { } mark) return;
        var immune = false;
        var dealt = OnHit((FieldObject)caster, DamageType.Skill, multiplier * damage * mark.CurCount, ref immune, 1);
        BroadCast(GenerateDamageMsg(instanceId, DamageType.Skill, dealt));
    }

    /// <param name="skillMsg">The record of the skill's effect to which the damage belongs, if any.</param>
    public static MSG_ZGC_DAMAGE GenerateDamageMsg(int targetId, DamageType damageType, long damage, bool critical = false,
        bool dodge = false, bool immune = false, long extraDamage = 0, MSG_ZGC_SKILL_EFF? skillMsg = null)
    {
        var msg = new MSG_ZGC_DAMAGE
        {
            TargetId = targetId,
            DamageType = (int)damageType,
            Damage = damage,
            Critical = critical,
            Dodge = dodge,
            Immune = immune,
            ExtraDamage = extraDamage,
        };
        skillMsg?.DamageList.Add(msg);
        return msg;
    }
}
