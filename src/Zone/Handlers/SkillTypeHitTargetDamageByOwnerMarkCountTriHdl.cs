/*
 * Hurts the targets of a hit by one type of skill, in step with the owner's count of a mark; the
 * parameter is "skillType:markId:growth:base".
 */
namespace ZoneServerLib;

public sealed class SkillTypeHitTargetDamageByOwnerMarkCountTriHdl : BaseTriHdl
{
    readonly int skillType;
    readonly int markId;
    readonly float growth;
    readonly float baseValue;

    public SkillTypeHitTargetDamageByOwnerMarkCountTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 4);
        skillType = fields.Int();
        markId = fields.Int();
        growth = fields.Float();
        baseValue = fields.Float();
        fields.Finish("init SkillTypeHitTargetDamageByOwnerMarkCountTriHdl tri hdl failed, invalid handler param {0}");
    }

    public override void Handle()
    {
        // Without the mark, or with its count below 1, nobody is hurt.
        if (GetSkillTypeHit(skillType) is not { } hit
            || Owner?.MarkManager?.GetMark(markId) is not { CurCount: >= 1 } mark || !FirstThisFps())
            return;
        // Worked out at each trigger from the count at that moment. The product is cut, not the
        // grown value: 12.5 with a count of three gives 37.
        var damage = (int)(Grow(growth, baseValue) * mark.CurCount);
        foreach (var target in hit.TargetList)
            target.DoSpecDamage(Caster, DamageType.Skill, damage, null);
    }
}
