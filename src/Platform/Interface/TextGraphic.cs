using System;
using System.Numerics;
using Platform.Core;
using Platform.Graphics;
using Platform.Maths;
using Platform.Text;

namespace Platform.Interface;

/// <summary>What plain and rich texts share. Tags colour parts of the text in both.</summary>
public abstract class TextGraphic : Graphic, ILayoutElement
{
    static readonly TextLayout scratch = new();

    readonly TextLayout layout = new();
    // What the layout was made for.
    Vector2 setRoom = new(-1);
    Vector2? preferred;
    float preferredFor;

    public string Text { get => field; set => Change(ref field, value ?? ""); } = "";
    /// <summary>None takes the default one.</summary>
    public Font? Font { get; set => Change(ref field, value); }
    /// <summary>In interface units.</summary>
    public float FontSize { get; set => Change(ref field, value); } = 24;
    public float LineSpacing { get; set => Change(ref field, value); } = 1;
    public TextAlign Align { get; set => Change(ref field, value); }
    /// <summary>Break lines that are longer than the rectangle; else they run over its edge.</summary>
    public bool Wraps { get; set => Change(ref field, value); } = true;
    /// <summary>Leave out lines below the rectangle.</summary>
    public bool Truncates { get; set => Change(ref field, value); }
    /// <summary>Read tags; off shows them as they are written.</summary>
    public bool ReadsTags { get; set => Change(ref field, value); } = true;
    /// <summary>Width of the border around the signs, in interface units; 0 for none.</summary>
    public float OutlineWidth { get; set => SetLook(ref field, value); }
    public Color32 OutlineColor { get; set => SetLook(ref field, value); } = new(0, 0, 0);

    public float MinWidth => 0;
    /// <summary>On one line for each line of the text.</summary>
    public float PreferredWidth => Measure(float.MaxValue).X;
    public float FlexibleWidth => -1;
    public float MinHeight => 0;
    /// <summary>At the present width.</summary>
    public float PreferredHeight => Measure(Wraps ? RectTransform.Size.X : float.MaxValue).Y;
    public float FlexibleHeight => -1;
    public int LayoutPriority => 0;

    internal override bool SnapsToPixels => true;
    private protected virtual SpriteSheet? Pictures => null;

    /// <summary>The lines as they are shown, up to date.</summary>
    public TextLayout Lines
    {
        get
        {
            var room = RectTransform.Size;
            if (setRoom == room) return layout;
            layout.Build(Text, Format, room);
            setRoom = room;
            return layout;
        }
    }

    /// <summary>How many characters of a text could be seen here, in the lines that fit into the given room.</summary>
    public int CountVisible(string text, Vector2 room)
    {
        scratch.Build(text, Format with { Truncate = true }, room);
        return scratch.VisibleCharacters;
    }

    TextFormat Format => new(Font.OrNull() ?? Font.Default, FontSize, LineSpacing, Align, Wraps, ReadsTags, Truncates, Pictures);

    /// <summary>From the rectangle's own space to that of its lines, which begins at the upper left.</summary>
    internal Vector2 ToLines(Vector2 local) => local - new Vector2(RectTransform.Rect.X, RectTransform.Rect.Max.Y);
    internal Vector2 FromLines(Vector2 point) => point + new Vector2(RectTransform.Rect.X, RectTransform.Rect.Max.Y);

    protected override void OnPopulateMesh(MeshBuilder mesh)
    {
        // One unit of the mesh is one unit of the interface, one texel one pixel of the screen.
        var scale = Math.Max(0.01f, Canvas?.ScaleFactor ?? 1);
        var pixels = Math.Max(1, (int)MathF.Round(FontSize * scale));
        if (FontSize <= 0 || Text.Length == 0) return;
        var color = VertexColor;
        if (OutlineWidth > 0)
        {
            var outline = OutlineColor with { A = (byte)(OutlineColor.A * color.A / 255) };
            foreach (ref readonly var glyph in Visible) AddGlyph(mesh, glyph, pixels, scale, outline, OutlineWidth * scale);
        }
        foreach (ref readonly var glyph in Visible)
        {
            var own = glyph.Color is { } tagged ? (Color32)(tagged * Tint) with { A = (byte)(tagged.A * color.A / 255) } : color;
            if (glyph.Picture is { } picture) AddPicture(mesh, glyph, picture, own.A);
            else AddGlyph(mesh, glyph, pixels, scale, own, 0);
        }
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        setRoom = new(-1);
    }

    ReadOnlySpan<PlacedGlyph> Visible => Lines.Lines.Count == 0 ? default : Lines.Glyphs[..Lines.Lines[^1].End];

    void AddGlyph(MeshBuilder mesh, in PlacedGlyph glyph, int pixels, float scale, Color32 color, float outline)
    {
        if (glyph.Picture is not null || glyph.Advance <= 0) return;
        // The largest signs are drawn smaller than they are shown.
        var drawn = Math.Min(pixels, GlyphAtlas.LargestSign);
        var stretch = pixels / (float)drawn;
        var at = GlyphAtlas.Find(glyph.Glyph, drawn, outline / stretch);
        if (at.IsEmpty) return;
        mesh.UseTexture(GlyphAtlas.Page(at.Page));
        var pen = FromLines(new Vector2(glyph.X, glyph.Y)) * scale;
        var min = (new Vector2(MathF.Round(pen.X), MathF.Round(pen.Y)) + new Vector2(at.Left, at.Top - at.Height) * stretch) / scale;
        var uv = new Vector4(at.X, at.Y, at.X + at.Width, at.Y + at.Height) / GlyphAtlas.PageSize;
        mesh.AddQuad(min, min + new Vector2(at.Width, at.Height) * stretch / scale, uv, at.Colored ? Color32.White with { A = color.A } : color);
    }

    void AddPicture(MeshBuilder mesh, in PlacedGlyph glyph, Sprite picture, byte alpha)
    {
        mesh.UseTexture(picture.Texture);
        var min = FromLines(new Vector2(glyph.X, glyph.Y - FontSize * 0.15f));
        mesh.AddQuad(min, min + new Vector2(glyph.Advance, FontSize), picture.Uv, Color32.White with { A = alpha });
    }

    Vector2 Measure(float width)
    {
        if (preferred is { } known && preferredFor == width) return known;
        scratch.Build(Text, Format with { Truncate = false, Align = TextAlign.UpperLeft }, new Vector2(width, 0));
        preferredFor = width;
        // A hair more than measured, or the last word would wrap for a rounding error.
        Vector2 size = new(scratch.Width + 0.01f, scratch.Height);
        preferred = size;
        return size;
    }

    private protected void Change<T>(ref T field, T value)
    {
        if (System.Collections.Generic.EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        setRoom = new(-1);
        preferred = null;
        SetVerticesDirty();
        SetLayoutDirty();
    }
}
