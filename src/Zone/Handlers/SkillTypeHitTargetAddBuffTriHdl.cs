/*
 * Gives a buff to each target of a hit by one type of skill, with the growth that belongs to the
 * skill's level; the parameter is "skillType:buffId".
 */
namespace ZoneServerLib;

public sealed class SkillTypeHitTargetAddBuffTriHdl : BaseTriHdl
{
    readonly int skillType;
    readonly int buffId;

    public SkillTypeHitTargetAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        skillType = fields.Int();
        buffId = fields.Int();
        fields.Finish("init skill type hit target add buff tri hdl failed, invalid handler param {0}");
    }

    public override void Handle()
    {
        // FirstThisFps comes last, so it is not asked for a call that lacks the hit, the level or
        // the owner.
        if (GetSkillTypeHit(skillType) is not { } hit || GetSkillLevel(hit) is not { } level
            || Owner is not { } owner || !FirstThisFps())
            return;
        foreach (var target in hit.TargetList)
            target.AddBuff(owner, buffId, SkillLibrary.GetSkillGrowth(level), 1);
    }
}
