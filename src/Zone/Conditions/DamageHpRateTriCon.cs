namespace ZoneServerLib;

/// <summary>Base of the kinds that measure damage by a share of the hit points the owner had when the trigger was made.</summary>
public abstract class DamageHpRateTriCon : BaseTriCon
{
    protected readonly int damageValue;

    /// <param name="measured">For the log: "total" or "once".</param>
    /// <param name="share">Of the hit points, at a rate.</param>
    protected DamageHpRateTriCon(BaseTrigger trigger, TriggerCondition type, string param, string measured, Func<long, int, int> share)
        : base(trigger, type, param)
    {
        if (owner == null) Log.Warn($"create damage {measured} greated than hp rate tri con failed: owner is null");
        else
            damageValue = share(owner.GetMaxHp(),
                ParamText.Int(param, $"create damage {measured} greated than hp rate tri con failed: invalid param {{0}}"));
    }
}
