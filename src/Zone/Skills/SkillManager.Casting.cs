/*
 * Decides whether a skill may be cast now and does the bookkeeping around a cast. Check asks the
 * skill itself, then the time left of the running one, then the rule for its type.
 * CheckBreakNormalSkill ends a running skill that a stronger one may cut off, StartCasting moves
 * energy, and AfterCasting records attacks. The two last-skill fields tie this together:
 * AfterCasting writes them, and the attack checks read them to let a combo go on.
 */
namespace ZoneServerLib;

public partial class SkillManager
{
    /// <summary>Seconds before its end from which the running skill no longer holds up the next one.</summary>
    const float OverlapTime = 0.1f;

    // What a combo goes on from.
    Skill? lastNormalSkill;
    Skill? lastBodyAtkSkill;

    /// <summary>Whether the skill may be cast now.</summary>
    public bool Check(Skill? skill)
    {
        // A skill with CastedByOwner skips CheckTime, so it need not wait for the running skill to
        // near its end.
        if (skill == null || !skill.Check() || !skill.SkillModel.CastedByOwner && !CheckTime(skill)) return false;
        return skill.SkillModel.Type switch
        {
            SkillType.Normal_Attack_1 or SkillType.Normal_Attack_2 or SkillType.Normal_Attack_3 => CheckNormalAttack(skill),
            SkillType.Body_Attack_1 or SkillType.Body_Attack_2 or SkillType.Body_Attack_3 => CheckBodyAttack(skill),
            SkillType.Normal_Skill_1 or SkillType.Body => CheckManualSkill(skill),
            SkillType.UnContralableSkill => true,
            _ => CheckCommonSkill(skill),
        };
    }

    /// <summary>
    /// With 0.5 seconds left, a skill that cannot break in is refused; with 0.1 or less it may
    /// follow. An owner that is in no skill state is free at once.
    /// </summary>
    public bool CheckTime(Skill skill) =>
        owner.FsmManager?.CurFsmState is not FsmSkillState running
        || CanBreakUpNormalSkill(running, skill) || running.LeftTime <= OverlapTime;

    /// <summary>
    /// The second attack needs the first as the last recorded normal attack, and the third needs
    /// the second. The first asks for no predecessor, so it can restart the combo at any point.
    /// </summary>
    public bool CheckNormalAttack(Skill skill) =>
        !owner.InRealBody && owner.CanCastNormalAttack() && skill.SkillModel.Type switch
        {
            SkillType.Normal_Attack_1 => true,
            SkillType.Normal_Attack_2 => lastNormalSkill?.SkillModel.Type == SkillType.Normal_Attack_1,
            _ => lastNormalSkill?.SkillModel.Type == SkillType.Normal_Attack_2,
        };

    public bool CheckBodyAttack(Skill skill) =>
        owner.InRealBody && skill.SkillModel.Type switch
        {
            SkillType.Body_Attack_2 => lastBodyAtkSkill?.SkillModel.Type == SkillType.Body_Attack_1,
            SkillType.Body_Attack_3 => lastBodyAtkSkill?.SkillModel.Type == SkillType.Body_Attack_2,
            _ => true,
        };

    public bool CheckManualSkill(Skill skill) => !owner.InRealBody && owner.CanCastManualSkill();

    public bool CheckCommonSkill(Skill skill) => !owner.InRealBody && owner.CanCastSkill();

    /// <summary>
    /// Only a strictly higher priority cuts in: 5 against 5 has to wait.
    /// </summary>
    public bool CanBreakUpNormalSkill(FsmSkillState? skillState, Skill? skill) =>
        skillState?.Skill is { } running && skill != null && skill.SkillModel.CastedByOwner
        && (owner.IsPlayer || owner.IsHero) && skill.SkillModel.Priority > running.SkillModel.Priority;

    /// <summary>Cuts the running skill short for one that goes first.</summary>
    public void CheckBreakNormalSkill(Skill skill)
    {
        if (owner.FsmManager?.CurFsmState is FsmSkillState running && CanBreakUpNormalSkill(running, skill))
            running.OnEnd(FsmStateType.SKILL);
    }

    public void StartCasting(Skill skill)
    {
        switch (skill.SkillModel.Type)
        {
            case SkillType.Normal_Skill_2 or SkillType.Normal_Skill_3 or SkillType.Normal_Skill_4:
                // The refusing buff is asked here because this feeds the skill directly, past the
                // same test in AddNormalSkillEnergy.
                if (HasActiveSkill && !owner.InBuffState(BuffType.NormalSkill1RefuseAddEnergy))
                    foreach (var first in OfType(SkillType.Normal_Skill_1))
                        first.AddEnergy(skill.SkillModel.AddEnergy, true, false);
                skill.ResetEnergy();
                break;
            case SkillType.Normal_Skill_1 or SkillType.Common_Normal_Skill or SkillType.Captain or SkillType.Body:
                skill.ResetEnergy();
                break;
        }
    }

    public void AfterCasting(Skill skill, bool allMissed)
    {
        switch (skill.SkillModel.Type)
        {
            case SkillType.Body_Attack_1 or SkillType.Body_Attack_2 or SkillType.Body_Attack_3 or SkillType.Body_Attack_4:
                lastBodyAtkSkill = skill;
                break;
            case SkillType.Normal_Attack_1 or SkillType.Normal_Attack_2 or SkillType.Normal_Attack_3:
                lastNormalSkill = skill;
                // Gives each normal skill 1 energy, unless a buff of the owner forbids it.
                AddNormalSkillEnergy(1, true);
                break;
            case SkillType.Body:
                owner.CurDungeon?.Souls.Strike(skill);
                break;
        }
    }
}
