namespace Platform.Text;

/// <param name="Advance">Width of the character as a share of the font size.</param>
public readonly record struct FontGlyph(FontFace Face, ushort Id, float Advance);
