namespace ZoneServerLib;

/// <summary>Holds each time the damage reaches the next multiple of a share of the owner's hit points.</summary>
public sealed class HpRateDeclineOnceTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : DamageHpRateTriCon(trigger, type, param, "total", Ratio.Threshold)
{
    long declineCount = 1;

    public override bool Check()
    {
        if (!trigger.TryGetParam(TriggerParamKey.TotalDamage, out var value) || !Boxed.TryInt(value, out var total)
            || total < damageValue * declineCount)
            return false;
        if (damageValue > 0) declineCount = Math.Max(declineCount, (total + (damageValue - 1L)) / damageValue);
        return true;
    }
}
