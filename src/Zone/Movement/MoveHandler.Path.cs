namespace ZoneServerLib;

public partial class MoveHandler
{
    readonly Vec2[] straightPath = [new(), new()];
    readonly Vec2 pathDestination = new();

    // From the start to the destination.
    Vec2[] movePath = [];

    // Where the current segment ends.
    int movePathIndex;

    /// <summary>Progress on the segment: 0 at its start, 1 and more at its end.</summary>
    float moveFactor;
    float moveFactorSpeed;

    /// <summary>Almost the same destination again changes nothing.</summary>
    public void SetDestination(Vec2 destination, MoveType type)
    {
        if (!owner.CanMove() || Vec2.VeryClose(pathDestination, destination)) return;
        Movetype = type;
        pathDestination.Init(destination);
        NeedChangePathDestination = true;
    }

    public bool CheckDestination() => NeedChangePathDestination;

    public void MoveStart(float speedScale)
    {
        IsMoving = true;
        InitPath(curPosition, pathDestination, false);
        InitValue();
    }

    /// <summary>Only a player walks around obstacles; others go straight.</summary>
    public void InitPath(Vec2 from, Vec2 to, bool useDynamic)
    {
        movePath = NeedFindPath && owner.IsPlayer ? FindPath(from, to) : StraightPath(from, to);
        MoveFromPosition.Init(movePath[0]);
        MoveToPosition.Init(movePath[1]);
        movePathIndex = 1;
        pathDestination.Init(movePath[^1]);
        NeedChangePathDestination = false;
        NeedFindPath = true;
    }

    /// <returns>The seconds that the segment takes.</returns>
    public float InitValue()
    {
        moveFactor = 0;
        Duration = GetDuration(MoveToPosition, MoveFromPosition);
        if (Duration > 0) moveFactorSpeed = 1 / Duration;
        else
            moveFactor = 1;
        return Duration;
    }

    public float GetDuration(Vec2 destination, Vec2 source) => Vec2.GetDistance(source, destination) / MoveSpeed;

    public void Move(float dt)
    {
        if (!ZoneHost.Inst.HasMap) return;
        IsMoving = true;
        moveFactor += moveFactorSpeed * dt;
        UpdatePositionByClampFactor(MoveFromPosition, MoveToPosition, Math.Clamp(moveFactor, 0, 1));
    }

    public void UpdatePositionByClampFactor(Vec2 from, Vec2 to, float factor) =>
        SetPosition((1 - factor) * from.x + factor * to.x, (1 - factor) * from.y + factor * to.y);

    /// <returns>Whether the destination is reached; at the end of another segment the next one begins.</returns>
    public bool CheckPathEnd()
    {
        if (curPosition != MoveToPosition) return false;
        if (movePathIndex + 1 >= movePath.Length)
        {
            pathDestination.Init(curPosition);
            IsMoving = false;
            return true;
        }
        movePathIndex++;
        MoveFromPosition.Init(MoveToPosition);
        MoveToPosition.Init(movePath[movePathIndex]);
        InitValue();
        owner.BroadCastMove();
        return false;
    }

    /// <summary>Whether the path leads nowhere, so that it is worth asking again.</summary>
    public bool NeedUseBigPath(Vec2[] path) =>
        (owner.IsPlayer || owner.CurFsmStateType == FsmStateType.MONSTER_SEARCH) && path is [var from, var to] && from == to;

    // Without a way the player stays, and its run ends at once.
    Vec2[] FindPath(Vec2 from, Vec2 to)
    {
        // Copies: the path may hold the very points it was asked for, and these two change on the way.
        Vec2 start = from.Clone(), goal = to.Clone();
        var path = ZoneHost.Inst.GetPath(start, goal);
        if (path != null && NeedUseBigPath(path)) path = ZoneHost.Inst.GetPath(start, goal);
        return path is { Length: > 1 } ? path : StraightPath(from, from);
    }

    Vec2[] StraightPath(Vec2 from, Vec2 to)
    {
        straightPath[0].Init(from);
        straightPath[1].Init(to);
        return straightPath;
    }
}
