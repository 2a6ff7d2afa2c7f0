namespace ZoneServerLib;

/// <summary>The timeline of one cast.</summary>
public class FsmSkillState(FieldObject owner) : FsmBaseState(owner, FsmStateType.SKILL)
{
    public Skill? Skill { get; protected set; }

    /// <summary>Seconds left; 0 ends the cast at the next update.</summary>
    public float LeftTime { get; set; }

    protected override void Start(FsmStateType prevState) => throw new NotImplementedException();

    protected override void Update(float dt) => throw new NotImplementedException();

    protected override void End(FsmStateType nextState) => throw new NotImplementedException();
}
