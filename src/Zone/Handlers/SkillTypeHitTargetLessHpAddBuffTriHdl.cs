/*
 * Gives a buff to those targets of a hit whose hit points are below a share; the parameter is
 * "ratio:skillType:buffId", with the ratio first.
 */
namespace ZoneServerLib;

public sealed class SkillTypeHitTargetLessHpAddBuffTriHdl : BaseTriHdl
{
    readonly int ratio;
    readonly int skillType;
    readonly int buffId;

    public SkillTypeHitTargetLessHpAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 3);
        ratio = fields.Int();
        skillType = fields.Int();
        buffId = fields.Int();
        fields.Finish("init skill type hit target less hp add buff tri hdl failed, invalid handler param {0}");
    }

    public override void Handle()
    {
        // No FirstThisFps check stands here: each call goes over the targets again and judges each
        // by its hit points at that moment.
        if (GetSkillTypeHit(skillType) is not { } hit || GetSkillLevel(hit) is not { } level || Owner is not { } owner)
            return;
        foreach (var target in hit.TargetList)
            if (target.HpLessThanRate(ratio)) target.AddBuff(owner, buffId, SkillLibrary.GetSkillGrowth(level), 1);
    }
}
