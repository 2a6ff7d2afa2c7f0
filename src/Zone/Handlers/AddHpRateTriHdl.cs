namespace ZoneServerLib;

/// <summary>A share of the maximum; below 0 it can kill.</summary>
public sealed class AddHpRateTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : ChangeHpTriHdl(trigger, type, param)
{
    readonly int rate = ReadScaledInt(trigger, type, param, "in add hp rate tri hdl: invalid param {0}");

    public override void Handle()
    {
        if (Owner is not { } owner) return;
        var amount = (long)(owner.GetMaxHp() * (rate * Ratio.Unit));
        var change = ChangeHp(owner, amount);
        SettleHp(owner);
        // A loss counts as healing, too, unless it is the owner's own doing.
        if (change > 0 || Caster != owner) CountCure(owner, Math.Abs(change));
        ShowCure(owner, amount);
    }
}
