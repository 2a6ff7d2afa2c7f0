/*
 * Moves an actor along its path: Start opens the movement, Update asks whether the path is done
 * before it moves the actor on, and End stops it. Only the player's own actor touches the frame
 * rate, the auto-finding display and the walkable check at the end.
 */
namespace BattleClientLib;

/// <summary>Follows a path outside battles.</summary>
public class FsmRunState(Actor owner) : FsmBaseState(owner, FsmStateType.RUN)
{
    // Map units that the server's way is drawn out by, once.
    const float Extension = 2.5f;

    bool isDelayEnd;

    public override void Start(FsmStateType previous)
    {
        owner.OnMoveStart();
        if (!owner.IsMyActor) return;
        if (PLAYER.isFindPathInServer)
        {
            PLAYER.ShowAutoFindingEff();
            isDelayEnd = true;
        }
        if (previous != FsmStateType.RUN) QualityManager.SwitchToHighFps();
    }

    public override void Update(float deltaTime)
    {
        if (owner.CheckMoveEnd())
        {
            // After a path found by the server the first arrival starts the movement once more;
            // with isDelayEnd cleared there, the next one ends the state, unless a joystick is in
            // use.
            if (isDelayEnd) Extend();
            else if (!owner.IsMyActor || !PLAYER.IsUsingJoystick) isEnd = true;
        }
        owner.OnMove(deltaTime);
    }

    public override void End(FsmStateType nextType)
    {
        owner.OnMoveStop();
        isDelayEnd = false;
        if (nextType == FsmStateType.RUN || !owner.IsMyActor) return;
        if (!UIManager.Inst.IsOpenHighFpsUI()) QualityManager.SwitchToDefaultFps();
        PLAYER.AutoFindingEnd(owner);
        if (!MapManager.Inst.IsWalkable(owner.Transform.Position)) owner.BindPosition(true, true);
    }

    void Extend()
    {
        var ahead = owner.Transform.Forward * Extension;
        var destination = owner.Info.dPos;
        (destination.x, destination.y) = (destination.x + ahead.X, destination.y + ahead.Z);
        owner.OnMoveStart();
        isDelayEnd = false;
    }
}
