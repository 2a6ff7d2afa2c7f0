namespace Battle;

/// <summary>Turns the attack and skill buttons into casts.</summary>
/// <remarks>A skill type is a <see cref="SkillType"/>, which scripts pass as its number.</remarks>
public class PlayerSkillManager : Singleton<PlayerSkillManager>
{
    BattleClientLib.Skill? savedSkill;

    /// <summary>Takes the skills of the player's hero card.</summary>
    [Unbuilt] public void InitPlayerSkillData() { }

    [Unbuilt] public void InitPlayerSkillData(int skillId) { }

    [Unbuilt] public bool CheckCanAttack() => false;

    [Unbuilt] public bool CheckCanCastSkill() => false;

    public bool IsNormalAttack(int skillType) => skillType is >= (int)SkillType.Normal_Attack_1 and <= (int)SkillType.Normal_Attack_3;

    [Unbuilt] public bool IsMonsterBorningState(Actor? target) => false;

    [Unbuilt] public void DoAttack() { }

    [Unbuilt] public bool DoSkillBasic(int skillType) => false;

    [Unbuilt] public void DoSkill(int skillType) { }

    [Unbuilt] public void OnSkillStart(BattleClientLib.Skill skill) { }

    [Unbuilt] public void ResetAttackTime() { }

    [Unbuilt] public int GetSkillEnergyByType(int skillType) => 0;

    [Unbuilt] public int GetSkillEnergyLimitByType(int skillType) => 0;

    /// <returns>0 when the character has none of that type.</returns>
    [Unbuilt] public int GetSkillIdByType(int skillType) => 0;

    /// <summary>The skill that waits for the end of a chase.</summary>
    public BattleClientLib.Skill? GetSavedSkill() => savedSkill;

    public void ClearSavedSkill() => savedSkill = null;

    [Unbuilt] public void ClearSkillData() { }

    public int GetCurAutoMode() => (int)PlayerAutoAttack.Inst.CurAutoMode;

    public bool IsUseAutoOnlyAttack() => PlayerAutoAttack.Inst.IsUseAutoOnlyAttack();

    [Unbuilt] public void DoAutoAttack() { }

    [Unbuilt] public void DoAutoSkill() { }

    [Unbuilt] public void StopAutoAttack() { }
}
