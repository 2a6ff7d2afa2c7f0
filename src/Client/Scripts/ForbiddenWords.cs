/// <summary>Finds listed words in what players write, whatever their case. The lists are kept by first character.</summary>
static class ForbiddenWords
{
    /// <param name="list">One word a line.</param>
    public static Dictionary<char, List<string>> Parse(string list)
    {
        var words = new Dictionary<char, List<string>>();
        foreach (var line in list.ToLowerInvariant().Split('\n'))
        {
            var word = line.Trim('\r');
            // An empty word would be found everywhere.
            if (word.Length == 0) continue;
            if (!words.TryGetValue(word[0], out var same)) words.Add(word[0], same = []);
            same.Add(word);
        }
        return words;
    }

    public static bool Contains(Dictionary<char, List<string>> words, string text)
    {
        text = text.ToLowerInvariant();
        for (var i = 0; i < text.Length; i++)
            if (Find(words, text, i) != null) return true;
        return false;
    }

    /// <summary>The text in small letters with stars for the words, or none if it holds none.</summary>
    public static string? Mask(Dictionary<char, List<string>> words, string text)
    {
        var masked = text.ToLowerInvariant().ToCharArray();
        var lower = new string(masked);
        var found = false;
        for (var i = 0; i < lower.Length; i++)
        {
            if (Find(words, lower, i) is not { } word) continue;
            Array.Fill(masked, '*', i, word.Length);
            i += word.Length - 1;
            found = true;
        }
        return found ? new string(masked) : null;
    }

    static string? Find(Dictionary<char, List<string>> words, string text, int at)
    {
        if (!words.TryGetValue(text[at], out var same)) return null;
        foreach (var word in same)
            if (string.CompareOrdinal(text, at, word, 0, word.Length) == 0) return word;
        return null;
    }
}
