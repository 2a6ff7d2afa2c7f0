namespace ZoneServerLib;

public partial class PlayerChar
{
    public override void InitNature() => throw new NotImplementedException();

    public void InitBattleState(bool noUpdateHP) => throw new NotImplementedException();

    public override void BindSkills() => throw new NotImplementedException();

    public override void BindSoulRingSkills() => throw new NotImplementedException();

    public override void StartFighting() => throw new NotImplementedException();

    public override long OnHit(FieldObject? caster, DamageType damageType, long damage, ref bool immune, float multipleParam) => throw new NotImplementedException();

    public override void Revive() => throw new NotImplementedException();

    public override void OnRevived() => throw new NotImplementedException();

    public void ClearAllBattleState() => throw new NotImplementedException();

    public override void InitFSM()
    {
        fsmManager = new(this);
        fsmManager.AddFsmState(FsmStateType.IDLE);
        fsmManager.AddFsmState(FsmStateType.RUN);
        fsmManager.AddFsmState(FsmStateType.CHASE);
        fsmManager.AddFsmState(FsmStateType.DEAD);
        fsmManager.AddFsmState(FsmStateType.SKILL);
        fsmManager.SetNextFsmStateType(FsmStateType.IDLE);
    }

    public void InitFSMAfterHero() => InitFSM();

    public override void FsmAIUpdate(float dt) => throw new NotImplementedException();

    public override bool OnMove(float dt) => throw new NotImplementedException();
}
