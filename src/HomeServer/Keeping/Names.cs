namespace HomeServer;

/// <summary>Which names a character may have.</summary>
sealed class Names
{
    /// <summary>Width on screen: a Chinese character counts two.</summary>
    const int Shortest = 2, Longest = 14;

    readonly WordChecker words;

    public Names(string contentFolder)
    {
        var file = Path.Combine(contentFolder, "XML", "Client", "WordCheck.txt");
        words = new(File.Exists(file) ? [.. File.ReadLines(file).Select(line => line.Trim())] : []);
    }

    public ErrorCode Check(string name)
    {
        if (words.GetWordLen(name) is < Shortest or > Longest) return ErrorCode.NameLength;
        // The sign of kelvin is a k in small letters: with it a stranger could look like somebody else.
        if (!words.CheckNameWord(name) || name.Contains('\u212A')) return ErrorCode.SpecWord;
        return words.HasBadWord(name) ? ErrorCode.BadWord : ErrorCode.Success;
    }
}
