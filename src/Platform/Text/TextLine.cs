namespace Platform.Text;

/// <param name="First">First glyph.</param>
/// <param name="End">The glyph after the last; a line break belongs to no line.</param>
/// <param name="Top">Upper edge, y upwards from the top of the rectangle.</param>
public readonly record struct TextLine(int First, int End, float Left, float Width, float Top, int FirstIndex);
