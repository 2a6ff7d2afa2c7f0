/*
 * Deals the owner skill damage of a random size, with the owner itself as source.
 */
namespace ZoneServerLib;

public sealed class OwnerDoRandomDamageTriHdl : BaseTriHdl
{
    readonly int minDamage;
    readonly int maxDamage;

    public OwnerDoRandomDamageTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2, '|');
        minDamage = fields.Int();
        maxDamage = fields.Int();
        if (fields.Failed) Log.Warn("OwnerDoRandomDamage error, param {0}", param);
    }

    public override void Handle()
    {
        // The amount is drawn anew for each call that gets past the frame check, not once at
        // creation.
        if (Owner is { } owner && FirstThisFps())
            owner.DoSpecDamage(owner, DamageType.Skill, RandomBelow(minDamage, maxDamage), null);
    }
}
