using System.IO;
using Message.Gate.Protocol.GateC;

/// <summary>Frames of a kept battle that wait for their time.</summary>
sealed class ReplayFrames
{
    /// <summary>Milliseconds; no battle is silent for so long.</summary>
    const int LongestGap = 300_000;

    readonly Queue<MSG_ZGC_BATTLE_FPS> frames = [];
    int lastTime;

    public int Count => frames.Count;
    public bool HasBegun { get; private set; }

    /// <exception cref="InvalidDataException">The frame would hold up the others for ever.</exception>
    public void Add(MSG_ZGC_BATTLE_FPS frame)
    {
        if (frame.ElapsedTime - (long)lastTime > LongestGap) throw new InvalidDataException($"after {lastTime} ms comes a frame of {frame.ElapsedTime} ms");
        lastTime = Math.Max(lastTime, frame.ElapsedTime);
        HasBegun = true;
        frames.Enqueue(frame);
    }

    /// <param name="time">Milliseconds.</param>
    public bool TryTake(float time, out MSG_ZGC_BATTLE_FPS frame) => frames.TryPeek(out frame!) && frame.ElapsedTime <= time && frames.TryDequeue(out frame!);
}
