/*
 * Turns a cast described by the caller into one request, with target, skill, angles and position
 * copied unchanged.
 */
using Battle;
using Message.Client.Protocol.CGate;

namespace NetWork;

static class CastSkillRequest
{
    /// <param name="param">A <see cref="SendCastSkillData"/>.</param>
    public static void Send(object? param)
    {
        // Null or an argument of another type ends here without a request.
        if (param is not SendCastSkillData cast) return;
        NET.Send(new MSG_CG_CAST_SKILL
        {
            TargetId = cast.targetId,
            SkillId = cast.skillId,
            AngleX = cast.angleX,
            AngleY = cast.angleY,
            TargetPosX = cast.targetPosX,
            TargetPosY = cast.targetPosY,
        });
    }
}
