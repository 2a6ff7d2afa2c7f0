/// <summary>Breaks texts at white space after so many characters.</summary>
[Unbuilt]
public static class TextWrap
{
    public static string WordWrap(string text, int width) => text;
    /// <summary>The length of the piece that begins at a position.</summary>
    public static int BreakLine(string text, int pos, int max) => max;
}
