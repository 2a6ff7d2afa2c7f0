using Platform.Graphics;
using Platform.Maths;

namespace Platform.Text;

/// <summary>One character or picture of a text that is set. Origin: top left of its rectangle, y upwards.</summary>
public struct PlacedGlyph
{
    public FontGlyph Glyph;
    public int Rune;
    /// <summary>Left end on the base line.</summary>
    public float X, Y;
    public float Advance;
    public Color32? Color;
    public Sprite? Picture;
    public int Link;
    /// <summary>Place and number of the characters in the source text.</summary>
    public int Index, Length;
}
