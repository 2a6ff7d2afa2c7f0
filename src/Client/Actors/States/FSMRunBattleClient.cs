namespace BattleClientLib;

/// <summary>Follows a path in battle. The view turns with the hero whom it follows.</summary>
public class FSMRunBattleClient(Actor owner) : FsmBaseState(owner, FsmStateType.RUN_IN_BATTLE)
{
    // Seconds of running after which the view turns: a step aside doesn't move it.
    const float FocusDelay = 0.3f;

    float running;
    bool isFocused;

    public override void Start(FsmStateType previous)
    {
        owner.OnMoveStart();
        isFocused = false;
        if (previous != FsmStateType.RUN_IN_BATTLE) running = 0;
    }

    public override void Update(float deltaTime)
    {
        running += deltaTime;
        if (!isFocused && running >= FocusDelay) Focus();
        owner.OnMove(deltaTime);
        if (owner.CheckMoveEnd()) isEnd = true;
    }

    public override void End(FsmStateType nextType) => owner.OnMoveStop();

    void Focus()
    {
        isFocused = true;
        if (owner is not HeroActor || CameraController.Inst.OrNull()?.BattleCamera.OrNull() is not { } eye || !eye.InFollowHeroActor(owner)) return;
        var goal = owner.Info.dPos;
        eye.TurnOn(new(goal.x, owner.Transform.Position.Y, goal.y));
    }
}
