using System;
using System.Collections.Generic;
using Platform.Core;

namespace Platform.Graphics;

/// <summary>Pictures for a moment: given back, they serve the next who asks for the same kind.</summary>
public static class RenderTextures
{
    // After a change of size or quality nobody asks for the old ones again.
    const int Patience = 120;
    // While the window's edge is pulled, each frame asks for another one.
    const int MostSizes = 8;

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
        DropOldSizes();
    }

    static void DropOldSizes()
    {
        Span<(int, int)> kept = stackalloc (int, int)[MostSizes];
        var sizes = 0;
        for (var i = free.Count - 1; i >= 0; i--)
        {
            var size = (free[i].Texture.Width, free[i].Texture.Height);
            if (kept[..sizes].Contains(size)) continue;
            if (sizes < MostSizes) kept[sizes++] = size;
            else Drop(i);
        }
    }

    static void Drop(int index)
    {
        if (free[index].Texture.IsUsable) Objects.DestroyNow(free[index].Texture);
        free.RemoveAt(index);
    }

    /// <summary>Once a frame.</summary>
    internal static void Age()
    {
        for (var i = free.Count - 1; i >= 0; i--)
        {
            // The count begins anew with the clock.
            if (free[i].Since > Time.FrameCount || Time.FrameCount - free[i].Since >= Patience) Drop(i);
        }
    }
}
