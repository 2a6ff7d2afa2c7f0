/*
 * Adds one and the same bonus to PRO_FIXED_DAM_ONCE of each target in a skill's range; the
 * parameter is "growth:factor:damage".
 */
namespace ZoneServerLib;

/// <summary>The more a skill reaches, the more it hurts each of them.</summary>
public sealed class TargetInSkillRangeMoreDamageGreaterTriHdl : BaseTriHdl
{
    readonly float growthFactor;
    readonly float multiFactor;
    readonly int damage;

    public TargetInSkillRangeMoreDamageGreaterTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 3, strict: true);
        growthFactor = fields.Float();
        multiFactor = fields.Float();
        damage = fields.Int();
    }

    public override void Handle()
    {
        if (GetParam<TargetInSkillRangeMsg>(TriggerParamKey.TargetInSkillRange) is not { Target: { } targets } reached
            || !FirstThisFps(Owner, reached.SkillId))
            return;
        // Targets beyond the first raise the bonus: a factor of 0.5, a grown damage of 100 and
        // four targets give 150 each, a single target 0. With an empty list the product is
        // negative, but nobody gets it.
        var bonus = (int)(multiFactor * (int)Grow(growthFactor, damage) * (targets.Count - 1));
        foreach (var target in targets)
            target.AddNatureBaseValue(NatureType.PRO_FIXED_DAM_ONCE, bonus);
    }
}
