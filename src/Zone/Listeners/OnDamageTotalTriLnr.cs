namespace ZoneServerLib;

/// <summary>Sums up the damage; one hit beyond 32 bits is left out, and the sum stops at their limit.</summary>
public sealed class OnDamageTotalTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message)
    {
        if (!Boxed.TryInt(message, out var damage)) return;
        var sum = Param(TriggerParamKey.TotalDamage);
        if (sum == null) Record(TriggerParamKey.TotalDamage, damage);
        else if (Boxed.TryInt(sum, out var before))
            Record(TriggerParamKey.TotalDamage, (int)Math.Clamp((long)before + damage, int.MinValue, int.MaxValue));
    }
}
