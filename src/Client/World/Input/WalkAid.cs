/// <summary>Beside the stick: leads along walls whoever walks against one, and lets the server hear of ways along the axes of the map.</summary>
public class WalkAid : Script
{
    /// <summary>So little is a new point for the server, and none for the eye.</summary>
    const float Nudge = .001f;
    /// <summary>Of the angle between the stick and a wall along which it still leads.</summary>
    const float LeastCosine = .5f;

    PlayerJoystick walker = null!;

    // After the walker, whom it sets right.
    protected override void OnCreate()
    {
        walker = Object.Get<PlayerJoystick>()!;
        Object.Get<Joystick>()!.OnTouchMove += Help;
    }

    void Help(Vector2 direction)
    {
        var way = PlayerJoystick.ToWorld(direction);
        if (walker.FindTarget(way) is not { } ahead) return;
        if (!MapManager.Inst.IsWalkable(ahead))
        {
            SlideAlongWalls(way);
            return;
        }
        var target = MakeNew(ahead);
        if (target != ahead) NET.GAME_REQ.Move(target);
    }

    // The axes of the map lead along walls: the nearer one first, the other if it isn't far off.
    void SlideAlongWalls(Vector3 way)
    {
        Vector3 alongX = new(MathF.Sign(way.X), 0, 0), alongZ = new(0, 0, MathF.Sign(way.Z));
        var isNearX = MathF.Abs(way.X) >= MathF.Abs(way.Z);
        foreach (var axis in (ReadOnlySpan<Vector3>)[isNearX ? alongX : alongZ, isNearX ? alongZ : alongX])
        {
            if (Vector3.Dot(axis, way) < LeastCosine || walker.FindTarget(axis) is not { } aside || !MapManager.Inst.IsWalkable(aside)) continue;
            NET.GAME_REQ.Move(MakeNew(aside));
            return;
        }
    }

    // A point counts as new only if both its coordinates are: along an axis of the map the server would hear of nothing.
    static Vector3 MakeNew(Vector3 target)
    {
        var sent = NET.GAME_REQ.mLastSendPoint;
        if (MathF.Abs(target.X - sent.X) <= NET.GAME_REQ.mSendMoveDeltaTime) target.X = Beside(target with { X = sent.X + Nudge }) ? sent.X + Nudge : sent.X - Nudge;
        if (MathF.Abs(target.Z - sent.Z) <= NET.GAME_REQ.mSendMoveDeltaTime) target.Z = Beside(target with { Z = sent.Z + Nudge }) ? sent.Z + Nudge : sent.Z - Nudge;
        return target;

        static bool Beside(Vector3 point) => MapManager.Inst.IsWalkable(point);
    }
}
