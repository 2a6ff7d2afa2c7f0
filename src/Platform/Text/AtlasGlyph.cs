namespace Platform.Text;

/// <summary>Where a glyph lies in the atlas, and how it sits on its base line: all in pixels, y upwards.</summary>
/// <param name="Colored">Brings its own colours; only the text's opacity applies.</param>
public readonly record struct AtlasGlyph(int Page, short X, short Y, short Width, short Height, short Left, short Top, bool Colored)
{
    public bool IsEmpty => Width == 0;
}
