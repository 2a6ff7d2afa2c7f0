/*
 * Heals the owner by a share of the damage noted for one skill.
 */
namespace ZoneServerLib;

public sealed class CureBySkillDamageTriHdl : BaseTriHdl
{
    readonly int skillId;
    readonly int ratio;

    public CureBySkillDamageTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        skillId = fields.Int();
        ratio = fields.Int();
        // The trigger scales the ratio only when both fields could be read.
        if (!fields.Failed) ratio = trigger.CalcParam(type, ratio);
        else
            Log.Warn("CureBySkillDamageTriHdl param error need params leng 2, current param {0}", param);
    }

    public override void Handle()
    {
        // A ratio of 2500 and 510 damage heal 127. No guard is asked, so each call heals.
        if (Owner != null && GetParam<DoDamageTriMsg>(TriggerParamKey.BuildOneSkillDamageKey(skillId)) is { } hit)
            Owner.AddHp(Owner, (int)(ratio * Ratio.Unit * hit.Damage));
    }
}
