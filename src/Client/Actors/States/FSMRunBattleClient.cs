namespace BattleClientLib;

/// <summary>Follows a path in battle.</summary>
public class FSMRunBattleClient(Actor owner) : FsmBaseState(owner, FsmStateType.RUN_IN_BATTLE)
{
    public override void Start(FsmStateType previous) => owner.OnMoveStart();

    public override void Update(float deltaTime)
    {
        owner.OnMove(deltaTime);
        if (owner.CheckMoveEnd()) isEnd = true;
    }

    public override void End(FsmStateType nextType) => owner.OnMoveStop();
}
