using System;
using System.Collections;
using System.Collections.Generic;
using System.Text.RegularExpressions;

namespace CommonUtility;

/// <summary>Finds and masks forbidden words in what players write, and judges names.</summary>
/// <remarks>All lengths and positions count UTF-16 units.</remarks>
public partial class WordChecker
{
    const int Units = char.MaxValue + 1;

    static readonly string[] starArr = BuildStars();

    readonly HashSet<string> wordList = [];
    readonly HashSet<string>.AlternateLookup<ReadOnlySpan<char>> words;
    readonly BitArray firstCharCheck = new(Units);
    readonly BitArray allCharCheck = new(Units);
    int maxLength;

    public WordChecker() => words = wordList.GetAlternateLookup<ReadOnlySpan<char>>();

    public WordChecker(string[]? badWords) : this() => AddBadWords(badWords);

    // \z, because $ would let a line feed pass at the end of a name.
    [GeneratedRegex(@"^[a-zA-Z0-9_一-龥]+\z", RegexOptions.CultureInvariant)]
    private static partial Regex reg { get; }

    public void AddOneBadWord(string? badWord)
    {
        if (string.IsNullOrEmpty(badWord)) return;
        var word = badWord.ToLowerInvariant();
        wordList.Add(word);
        maxLength = Math.Max(maxLength, word.Length);
        firstCharCheck[word[0]] = true;
        foreach (var unit in word)
            allCharCheck[unit] = true;
    }

    public void AddBadWords(string[]? badWords)
    {
        foreach (var word in badWords ?? [])
            AddOneBadWord(word);
    }

    public bool HasBadWord(string realtext)
    {
        int index = 0, length = 0;
        return FindNext(realtext.ToLowerInvariant(), ref index, ref length);
    }

    /// <summary>Masks the words in the order found: with "ab" and "abc" forbidden, "abcd" becomes "**cd".</summary>
    public string? FilterBadWord(string? realtext)
    {
        if (string.IsNullOrEmpty(realtext)) return realtext;
        var text = realtext.ToLowerInvariant();
        int index = 0, length = 0;
        while (FindNext(text, ref index, ref length))
        {
            var old = ChangeBadWordsToRightCase(realtext, text.Substring(index, length));
            if (old != "") realtext = realtext.Replace(old, GetStarChar(length));
        }
        return realtext;
    }

    public bool HasSpecialSymbol(string realtext) =>
        realtext.AsSpan().IndexOfAny("\n\r\t[]\"") >= 0 || realtext.Contains("  ");

    public bool CheckNameWord(string realtext) => reg.IsMatch(realtext.ToLowerInvariant());

    /// <summary>The width on screen: everything beyond ASCII counts double.</summary>
    public int GetWordLen(string realword)
    {
        var length = 0;
        foreach (var unit in realword.ToLowerInvariant())
            length += unit > 127 ? 2 : 1;
        return length;
    }

    public static string GetStarChar(int length) =>
        length <= 0 ? "" : length <= starArr.Length ? starArr[length - 1] : new string('*', length);

    /// <summary>The first stretch of the text that is the word in any letter case; "" when there is none.</summary>
    public static string ChangeBadWordsToRightCase(string realText, string badWord)
    {
        // Lower case on both sides, as in the search: some letters have a lower but no upper form in common.
        var index = realText.ToLowerInvariant().IndexOf(badWord.ToLowerInvariant(), StringComparison.Ordinal);
        return index < 0 ? "" : realText.Substring(index, badWord.Length);
    }

    // From the match at (index, length) to the next one: first longer words at the same place, then later places.
    bool FindNext(ReadOnlySpan<char> text, ref int index, ref int length)
    {
        for (; index < text.Length; index++, length = 0)
        {
            if (!firstCharCheck[text[index]]) continue;
            var longest = Math.Min(maxLength, text.Length - index);
            while (length < longest && allCharCheck[text[index + length]])
                if (words.Contains(text.Slice(index, ++length))) return true;
        }
        return false;
    }

    static string[] BuildStars()
    {
        var stars = new string[10];
        for (var i = 0; i < stars.Length; i++)
            stars[i] = new string('*', i + 1);
        return stars;
    }
}
