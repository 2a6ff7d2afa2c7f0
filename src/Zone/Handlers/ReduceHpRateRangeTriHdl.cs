/*
 * Rolls a rate, takes that share of the owner's maximum hit points and shows the loss; the
 * parameter is "min|max|limit", with bars instead of colons.
 */
namespace ZoneServerLib;

/// <summary>Takes a random share of the maximum, up to a limit.</summary>
public sealed class ReduceHpRateRangeTriHdl : LoseHpTriHdl
{
    readonly int rateMin;
    readonly int rateMax;
    readonly int maxDamage;

    public ReduceHpRateRangeTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 3, '|');
        rateMin = fields.Int();
        rateMax = fields.Int();
        maxDamage = fields.Int();
        fields.Finish("in ReduceHpRateRangeTriHdl: invalid param {0}");
    }

    public override void Handle()
    {
        if (Owner is not { } owner || !FirstThisFps()) return;
        // A share of 900 under a limit of 600 costs 600. The limit is read last, so a bad field
        // anywhere leaves it at 0 and caps the loss there.
        var loss = Math.Min(Ratio.Of(owner.GetMaxHp(), RandomBelow(rateMin, rateMax)), maxDamage);
        LoseHp(owner, loss);
        ShowLoss(owner, loss);
    }
}
