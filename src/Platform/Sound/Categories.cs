using System;
using System.Collections.Generic;
using Platform.Core;

namespace Platform.Sound;

/// <summary>Volumes that all cues of a category share, 0 to 1; 1 until set.</summary>
public static class Categories
{
    static readonly Dictionary<string, float> volumes = [];

    static Categories() => FrameLoop.Resetting += volumes.Clear;

    public static float Volume(string category) => volumes.GetValueOrDefault(category, 1);
    public static void SetVolume(string category, float volume) => volumes[category] = Math.Clamp(volume, 0, 1);
}
