/*
 * Turns a share of one of the owner's attributes into one-time extra damage, stored on the object
 * being attacked rather than on the owner.
 */
namespace ZoneServerLib;

/// <summary>A normal attack hurts more by a share of an attribute of the owner.</summary>
public sealed class NormalAtkWithNatureTypeRatioDamTriHdl : BaseTriHdl
{
    readonly float growth;
    readonly NatureType natureType;
    readonly int ratio;

    public NormalAtkWithNatureTypeRatioDamTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 3, strict: true);
        growth = fields.Float();
        natureType = (NatureType)fields.Int();
        ratio = fields.Int();
    }

    public override void Handle()
    {
        // The frame is taken before the target is read, so a call without a usable target id still
        // uses it up.
        if (Owner is not { } owner || !FirstThisFps()
            || !trigger.TryGetParam(TriggerParamKey.NormalAttackStart, out var target) || !Boxed.TryInt(target, out var targetId))
            return;
        // The share comes first and is then grown; the cast drops the fraction.
        var bonus = (int)Grow(growth, Ratio.Share(owner.GetNatureValue(natureType), ratio));
        owner.CurrentMap?.GetFieldObject(targetId)?.AddNatureBaseValue(NatureType.PRO_EXTRA_DAMAGE_ONCE, bonus);
    }
}
