/*
 * Turns reported skills into changes of the actor's state machine. InitSkillManager has to come
 * first, since CastSkill returns false without a manager. CastSkill checks the skill, lets
 * InterruptionSkill end a running one by way of IDLE, and then enters SKILL with the new one.
 */
using BattleClientLib;

/// <summary>Starts and breaks off the skills that the server reports.</summary>
sealed class ActorSkills(Actor actor) : ActorSide(actor)
{
    public void InitSkillManager()
    {
        actor.skillManager = new(actor);
        // The player's own come from the player's skill manager.
        if (PLAYER.CurrentActorInfo?.id != Info.id) actor.BindSkills();
    }

    public void InterruptionSkill()
    {
        if (actor.FsmManager?.CurFsmState is not { FsmStateType: FsmStateType.SKILL } state) return;
        // A state that keeps its animation also keeps its effects; the change to IDLE follows in
        // both cases.
        if (state is FsmSkillClientState { IsKeepSkillAnim: false } skill) skill.ClearSkillEffect();
        actor.FsmManager.SetNextFsmStateType(FsmStateType.IDLE, true, actor);
    }

    /// <summary>
    /// False means that nothing was changed: every refusal comes before the interruption.
    /// </summary>
    public bool CastSkill(int skillId, float lookDirX, float lookDirY, float destPosX, float destPosY, int targetId)
    {
        if (actor.skillManager is not { } skills || skills.GetSkill(skillId) is not { } skill || !skills.Check(skill)) return false;
        if (actor.FsmManager.CurFsmState.FsmStateType == FsmStateType.REAL_BODY_RESET_CLIENT) return false;
        InterruptionSkill();
        // The skill itself is handed to the state, so its direction, place and target have to be
        // in it before the change.
        skill.InitCastParam(lookDirX, lookDirY, destPosX, destPosY, targetId);
        actor.FsmManager.SetNextFsmStateType(FsmStateType.SKILL, true, skill);
        if (actor.IsMyActor)
        {
            if (skill.IsNormalAttack()) skills.SetLastNormalSkill(skill);
            else if (skill.IsRealBodyAttack()) skills.SetLastBodyAtkSkill(skill);
        }
        skills.AfterCasting(skill);
        return true;
    }
}
