namespace Platform.Text;

/// <summary>Where a line may end: at spaces, and between Chinese signs except at punctuation that clings to its word.</summary>
static class LineBreaks
{
    const string ClingsToWordBefore = ",.;:!?)]}%'\"，。、；：！？）》」』】〉〕…—～·％’”";
    const string ClingsToWordAfter = "([{（《「『【〈〔‘“";

    public static bool IsAllowed(int before, int after)
    {
        if (IsSpace(before)) return true;
        if (IsSpace(after) || Has(ClingsToWordBefore, after) || Has(ClingsToWordAfter, before)) return false;
        return before == '-' || IsWide(before) || IsWide(after);
    }

    public static bool IsSpace(int rune) => rune is ' ' or '\t' or 0x3000;

    static bool Has(string signs, int rune) => rune <= char.MaxValue && signs.Contains((char)rune);

    // From the radicals to the end of the Chinese, Japanese and Korean blocks, full-width forms, pictures and rare signs.
    static bool IsWide(int rune) => rune is >= 0x2E80 and < 0xD800 or >= 0xF900 and < 0xFB00 or >= 0xFE30 and < 0xFFE7 or >= 0x1F000;
}
