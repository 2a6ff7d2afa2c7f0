namespace ZoneServerLib;

/// <summary>Takes a share of the hit points that are left; the statistics count it as healing.</summary>
public sealed class ReduceCurrHpRateTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : LoseHpTriHdl(trigger, type, param)
{
    readonly int ratio = ReadInt(param, "in ReduceCurrHpRateTriHdl: invalid param {0}");

    public override void Handle()
    {
        if (Owner is not { } owner || !FirstThisFps()) return;
        var loss = Ratio.Share(owner.GetHp(), ratio);
        LoseHp(owner, loss);
        owner.CurrentMap?.RecordBattleDataCure(Caster, owner, BattleDataType.Cure, loss);
        ShowLoss(owner, loss);
    }
}
