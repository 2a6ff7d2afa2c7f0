using System.Collections.Generic;
using Platform.Core;

namespace Platform.Graphics;

/// <summary>Pictures for a moment: given back, they serve the next who asks for the same kind.</summary>
public static class RenderTextures
{
    // After a change of size or quality nobody asks for the old ones again.
    const int Patience = 120;

    static readonly List<(RenderTexture Texture, int Since)> free = [];

    /// <summary>Its content is what the last user left.</summary>
    public static RenderTexture Take(int width, int height, bool depth = true, int samples = 1, PixelFormat format = PixelFormat.Rgba32)
    {
        for (var i = free.Count - 1; i >= 0; i--)
        {
            var t = free[i].Texture;
            if (!t || !t.IsUsable || t.Width != width || t.Height != height || t.HasDepth != depth || t.Samples != samples || t.Format != format) continue;
            free.RemoveAt(i);
            t.IsSolid = false;
            return t;
        }
        return new RenderTexture("Temporary", width, height, depth, samples, format);
    }

    public static void Give(RenderTexture? texture)
    {
        if (!texture.Exists()) return;
        foreach ((var t, _) in free)
        {
            if (ReferenceEquals(t, texture)) return;
        }
        free.Add((texture, Time.FrameCount));
    }

    /// <summary>Once a frame.</summary>
    internal static void Age()
    {
        for (var i = free.Count - 1; i >= 0; i--)
        {
            // The count begins anew with the clock.
            if (free[i].Since <= Time.FrameCount && Time.FrameCount - free[i].Since < Patience) continue;
            if (free[i].Texture.IsUsable) Objects.DestroyNow(free[i].Texture);
            free.RemoveAt(i);
        }
    }
}
