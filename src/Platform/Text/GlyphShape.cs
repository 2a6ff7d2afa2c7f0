namespace Platform.Text;

/// <summary>What one picture in the atlas shows.</summary>
/// <param name="Pixels">Font size on the screen.</param>
/// <param name="Outline">Width of the border around the sign, in quarters of a pixel; 0 is the sign itself.</param>
readonly record struct GlyphShape(int Face, ushort Id, ushort Pixels, ushort Outline);
