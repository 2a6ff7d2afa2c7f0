using System;
using System.Collections.Generic;
using System.Globalization;

namespace CommonUtility;

/// <summary>Numbers and lists of pairs from the text of a table cell, whatever the culture of the machine.</summary>
/// <remarks>The converters named To... answer 0 or false for a text they cannot read; the plain ones throw.</remarks>
public static class Parse
{
    public static bool TryInt(ReadOnlySpan<char> text, out int value) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out value);

    public static bool TryLong(ReadOnlySpan<char> text, out long value) =>
        long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out value);

    /// <summary>Refuses "NaN", "Infinity" and numbers beyond the range: they would poison every later result.</summary>
    public static bool TryFloat(ReadOnlySpan<char> text, out float value)
    {
        if (float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out value) && float.IsFinite(value))
            return true;
        value = 0;
        return false;
    }

    public static int Int(ReadOnlySpan<char> text) =>
        TryInt(text, out var value) ? value : throw new FormatException($"not an integer: \"{text}\"");

    public static float Float(ReadOnlySpan<char> text) =>
        TryFloat(text, out var value) ? value : throw new FormatException($"not a number: \"{text}\"");

    public static int ToInt(string? text) => TryInt(text, out var value) ? value : 0;

    public static int ToInt(char character) => character is >= '0' and <= '9' ? character - '0' : 0;

    public static float ToFloat(string? text) => TryFloat(text, out var value) ? value : 0;

    public static bool ToBool(string? text) => bool.TryParse(text, out var value) && value;

    public static List<KeyValuePair<int, int>> ParseInt_Int(string? text) => Pairs(text, ToInt, ToInt);

    public static List<KeyValuePair<int, float>> ParseInt_Float(string? text) => Pairs(text, ToInt, ToFloat);

    public static List<KeyValuePair<int, string>> ParseInt_String(string? text) => Pairs(text, ToInt, AsIs);

    public static List<KeyValuePair<string, int>> ParseString_Int(string? text) => Pairs(text, AsIs, ToInt);

    public static List<KeyValuePair<string, float>> ParseString_Float(string? text) => Pairs(text, AsIs, ToFloat);

    public static List<int[]> Parse_Arr_Int(string? text) =>
        Items(text, parts => new[] { ToInt(parts[0]), ToInt(parts[1]) });

    public static List<string[]> Parse_Arr_String(string? text) =>
        Items(text, parts => new[] { parts[0], parts[1] });

    static string AsIs(string text) => text;

    static List<KeyValuePair<K, V>> Pairs<K, V>(string? text, Func<string, K> key, Func<string, V> value) =>
        Items(text, parts => KeyValuePair.Create(key(parts[0]), value(parts[1])));

    static List<T> Items<T>(string? text, Func<string[], T> read)
    {
        var items = new List<T>();
        foreach (var item in StringSplit.GetArray("|", text))
            items.Add(read(StringSplit.TwoParts(item)));
        return items;
    }
}
