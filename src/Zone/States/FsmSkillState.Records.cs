/*
 * Fills the two messages of a cast from the target, place and direction kept in the skill.
 * CheckStart sends the start once the delay is over, and Start sends the alarm if the model has
 * one.
 */
namespace ZoneServerLib;

public partial class FsmSkillState
{
    void BroadCastStart(Skill skill) => owner.BroadCast(new MSG_ZGC_SKILL_START
    {
        Success = 1,
        CasterId = owner.InstanceId,
        SkillId = skill.Id,
        TargetId = skill.CastTargetId,
        SkillPosX = skill.CastDestPos.x,
        SkillPosY = skill.CastDestPos.y,
        AngleX = skill.CastLookDir.x,
        AngleY = skill.CastLookDir.y,
    });

    /// <summary>
    /// Goes out before the start message when DelayTime is above 0, but after it when the delay is
    /// 0, since Start calls CheckStart first.
    /// </summary>
    void BroadCastAlarm(Skill skill) => owner.BroadCast(new MSG_ZGC_SKILL_ALARM
    {
        CasterId = owner.InstanceId,
        SkillId = skill.Id,
        TargetId = skill.CastTargetId,
        SkillPosX = skill.CastDestPos.x,
        SkillPosY = skill.CastDestPos.y,
        AngleX = skill.CastLookDir.x,
        AngleY = skill.CastLookDir.y,
    });
}
