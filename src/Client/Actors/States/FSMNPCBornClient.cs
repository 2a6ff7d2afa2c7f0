namespace BattleClientLib;

/// <summary>The birth of a monster that isn't there to fight yet.</summary>
public class FSMNPCBornClient(Actor owner, float bornTime) : FsmBaseState(owner, FsmStateType.NPC_MONSTER_BORN)
{
    // Seconds left.
    float bornTime = bornTime;

    public override void Start(FsmStateType previous)
    {
        bornTime = owner.GetAnimLen("born");
        owner.PlayAnimDelay("born", 0, owner.ActorBornStart, null, null);
    }

    public override void Update(float deltaTime)
    {
        bornTime -= deltaTime;
        if (bornTime <= 0) GoToNextState(FsmStateType.IDLE);
    }
}
