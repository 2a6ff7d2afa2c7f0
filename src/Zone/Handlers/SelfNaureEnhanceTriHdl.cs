/*
 * Adds a grown amount to one attribute of the owner, set by "growth:nature:value"; a field that is
 * no number throws out of the constructor.
 */
namespace ZoneServerLib;

/// <summary>Raises an attribute of the owner for good, each time anew.</summary>
public sealed class SelfNaureEnhanceTriHdl : BaseTriHdl
{
    readonly float growth;
    readonly NatureType natureType;
    readonly int value;

    public SelfNaureEnhanceTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 3, strict: true);
        growth = fields.Float();
        natureType = (NatureType)fields.Int();
        value = (int)fields.Float();
    }

    /// <summary>
    /// No FirstThisFps check stands here, so two calls in a row add the amount twice.
    /// </summary>
    public override void Handle() => Owner?.AddNatureAddedValue(natureType, (int)Grow(growth, value), true);
}
