using CustomEventSystem;

namespace Battle;

/// <summary>Asks the server for a cast of the player's character.</summary>
static class CastSender
{
    /// <param name="target">The character itself for what it casts on itself.</param>
    public static void Send(Actor actor, int skillId, Actor? target)
    {
        SendCastSkillData cast = new() { skillId = skillId };
        if (target != null)
        {
            var (from, to) = (actor.Info.cPos, target.Info.cPos);
            (cast.targetId, cast.targetPosX, cast.targetPosY) = (target.GetId(), to.x, to.y);
            (cast.angleX, cast.angleY) = (to.x - from.x, to.y - from.y);
        }
        if (target == null || target == actor) (cast.angleX, cast.angleY) = (actor.Transform.Forward.X, actor.Transform.Forward.Z);
        else actor.SetForward(target);
        EventManager.Dispatch(EventConst.PLAYER_CASK_SKILL, cast);
    }
}
