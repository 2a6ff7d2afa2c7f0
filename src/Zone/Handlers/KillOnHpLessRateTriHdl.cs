namespace ZoneServerLib;

/// <summary>Base of the kinds that finish off whoever has few hit points left.</summary>
public abstract class KillOnHpLessRateTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    protected abstract float HpLessRate { get; }

    protected bool IsWeak(FieldObject target) => !target.IsDead
        && target.GetHp() < target.GetMaxHp() * HpLessRate && !target.InBuffState(BuffType.Invincible);

    protected void Kill(FieldObject target, DamageType damageType) => target.UpdateHp(damageType, -target.GetHp(), Owner);
}
