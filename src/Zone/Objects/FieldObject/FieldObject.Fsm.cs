namespace ZoneServerLib;

public partial class FieldObject
{
    /// <summary>BASE without a state machine.</summary>
    public FsmStateType CurFsmStateType => throw new NotImplementedException();
    public FsmStateType NextFsmStateType => throw new NotImplementedException();
    public bool IsStateIdle => CurFsmStateType == FsmStateType.IDLE;
    public bool InRunningState => CurFsmStateType == FsmStateType.RUN;
    public bool InSkillState => CurFsmStateType == FsmStateType.SKILL;

    public virtual void InitFSM() { }

    /// <summary>One step of this object; the maps run its three parts themselves.</summary>
    public void Update(float dt) => throw new NotImplementedException();

    public void FsmUpdate(float dt) => throw new NotImplementedException();

    /// <summary>Chooses the next state. Runs only while none is pending.</summary>
    public virtual void FsmAIUpdate(float dt) { }
}
