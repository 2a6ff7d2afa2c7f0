using System.Text;

/// <summary>Breaks texts at white space after so many characters.</summary>
public static class TextWrap
{
    const string _newline = "\n";

    /// <param name="width">In UTF-16 units; below 1 the text stays as it is.</param>
    public static string WordWrap(string text, int width)
    {
        if (width < 1) return text;
        StringBuilder wrapped = new(text.Length + text.Length / width);
        var lines = text.Split(_newline);
        for (var i = 0; i < lines.Length; i++)
        {
            if (i > 0) wrapped.Append(_newline);
            Wrap(lines[i], width, wrapped);
        }
        return wrapped.ToString();
    }

    /// <summary>The length of the piece that begins at a position: up to the last white space, or all of it within a long word.</summary>
    public static int BreakLine(string text, int pos, int max)
    {
        var end = Math.Min(pos + max, text.Length) - 1;
        while (end >= pos && !char.IsWhiteSpace(text[end])) end--;
        if (end < pos) return max;
        while (end >= pos && char.IsWhiteSpace(text[end])) end--;
        return end - pos + 1;
    }

    static void Wrap(string line, int width, StringBuilder wrapped)
    {
        var pos = 0;
        while (line.Length - pos > width)
        {
            var length = BreakLine(line, pos, width);
            wrapped.Append(line, pos, length);
            pos += length;
            while (pos < line.Length && char.IsWhiteSpace(line[pos])) pos++;
            if (pos < line.Length) wrapped.Append(_newline);
        }
        wrapped.Append(line, pos, line.Length - pos);
    }
}
