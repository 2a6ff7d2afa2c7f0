/*
 * Puts a trigger on each target that one type of skill has hit; the parameter is
 * "skillType:triggerId".
 */
namespace ZoneServerLib;

public sealed class SkillTypeHitTargetAddTriggerTriHdl : BaseTriHdl
{
    readonly int skillType;
    readonly int triggerId;

    public SkillTypeHitTargetAddTriggerTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        skillType = fields.Int();
        triggerId = fields.Int();
        fields.Finish("init skill type hit target add trigger tri hdl failed, invalid handler param {0}");
    }

    public override void Handle()
    {
        if (GetSkillTypeHit(skillType) is not { } hit || GetSkillLevel(hit) is not { } level
            || Owner is not { } owner || !FirstThisFps())
            return;
        // The trigger gets the skill's level itself, where the handler that adds a buff passes the
        // growth looked up from it.
        foreach (var target in hit.TargetList)
            target.AddTriggerCreatedBySkill(triggerId, level, owner);
    }
}
