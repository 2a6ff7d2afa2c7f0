/*
 * Adds a grown amount to PRO_EXTRA_DAMAGE_ONCE of the target in the damage note.
 */
namespace ZoneServerLib;

/// <summary>The next hit on the target hurts more, by a fixed amount.</summary>
public sealed class AnySkillDoDamageAddExtraDamageTriHdl : BaseTriHdl
{
    readonly float growth;
    readonly float damage;

    public AnySkillDoDamageAddExtraDamageTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        growth = fields.Float();
        damage = fields.Float();
        fields.Finish("init AnySkillDoDamageAddExtraDamageTriHdl failed, invalid handler param {0}");
    }

    public override void Handle()
    {
        // The same target and skill twice in a row in one frame of a dungeon count once; another
        // target or skill passes. Outside a dungeon the guard lets every call through.
        if (GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamage) is { FieldObject: { } target } hit
            && FirstThisFps(target, hit.SkillId))
            target.AddNatureBaseValue(NatureType.PRO_EXTRA_DAMAGE_ONCE, (long)Grow(growth, damage));
    }
}
