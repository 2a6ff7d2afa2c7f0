using Platform.Graphics;

namespace Platform.Text;

/// <summary>How a text is set: everything but its colours and its room.</summary>
/// <param name="Size">Height of the font in interface units.</param>
/// <param name="LineSpacing">Factor on the font's own line height.</param>
/// <param name="Tags">Read colour, link and picture tags.</param>
/// <param name="Truncate">Leave out lines that do not fit into the height.</param>
public readonly record struct TextFormat(Font Font, float Size, float LineSpacing, TextAlign Align, bool Wrap, bool Tags, bool Truncate,
    SpriteSheet? Pictures);
