using System;
using System.Diagnostics;
using System.Threading;
using Platform.Core;

namespace Platform.Tests;

static class Frames
{
    /// <summary>Runs frames while something outside the game works; fails after a minute, which a busy machine may need.</summary>
    public static void Until(Func<bool> condition, float delta = 0.001f)
    {
        for (var watch = Stopwatch.StartNew(); !condition(); Thread.Yield())
        {
            Assert.True(watch.Elapsed < TimeSpan.FromMinutes(1), "still waiting after a minute");
            FrameLoop.Step(delta);
        }
    }

    public static void Run(float seconds, float delta = 0.02f)
    {
        for (var i = (int)MathF.Round(seconds / delta); i > 0; i--) FrameLoop.Step(delta);
    }
}
