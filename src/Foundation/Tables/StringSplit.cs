using System;
using System.Collections.Generic;

namespace CommonUtility;

/// <summary>Cells that pack several values: "|" stands between items, ":" between the parts of one.</summary>
public static class StringSplit
{
    static readonly char[] itemChar = ['|'];
    static readonly char[] splitChar = [':'];
    static readonly char[] argumentChars = ['|', ','];

    public static string[] GetArray(string separator, string? inputString) =>
        string.IsNullOrEmpty(inputString) ? [] : inputString.Split(separator, StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Like <see cref="GetArray"/>, but keeps the empty pieces.</summary>
    public static string[] GetArrayContainNune(string separator, string? inputString) =>
        string.IsNullOrEmpty(inputString) ? [] : inputString.Split(separator);

    public static List<int> GetInts(string? resourceString)
    {
        var numbers = new List<int>();
        foreach (var piece in Pieces(resourceString, itemChar))
            numbers.Add(Parse.Int(piece));
        return numbers;
    }

    /// <summary>"1:2|3:4" as a map, each value multiplied by <paramref name="num"/>; a repeated key is an error.</summary>
    public static Dictionary<int, int> GetKVPairs(string? resourceStr, int num)
    {
        var pairs = new Dictionary<int, int>();
        foreach (var item in Pieces(resourceStr, itemChar))
        {
            var parts = TwoParts(item);
            pairs.Add(Parse.Int(parts[0]), num * Parse.Int(parts[1]));
        }
        return pairs;
    }

    /// <summary>The values of "label:value" items; the labels are for the reader of the table.</summary>
    public static string[] GetArgs(string? argsString)
    {
        var items = Pieces(argsString, argumentChars);
        for (var i = 0; i < items.Length; i++)
            items[i] = TwoParts(items[i])[1].Trim();
        return items;
    }

    /// <summary>"growth:base"; a single number is the base. What is no number counts as 0.</summary>
    public static KeyValuePair<float, float> ParseToFloatPair(string? str)
    {
        if (string.IsNullOrEmpty(str)) return default;
        var parts = str.Split(splitChar);
        return parts.Length == 1
            ? new(0, Parse.ToFloat(parts[0]))
            : new(Parse.ToFloat(parts[0]), Parse.ToFloat(parts[1]));
    }

    internal static string[] TwoParts(string item)
    {
        var parts = Pieces(item, splitChar);
        return parts.Length >= 2 ? parts : throw new FormatException($"two parts expected: \"{item}\"");
    }

    static string[] Pieces(string? text, char[] separators) =>
        string.IsNullOrEmpty(text) ? [] : text.Split(separators, StringSplitOptions.RemoveEmptyEntries);
}
