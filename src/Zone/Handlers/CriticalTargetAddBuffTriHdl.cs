/*
 * Gives a critical hit's target one pile of a buff, provided the owner has the skill that hit.
 */
namespace ZoneServerLib;

public sealed class CriticalTargetAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : MarkingTriHdl(trigger, type, param)
{
    readonly int buffId = ReadInt(param, "init CriticalTargetAddBuffTriHdl tri hdl failed, invalid handler param {0}");

    protected override bool Act()
    {
        if (CriticalHit is not { } hit || Owner is not { } owner
            || owner.SkillManager?.GetSkill(hit.Model.Id) is not { } skill)
            return false;
        // GiveBuff would use the level growth alone; here skill level 5 beats a level growth of 3.
        hit.Target.AddBuff(owner, buffId, Math.Max(skill.Level, LevelGrowth), 1);
        return true;
    }
}
