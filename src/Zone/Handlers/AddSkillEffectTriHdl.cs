/*
 * Reads a skill id and an effect id once, and looks both up at each firing, so a skill the owner
 * gains later is found too. If either is unknown then, nothing happens and nothing is logged.
 */
namespace ZoneServerLib;

/// <summary>One more effect for a skill of the owner.</summary>
public sealed class AddSkillEffectTriHdl : BaseTriHdl
{
    readonly int skillId;
    readonly int skillEffId;

    public AddSkillEffectTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        skillId = fields.Int();
        skillEffId = fields.Int();
        fields.Finish("in add skill eff tri hdl: invalid param {0}");
    }

    public override void Handle()
    {
        if (SkillEffectLibrary.GetSkillEffectModel(skillEffId) is not { } effect
            || Owner?.SkillManager?.GetSkill(skillId) is not { } skill)
            return;
        // Only a trigger created by a skill has a level to pass on.
        if (trigger is TriggerCreatedBySkill { SkillLevel: var level }) skill.AddSkillEffect(effect, level);
        else
            skill.AddSkillEffect(effect);
    }
}
