/*
 * Adds a value to the T of one skill effect, found through the owner's skill by id.
 */
namespace ZoneServerLib;

/// <summary>Strengthens one effect of one skill of the owner, each time anew.</summary>
public sealed class EnhanceSkillEffectModelTTriHdl : BaseTriHdl
{
    readonly int skillId;
    readonly int skillEffectId;
    readonly float addV;

    public EnhanceSkillEffectModelTTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 3);
        skillId = fields.Int();
        skillEffectId = fields.Int();
        addV = fields.Float();
    }

    /// <summary>
    /// A missing owner, manager or skill ends the chain quietly. Calls within one frame are not
    /// held back.
    /// </summary>
    public override void Handle() => Owner?.SkillManager?.GetSkill(skillId)?.AddSkillEffectT(skillEffectId, addV);
}
