using System.Globalization;
using System.Linq;
using System.Text.RegularExpressions;

/// <summary>Fills "{0}", "{1,8}" and "{2:F2}" in texts of scripts.</summary>
static partial class PlaceholderText
{
    const int MostText = 1 << 26;

    /// <exception cref="FormatException">A brace too much, an argument too few, or more digits than any text needs.</exception>
    public static string Format(string text, IEnumerable<object?> arguments)
    {
        if (TooMuch().IsMatch(text)) throw new FormatException("a width has at most three digits, a precision two");
        object?[] values = [.. arguments.Select(Whole)];
        // Each placeholder may take all texts, or a width.
        if (text.AsSpan().Count('{') * (1000 + values.OfType<string>().Sum(value => (long)value.Length)) > MostText) throw new FormatException("the text would be too long");
        return string.Format(CultureInfo.InvariantCulture, text, values);
    }

    // 14/2 comes from a script as 7.0, which formats for whole numbers refuse.
    static object? Whole(object? value) => value is double number && number == Math.Floor(number) && Math.Abs(number) < 1e15 ? (long)number : value;

    // Two braces in a row are only text.
    [GeneratedRegex(@"(?<!\{)(\{\{)*\{\s*\d+\s*(,\s*-?\s*\d{4,}|(,[^:{}]*)?:\s*[A-Za-z]\d{3,})")]
    private static partial Regex TooMuch();
}
