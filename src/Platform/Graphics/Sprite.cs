using System.Numerics;
using Platform.Core;

namespace Platform.Graphics;

/// <summary>A named part of a texture.</summary>
/// <remarks>Rectangles in pixels from the bottom left; borders and padding as (left, bottom, right, top).</remarks>
public sealed class Sprite : EngineObject
{
    /// <summary>Pixels for one unit of the world, where a sprite is drawn outside the interface.</summary>
    public const float PixelsPerUnit = 100;

    public Sprite(Texture texture, Vector2 corner, Vector2 size, Vector2? pivot = null, string name = "")
    {
        (Texture, Corner, Size, Pivot, Name) = (texture, corner, size, pivot ?? new Vector2(0.5f), name);
        Vector2 whole = new(texture.Width, texture.Height), low = corner / whole, high = (corner + size) / whole;
        Uv = new Vector4(low, high.X, high.Y);
    }

    public Sprite(Texture texture, string name = "") : this(texture, Vector2.Zero, new Vector2(texture.Width, texture.Height), null, name) { }

    public Texture Texture { get; }
    public Vector2 Corner { get; }
    public Vector2 Size { get; }
    /// <summary>As a share of the size.</summary>
    public Vector2 Pivot { get; }
    /// <summary>What keeps its size when the image is sliced.</summary>
    public Vector4 Border { get; init; }
    /// <summary>Clear edges that were cut away when the atlas was packed. Below zero: the picture stands out over its image, as a shadow does.</summary>
    public Vector4 Padding { get; init; }
    /// <summary>Pixels for one unit of the interface.</summary>
    public float Density { get; init; } = 1;
    /// <summary>In interface units, with what was cut away.</summary>
    public Vector2 Extent => (Size + new Vector2(Padding.X + Padding.Z, Padding.Y + Padding.W)) / Density;
    /// <summary>Texture coordinates of the edges: xMin, yMin, xMax, yMax.</summary>
    public Vector4 Uv { get; }
}
