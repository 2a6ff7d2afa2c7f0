/// <summary>Index letters by which lists of names are put in order.</summary>
public static class StringCompare
{
    // Each letter stands for the characters below its boundary. The boundaries don't rise, so the first that fits counts.
    const string boundaries = "八嚓咑妸发旮铪讥咔垃呒拏噢妑七亽仨他哇夕丫帀咗";
    const string letters = "ABCDEFGHJKLMNOPQRSTWXYZ";

    /// <summary>One index character for each character; none for an empty text.</summary>
    public static string? UtilIndexCode(string? IndexTxt) =>
        string.IsNullOrEmpty(IndexTxt) ? null : string.Create(IndexTxt.Length, IndexTxt, static (code, text) =>
        {
            for (var i = 0; i < code.Length; i++) code[i] = IndexOf(text[i]);
        });

    public static char GetOneIndex(string str) => IndexOf(str[0]);

    public static char GetGbkX(char str)
    {
        if (str < '吖') return str;
        for (var i = 0; i < boundaries.Length; i++)
            if (str < boundaries[i]) return letters[i];
        return str;
    }

    static char IndexOf(char c) => c < 256 ? c : GetGbkX(c);
}
