/*
 * Raises PRO_EXTRA_DAMAGE_ONCE of a critical hit's target, provided the owner has the skill that
 * hit.
 */
namespace ZoneServerLib;

/// <summary>The critical hit has not landed yet: it takes the extra damage along.</summary>
public sealed class CriticalTargetDoExtraDamageTriHdl : MarkingTriHdl
{
    readonly float growth;
    readonly float damage;

    public CriticalTargetDoExtraDamageTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        growth = fields.Float();
        damage = fields.Float();
    }

    protected override bool Act()
    {
        if (CriticalHit is not { } hit || Owner?.SkillManager?.GetSkill(hit.Model.Id) is null) return false;
        // Truncated after the sum: growth 10 at level growth 3 plus damage 5.5 gives 35.5 and adds
        // 35.
        hit.Target.AddNatureBaseValue(NatureType.PRO_EXTRA_DAMAGE_ONCE, (int)Grow(growth, damage));
        return true;
    }
}
