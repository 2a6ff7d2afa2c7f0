namespace ZoneServerLib;

public partial class FieldObject
{
    public FsmStateType CurFsmStateType => fsmManager?.CurFsmState.FsmStateType ?? FsmStateType.BASE;
    public FsmStateType NextFsmStateType => fsmManager?.NextStateType ?? FsmStateType.BASE;
    public bool IsStateIdle => CurFsmStateType == FsmStateType.IDLE;
    public bool InRunningState => CurFsmStateType == FsmStateType.RUN;
    public bool InSkillState => CurFsmStateType == FsmStateType.SKILL;

    public virtual void InitFSM() { }

    /// <summary>One step of this object; the maps run its three parts themselves.</summary>
    public void Update(float dt)
    {
        UpdateInBattle(dt);
        FsmUpdate(dt);
        OnUpdate(dt);
    }

    public void FsmUpdate(float dt)
    {
        if (fsmManager == null || IsMonster && !InBattle) return;
        if (fsmManager.NextStateType == FsmStateType.BASE) FsmAIUpdate(dt);
        // The choice may have dropped the machine with its fighter.
        fsmManager?.Update(dt);
    }

    /// <summary>Chooses the next state. Runs only while none is pending.</summary>
    public virtual void FsmAIUpdate(float dt) { }
}
