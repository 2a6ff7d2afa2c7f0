using System.Globalization;

namespace ZoneServerLib;

/// <summary>Strengthens the owner's next cure, unless the owner has too few hit points.</summary>
public sealed class ExtraRatioCureOnceTriHdl : BaseTriHdl
{
    readonly float growthFactor;
    readonly int baseCure;

    /// <summary>From 0 to 1; in double precision, as the owner's own rate.</summary>
    readonly double hpRatio;

    public ExtraRatioCureOnceTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        if (param.Split(':') is not [var growth, var cure, var ratio]) return;
        growthFactor = Parse.Float(growth);
        baseCure = Parse.Int(cure);
        hpRatio = double.Parse(ratio, CultureInfo.InvariantCulture);
    }

    public override void Handle()
    {
        if (Owner is not { } owner || ThisFpsHadHandled(null, 0)
            || !trigger.TryGetParam(TriggerParamKey.CastCureBuff, out var target)
            || hpRatio > 0 && owner.GetHpRate() < hpRatio)
            return;
        if (target is FieldObject)
            owner.AddNatureAddedValue(NatureType.PRO_CURE_ENHANCE_ONCE, (int)Grow(growthFactor, baseCure), false);
        SetThisFspHandled(null, 0, false);
    }
}
