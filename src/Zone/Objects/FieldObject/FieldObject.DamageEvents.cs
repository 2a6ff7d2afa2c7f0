/*
 * Turns what happens in a fight, such as damage, healing, shields, cures and kills, into trigger
 * messages. DispatchDamageMsg is the way in for a hit: it informs the map, then raises the message
 * of the damage type, then the general ones. The other methods each raise one message, and those
 * with a null or ready-made payload skip the question whether anybody listens.
 */
namespace ZoneServerLib;

// A payload is built only when somebody listens for it.
public partial class FieldObject
{
    public void DispatchDamageMsg(DamageType damageType, long damage, FieldObject? caster)
    {
        // Comes before the caster check, so damage without a caster still reaches the map, though
        // no trigger of this object hears of it.
        DispatchMonsterMessageToMap(damage);
        if (caster == null) return;
        switch (damageType)
        {
            case DamageType.Body:
                if (SubcribedMessage(TriggerMessageType.BodyDamage))
                    DispatchMessage(TriggerMessageType.BodyDamage, new BodyDamageMsg(caster, damage));
                break;
            case DamageType.Skill:
                // A skill hit of 100 raises SkillDamage, AnySkillDamage, DamageTotal and
                // DamageOnce in this order, each only if subscribed.
                DispatchSkillDamage(TriggerMessageType.SkillDamage, damageType, damage, caster);
                break;
            case DamageType.Normal:
                DispatchSkillDamage(TriggerMessageType.NormalAttackDamage, damageType, damage, caster);
                break;
            default:
                // Other damage types end here and do not count for DamageTotal or DamageOnce
                // either.
                return;
        }
        // Raised for body and normal hits too, not just for skills.
        DispatchSkillDamage(TriggerMessageType.AnySkillDamage, damageType, damage, caster);
        DispatchDamageMesssage(caster, damageType, damage);
    }

    /// <summary>
    /// Three message types share this payload; a listener to AnySkillDamage tells the hits apart by
    /// the damage type in it.
    /// </summary>
    void DispatchSkillDamage(TriggerMessageType type, DamageType damageType, long damage, FieldObject caster)
    {
        if (SubcribedMessage(type)) DispatchMessage(type, new SkillDamageTriMsg(caster, damage, damageType));
    }

    public void DispatchDamageMesssage(FieldObject caster, DamageType damageType, long damage)
    {
        // The payload is the bare long, so a listener must unbox it as long. Damage an object does
        // to itself counts here but not for DamageOnce below.
        if (SubcribedMessage(TriggerMessageType.DamageTotal)) DispatchMessage(TriggerMessageType.DamageTotal, damage);
        if (caster != this && SubcribedMessage(TriggerMessageType.DamageOnce))
            DispatchMessage(TriggerMessageType.DamageOnce, new DamageTriMsg(caster, damageType, damage));
    }

    public void DispatchAddHpMsg(long hp)
    {
        // The payload is a bare long here as well.
        if (SubcribedMessage(TriggerMessageType.AddHp)) DispatchMessage(TriggerMessageType.AddHp, hp);
    }

    public void DispatchImmnueDeadMsg() => DispatchMessage(TriggerMessageType.ImmuneDead, null);

    public void DispathGetDeadlyHurtMsg() => DispatchMessage(TriggerMessageType.GetDeadluHurt, this);

    public void DispatchWillDeadMsg() => DispatchMessage(TriggerMessageType.WillDead, this);

    /// <param name="damage">What the shield takes of it.</param>
    public void DispatchShieldDamageMsg(FieldObject? caster, long damage)
    {
        // A shield hit without a caster raises nothing.
        if (caster != null && SubcribedMessage(TriggerMessageType.ShieldDamage))
            DispatchMessage(TriggerMessageType.ShieldDamage, new ShieldDamageTriMsg(caster, damage));
    }

    public void DispatchShieldBreakUpMsg() => DispatchMessage(TriggerMessageType.ShieldBreakUp, null);

    /// <summary>
    /// Raised on the caster with this object as payload, so the triggers of the caster answer.
    /// DispatchCuredMsg is the message for this object's own triggers.
    /// </summary>
    public void DispatchCastCureBuffMsg(FieldObject? caster) =>
        caster?.DispatchMessage(TriggerMessageType.CastCureBuff, this);

    public void DispatchCuredMsg() => DispatchMessage(TriggerMessageType.Cured, null);

    /// <summary>
    /// Killer and dead are passed as ids, so a listener has to look the objects up itself.
    /// </summary>
    public void DispatchKillEnemyMsg(int killerId, int skillId, int deadId, bool critical, DamageType damageType, object? param)
    {
        if (SubcribedMessage(TriggerMessageType.KillEnemy))
            DispatchMessage(TriggerMessageType.KillEnemy,
                new KillEnemyTriMsg(killerId, skillId, deadId, critical, damageType, param));
    }

    public void DispatchRefuseDebuffMsg() => DispatchMessage(TriggerMessageType.RefuseDebuff, null);

    public void DispatchSkillAddCureBuffMsg(FieldObject target) =>
        DispatchMessage(TriggerMessageType.SkillAddCureBuff, target);

    public void DispatchCastCureSkillMsg(List<FieldObject> targets) =>
        DispatchMessage(TriggerMessageType.CureSkill, targets);
}
