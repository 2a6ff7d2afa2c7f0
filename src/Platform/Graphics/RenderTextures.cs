namespace Platform.Graphics;

using System.Collections.Generic;
using Platform.Objects;

/// <summary>Pictures for a moment: given back, they serve the next who asks for the same kind.</summary>
public static class RenderTextures
{
    static readonly List<RenderTexture> free = [];

    public static RenderTexture Take(int width, int height, bool depth = true, int samples = 1, PixelFormat format = PixelFormat.Rgba32)
    {
        for (int i = free.Count - 1; i >= 0; i--)
        {
            RenderTexture t = free[i];
            if (!t) free.RemoveAt(i);
            else if (t.Width == width && t.Height == height && t.HasDepth == depth && t.Samples == samples && t.Format == format)
            {
                free.RemoveAt(i);
                return t;
            }
        }
        return new RenderTexture("Temporary", width, height, depth, samples, format);
    }

    public static void Give(RenderTexture? texture)
    {
        if (texture.Exists() && !free.Contains(texture)) free.Add(texture);
    }

    /// <summary>After a change of size or quality nobody asks for the old ones again.</summary>
    public static void Trim()
    {
        foreach (RenderTexture t in free) Objects.DestroyNow(t);
        free.Clear();
    }
}
