using System.Numerics;

namespace Platform.Graphics;

/// <summary>Draws whole pictures through materials.</summary>
public sealed class PictureBrush(Painter painter)
{
    static readonly int mainTexture = ShaderProperty.Id("_MainTex");

    readonly PropertyBlock values = new();
    readonly Mesh sheet = NewSheet();

    /// <summary>What the camera has drawn so far.</summary>
    public RenderTexture Picture { get; internal set; } = null!;

    /// <summary>Over all of the target, or of the window, or over a part of it.</summary>
    public void Draw(Texture? source, RenderTexture? target, Material material, int pass = 0, PixelRect? area = null)
    {
        painter.SetTarget(target, area);
        values.Clear();
        if (source is not null) values.Set(mainTexture, source);
        painter.Draw(sheet, material.Shader.Passes[pass], material, values, Matrix4x4.Identity);
    }

    static Mesh NewSheet()
    {
        var m = new Mesh("Sheet");
        m.SetPositions([new(-1, -1, 0), new(-1, 1, 0), new(1, 1, 0), new(1, -1, 0)]);
        m.SetUvs([new(0, 0), new(0, 1), new(1, 1), new(1, 0)]);
        m.SetTriangles([0, 1, 2, 0, 2, 3]);
        return m;
    }
}
