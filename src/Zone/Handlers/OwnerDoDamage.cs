namespace ZoneServerLib;

/// <summary>Hurts the owner by a share of what an attribute of the caster was when the trigger came.</summary>
public sealed class OwnerDoDamage : BaseTriHdl
{
    readonly int damage;

    public OwnerDoDamage(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2, strict: true);
        var nature = (NatureType)fields.Int();
        if (!fields.Failed) damage = (int)((Caster?.GetNatureValue(nature) ?? 0) * (float)fields.Int() * Ratio.Unit);
    }

    public override void Handle()
    {
        if (Owner is { } owner && FirstThisFps()) owner.DoSpecDamage(owner, DamageType.Extra, damage, null);
    }
}
