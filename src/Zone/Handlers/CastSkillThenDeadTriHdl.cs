namespace ZoneServerLib;

/// <summary>One last skill before death, or death at once without it; no table asks for it.</summary>
public sealed class CastSkillThenDeadTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int skillId = Parse.Int(param);

    public override void Handle()
    {
        if (Owner is not { } owner) return;
        if (owner.SkillManager?.GetSkill(skillId) != null)
        {
            owner.CastSkillThenDeadSkillId = skillId;
            owner.SkillEngine?.ClearReadyList();
            owner.SkillEngine?.AddSkill(skillId, trigger);
            return;
        }
        owner.CastSkillThenDeadSkillId = -1;
        owner.AddNatureBaseValue(NatureType.PRO_HP, -owner.GetNatureValue(NatureType.PRO_HP));
        SettleHp(owner);
    }
}
