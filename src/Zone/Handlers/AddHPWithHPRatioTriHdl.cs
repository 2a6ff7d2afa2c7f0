namespace ZoneServerLib;

/// <summary>Gives the more, the more hit points are missing: the whole value to one that has none.</summary>
public sealed class AddHPWithHPRatioTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : ChangeHpTriHdl(trigger, type, param)
{
    readonly int value = ReadInt(param, "in AddHPWithHPRatioTriHdl: invalid param {0}");

    public override void Handle()
    {
        if (Owner is not { } owner || !FirstThisFps()) return;
        var amount = (long)((1 - (float)owner.GetHp() / owner.GetMaxHp()) * value);
        var change = ChangeHp(owner, amount);
        SettleHp(owner);
        CountCure(owner, change);
        ShowCure(owner, amount);
    }
}
