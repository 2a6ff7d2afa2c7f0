using System;
using System.Numerics;
using Platform.Graphics;

namespace Platform.Interface;

/// <summary>The picture of a mask, whose alpha softens what is cut at its edge. Only a plain picture can: one quad that is not turned in its own space.</summary>
sealed class SoftMask(Graphic graphic)
{
    // Its corners in its own space with the picture's coordinates there.
    Vector4 place, uv;

    public Texture? Texture { get; private set; }

    /// <summary>After the mask's mesh was built.</summary>
    public void Measure()
    {
        var mesh = graphic.Mesh;
        Texture = mesh.VertexCount == 4 && mesh.Parts.Count == 0 ? graphic.MainTexture : null;
        if (!Texture) return;
        QuadVertex low = mesh[0], high = mesh[2];
        place = new Vector4(low.Position.X, low.Position.Y, high.Position.X, high.Position.Y);
        uv = new Vector4(low.Uv, high.Uv.X, high.Uv.Y);
        if (mesh[1].Position != new Vector3(place.X, place.W, 0) || MathF.Abs(place.Z - place.X) < 1e-3f || MathF.Abs(place.W - place.Y) < 1e-3f) Texture = null;
    }

    /// <summary>Two rows that lead from a place in the world to the picture.</summary>
    public (Vector4 U, Vector4 V) FromWorld()
    {
        var m = graphic.Transform.WorldToLocal;
        float x = (uv.Z - uv.X) / (place.Z - place.X), y = (uv.W - uv.Y) / (place.W - place.Y);
        return (new Vector4(m.M11, m.M21, m.M31, m.M41 - place.X) * x + new Vector4(0, 0, 0, uv.X),
            new Vector4(m.M12, m.M22, m.M32, m.M42 - place.Y) * y + new Vector4(0, 0, 0, uv.Y));
    }
}
