/*
 * Drives the frame loop for tests, either over a stretch of game time or through Patience until a
 * condition holds.
 */
using System;
using System.Runtime.CompilerServices;
using Helpers;
using Platform.Core;

namespace Platform.Tests;

static class Frames
{
    /// <summary>Runs frames while something outside the game works.</summary>
    public static void Until(Func<bool> holds, float delta = 0.001f, [CallerArgumentExpression(nameof(holds))] string wish = "") =>
        Patience.Until(holds, () => FrameLoop.Step(delta), wish: wish);

    public static void Run(float seconds, float delta = 0.02f)
    {
        // Rounded, because truncating a quotient just under a whole number would lose a frame.
        for (var i = (int)MathF.Round(seconds / delta); i > 0; i--) FrameLoop.Step(delta);
    }
}
