/*
 * Hands each step that a clip reports on to Tell, if set.
 */
using System;
using Platform.Core;

namespace Gallery.World;

public sealed class StepCounter : Component
{
    public Action<string>? Tell;

    /// <summary>Called by the clip.</summary>
    public void OnStep(string foot) => Tell?.Invoke(foot);
}
