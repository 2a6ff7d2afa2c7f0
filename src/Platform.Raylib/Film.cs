using System;
using Platform.Devices;

namespace Platform.Raylib;

/// <summary>Takes pictures at even distances from a game whose clock waits for them. What lies between them is played, but not drawn. All times are in seconds.</summary>
public sealed class Film(float from, float to, float every, Action<RaylibWindow, float> take)
{
    const float LongestStep = 1f / 30;

    readonly int steps = Math.Max(1, (int)MathF.Ceiling(every / LongestStep - .01f));
    int frame;

    /// <summary>How long each frame has to last.</summary>
    public float Step => every / steps;

    int First => (int)MathF.Round(from / Step);
    bool IsTaken => frame >= First && (frame - First) % steps == 0;

    /// <summary>After each frame; the film's time begins with the first call.</summary>
    /// <returns>False once all pictures are taken.</returns>
    public bool Advance(RaylibWindow window)
    {
        App.TargetFrameRate = 0;
        if (App.IsDrawn && IsTaken) take(window, frame * Step);
        frame++;
        App.IsDrawn = IsTaken;
        return frame * Step <= to + Step / 2;
    }
}
