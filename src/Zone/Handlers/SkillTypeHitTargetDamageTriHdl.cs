/*
 * Deals a fixed damage, grown once in the constructor from "skillType:growth:damage", to the
 * targets of a hit by one type of skill.
 */
namespace ZoneServerLib;

public sealed class SkillTypeHitTargetDamageTriHdl : BaseTriHdl
{
    readonly int skillType;
    readonly int damage;

    public SkillTypeHitTargetDamageTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 3);
        skillType = fields.Int();
        var (growth, baseDamage) = (fields.Float(), fields.Float());
        if (fields.Finish("init skill type hit target damage tri hdl failed, invalid handler param {0}"))
            damage = (int)Grow(growth, baseDamage);
    }

    public override void Handle()
    {
        // The hit alone is not enough: the owner's own SkillManager must know the skill, or nobody
        // is hurt.
        if (GetSkillTypeHit(skillType) is not { } hit || Owner?.SkillManager?.GetSkill(hit.Model.Id) == null || !FirstThisFps())
            return;
        foreach (var target in hit.TargetList)
            target.DoSpecDamage(Owner, DamageType.Skill, damage, null);
    }
}
