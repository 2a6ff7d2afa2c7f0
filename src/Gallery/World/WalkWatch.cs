using System.Numerics;
using Platform.Core;

namespace Gallery.World;

/// <summary>Looks where the player's character goes, and whether the server hears of it.</summary>
sealed class WalkWatch : Script
{
    /// <summary>The longest time without a report to the server, in seconds, while it was led.</summary>
    public float LongestSilence { get; private set; }
    /// <summary>How often it stood on a blocked cell.</summary>
    public int Strayed { get; private set; }
    public float Way { get; private set; }

    Vector3 before, sent;
    float silence;

    protected override void OnStart() => before = PLAYER.CurrentActor!.Transform.Position;

    protected override void OnLateUpdate()
    {
        var now = PLAYER.CurrentActor!.Transform.Position;
        var isMoving = now != before;
        Way += Vector3.Distance(before, now);
        if (!isMoving && !MapManager.Inst.IsWalkable(now)) Strayed++;
        before = now;
        var isSilent = sent == NET.GAME_REQ.mLastSendPoint && isMoving && PLAYER.IsUsingJoystick;
        sent = NET.GAME_REQ.mLastSendPoint;
        silence = isSilent ? silence + Time.Delta : 0;
        if (silence > LongestSilence) LongestSilence = silence;
    }
}
