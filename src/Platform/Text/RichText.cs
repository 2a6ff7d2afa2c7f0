/*
 * Divides a text into runs that point back into it by start and length, so the source keeps its
 * tags and its numbering. Parse goes from one "<" to the next, lets Split take the tag apart and
 * closes the current run only when the tag is known. Colours nest on a stack, whereas links do
 * not: one number stands for the open link, and -1 for none.
 */
using System;
using System.Collections.Generic;
using Platform.Maths;

namespace Platform.Text;

/// <summary>
/// Cuts a text at its tags: <c>&lt;color=#RRGGBB&gt;</c> (also #RGB, #RRGGBBAA and names), <c>&lt;link="id"&gt;</c>,
/// <c>&lt;sprite name="x"&gt;</c>, <c>&lt;sprite=3&gt;</c>. What is no such tag stays text.
/// </summary>
static class RichText
{
    /// <summary>
    /// Counted from behind the "&lt;" up to and including the "&gt;", which bounds the search after
    /// a stray "&lt;".
    /// </summary>
    const int LongestTag = 128;

    static readonly Dictionary<string, Color32> names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["black"] = new(0, 0, 0), ["blue"] = new(0, 0, 255), ["cyan"] = new(0, 255, 255), ["gray"] = new(128, 128, 128),
        ["grey"] = new(128, 128, 128), ["green"] = new(0, 128, 0), ["lime"] = new(0, 255, 0), ["magenta"] = new(255, 0, 255),
        ["orange"] = new(255, 165, 0), ["purple"] = new(128, 0, 128), ["red"] = new(255, 0, 0), ["white"] = new(255, 255, 255),
        ["yellow"] = new(255, 255, 0),
    };

    /// <param name="links">Receives the id of every link, in the order in which they open.</param>
    public static void Parse(string text, List<TextRun> runs, List<string> links)
    {
        runs.Clear();
        links.Clear();
        var colors = new Stack<Color32>();
        int start = 0, link = -1;
        for (var at = text.IndexOf('<'); at >= 0; at = at < text.Length ? text.IndexOf('<', at) : -1)
        {
            var rest = text.AsSpan(at + 1, Math.Min(LongestTag, text.Length - at - 1));
            var end = rest.IndexOf('>');
            if (end < 0 || !Split(rest[..end], out var name, out var value))
            {
                at++;
                continue;
            }
            // Made before the switch, because the text in front of the tag still has the old
            // colour and link.
            TextRun before = new(start, at - start, colors.Count > 0 ? colors.Peek() : null, link);
            var known = true;
            string? picture = null;
            switch (name)
            {
                // A colour that cannot be read falls through to the default case, so its tag stays
                // visible as text.
                case "color" when TryColor(value, out var color): colors.Push(color); break;
                case "/color": colors.TryPop(out _); break;
                case "link": link = links.Count; links.Add(value.ToString()); break;
                case "/link": link = -1; break;
                case "sprite": picture = value.ToString(); break;
                default: known = false; break;
            }
            // Two more for the brackets: "<color=red>" at 0 has its end at 9, and the text goes on
            // at 11.
            var next = at + end + 2;
            if (known)
            {
                if (before.Length > 0) runs.Add(before);
                // The picture's run covers the characters of its own tag, which gives it a place
                // in the source.
                if (picture != null) runs.Add(new TextRun(at, next - at, before.Color, before.Link, picture));
                // Only a known tag moves the start; an unknown one remains part of the run that is
                // still open.
                start = next;
                at = next;
            }
            else at++;
        }
        if (start < text.Length) runs.Add(new TextRun(start, text.Length - start, colors.Count > 0 ? colors.Peek() : null, link));
    }

    static bool TryColor(ReadOnlySpan<char> text, out Color32 color)
    {
        if (!text.StartsWith("#")) return names.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(text, out color);
        var known = Color.TryParse(text, out var parsed);
        color = parsed;
        return known;
    }

    // "color=red", "link=\"a b\"", "sprite name=\"x\"", "sprite=\"sheet\" name=\"x\"" and "/color" all fit: the last value counts.
    static bool Split(ReadOnlySpan<char> tag, out ReadOnlySpan<char> name, out ReadOnlySpan<char> value)
    {
        var end = tag.IndexOfAny(' ', '=');
        name = end < 0 ? tag : tag[..end];
        // The last sign counts for sprites, so that name wins over sheet; the first one counts
        // elsewhere, so that the id in link="a=b" keeps its own.
        var equals = name is "sprite" ? tag.LastIndexOf('=') : tag.IndexOf('=');
        value = equals < 0 ? default : tag[(equals + 1)..].Trim().Trim('"').Trim('\'');
        // A closing tag must stand bare and an opening one needs a value: "</color>" passes,
        // "<color>" stays text.
        return name.StartsWith("/") ? end < 0 : !value.IsEmpty;
    }
}
