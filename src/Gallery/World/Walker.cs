using System.Numerics;
using Platform.Core;

namespace Gallery.World;

/// <summary>The player's character, reduced to its way: it goes straight to the points that the stick asks for.</summary>
sealed class Walker : PCActor
{
    /// <summary>The longest time without a report to the server, in seconds, while it was led.</summary>
    public float LongestSilence { get; private set; }
    /// <summary>How often it came to rest on a blocked cell.</summary>
    public int Strayed { get; private set; }
    public float Way { get; private set; }

    Vector3 goal, sent;
    float silence;

    public override SceneObject? GetModelRoot() => Object;

    public void Stand(Vector3 place)
    {
        fsmManager ??= new(this);
        (Position.x, Position.y) = (place.X, place.Z);
        Transform.Position = goal = place;
    }

    // After the stick has asked.
    protected override void OnLateUpdate()
    {
        if (NET.GAME_REQ.mLastMovePoint is { X: > 0 } asked) goal = asked with { Y = 0 };
        var way = goal - Transform.Position;
        var step = Info.speed * Time.Delta;
        var isThere = way.Length() <= step;
        if (way.Length() > .001f) Transform.LookAt(goal);
        Transform.Position = isThere ? goal : Transform.Position + Vector3.Normalize(way) * step;
        (Position.x, Position.y) = (Transform.Position.X, Transform.Position.Z);
        Way += isThere ? way.Length() : step;
        if (isThere && !MapManager.Inst.IsWalkable(goal)) Strayed++;
        Count(!isThere && PLAYER.IsUsingJoystick);
    }

    void Count(bool isLed)
    {
        var isSilent = sent == NET.GAME_REQ.mLastSendPoint && isLed;
        sent = NET.GAME_REQ.mLastSendPoint;
        silence = isSilent ? silence + Time.Delta : 0;
        if (silence > LongestSilence) LongestSilence = silence;
    }
}
