namespace BattleClientLib;

/// <summary>Shows one cast of one skill.</summary>
public class FsmSkillClientState(Actor owner) : FsmBaseState(owner, FsmStateType.SKILL)
{
    Skill? skill;

    /// <summary>Seconds until the state ends.</summary>
    [Unbuilt] public float LeftTime => 0;

    /// <summary>The skill keeps its last pose.</summary>
    public bool IsKeepSkillAnim { get; private set; }

    [Unbuilt] public override void Start(FsmStateType previous) => skill = startParam as Skill;

    [Unbuilt] public override void Update(float deltaTime) { }

    [Unbuilt] public override void End(FsmStateType nextType) { }

    public bool IsAttack() => skill != null && (skill.IsNormalAttack() || skill.IsRealBodyAttack());

    public bool IsBodySkill() => skill != null && skill.IsBodySkill();

    public SkillType GetSkillType() => skill?.SkillModel.Type ?? 0;

    /// <summary>Remembers a press of the attack button for the next attack of the row. Always false.</summary>
    [Unbuilt] public bool CheckComboAtk() => false;

    [Unbuilt] public bool InComboAtkTime() => false;

    [Unbuilt] public void DoNextComboAtk() { }

    [Unbuilt] public void ClearSkillEffect() { }
}
