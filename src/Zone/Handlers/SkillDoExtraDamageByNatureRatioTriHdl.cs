/*
 * Deals extra damage, a share of one of the owner's attributes, to the target that a given skill
 * has hurt; the parameter is "skillId:nature:ratio".
 */
namespace ZoneServerLib;

public sealed class SkillDoExtraDamageByNatureRatioTriHdl : BaseTriHdl
{
    readonly int skillId;
    readonly NatureType natureType;

    /// <summary>A plain factor, no longer in ten-thousandths.</summary>
    readonly float ratio;

    public SkillDoExtraDamageByNatureRatioTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 3, strict: true);
        skillId = fields.Int();
        natureType = (NatureType)fields.Int();
        ratio = fields.Int() * Ratio.Unit;
        fields.Finish("init skill SkillDoExtraDamageByNatureRatioTriHdl tri hdl failed, invalid handler param {0}");
    }

    public override void Handle()
    {
        // FirstThisFps is asked about this target and skill, not just about the handler. With a
        // ratio of 2000 in the parameter, an attribute of 1236 gives 247.2, cut to 247.
        if (Owner is { } owner && GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamage) is { FieldObject: { } target } hit
            && hit.SkillId == skillId && FirstThisFps(target, skillId))
            target.DoSpecDamage(owner, DamageType.Extra, (long)(owner.GetNatureValue(natureType) * ratio), null);
    }
}
