namespace BattleClientLib;

/// <summary>The entry of a character that can be chosen.</summary>
public class FSMPCBornClient(Actor owner, float bornTime) : FsmBaseState(owner, FsmStateType.PC_BORN)
{
    // By then the animation has reached the place where the body is to show.
    const float HiddenTime = 0.2f;

    // Seconds left.
    float bornTime = bornTime;

    public override void Start(FsmStateType previous)
    {
        owner.Object.SetActive(true);
        owner.PlayAnimDelay("preview_born", 0, () => owner.AddDelayAction(HiddenTime, owner.ActorBornStart), null, null);
        owner.Info.inRealBody = true;
        bornTime = owner.GetAnimLen("preview_born");
    }

    public override void Update(float deltaTime)
    {
        bornTime -= deltaTime;
        if (bornTime <= 0) isEnd = true;
    }

    public override void End(FsmStateType nextType) => owner.PlayIdleAnim(false);
}
