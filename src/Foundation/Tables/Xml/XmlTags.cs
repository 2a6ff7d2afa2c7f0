using System;
using System.Buffers;
using System.Collections.Generic;
using System.IO;
using System.Net;

namespace RapidXml;

/// <summary>Reads an XML text tag by tag, from any position. Names are numbered in the order they are met, from 1.</summary>
sealed class XmlTags(string text)
{
    public struct Attribute
    {
        public int Name, Start, Length;
        public bool IsLast;
    }

    static readonly SearchValues<char> nameEnds = SearchValues.Create(" \t\r\n=/>\"'<");

    readonly List<string> names = [""];
    readonly Dictionary<string, int> nameIndex = [];
    readonly List<int> followers = [0];
    int lastName;

    public int Position { get; set; }

    public int NameCount => names.Count;

    public char Current => Position < text.Length ? text[Position] : throw Error("unexpected end of the file");

    public string Name(int name) => names[name];

    /// <summary>The number of a name, or -1 when nothing that was read is called so.</summary>
    public int FindName(string name) => nameIndex.GetValueOrDefault(name, -1);

    public ReadOnlySpan<char> Raw(in Attribute attribute) => text.AsSpan(attribute.Start, attribute.Length);

    public string Value(in Attribute attribute)
    {
        var value = Raw(attribute);
        return value.Contains('&') ? WebUtility.HtmlDecode(value.ToString()) : value.ToString();
    }

    /// <summary>Goes behind the next "&lt;"; gives the text before it, or all the rest when there is none.</summary>
    public bool NextTag(out ReadOnlySpan<char> before)
    {
        before = text.AsSpan(Position);
        var length = before.IndexOf('<');
        if (length < 0) return false;
        before = before[..length];
        Position += length + 1;
        return true;
    }

    // PERF: a name is mostly followed by the same one as the last time.
    public int ReadName()
    {
        var rest = text.AsSpan(Position);
        var name = followers[lastName];
        var guess = names[name];
        if (name == 0 || rest.Length <= guess.Length || !nameEnds.Contains(rest[guess.Length]) || !rest.StartsWith(guess))
            followers[lastName] = name = NumberOf(rest[..Math.Max(0, rest.IndexOfAny(nameEnds))]);
        Position += names[name].Length;
        return lastName = name;
    }

    /// <summary>The next attribute of a start tag whose name was read; false at the end of the tag.</summary>
    public bool NextAttribute(out Attribute attribute)
    {
        attribute = default;
        SkipSpace();
        if (Current is '/' or '>') return false;
        attribute.Name = ReadName();
        SkipSpace();
        Expect('=');
        SkipSpace();
        var quote = Current;
        if (quote is not ('"' or '\'')) throw Error($"the value of {names[attribute.Name]} has no quotes");
        attribute.Start = ++Position;
        attribute.Length = text.AsSpan(Position).IndexOf(quote);
        if (attribute.Length < 0) throw Error($"the value of {names[attribute.Name]} has no end");
        Position += attribute.Length + 1;
        return true;
    }

    /// <summary>Skips a comment, a CDATA section or a DOCTYPE.</summary>
    public void SkipDeclaration()
    {
        var rest = text.AsSpan(Position);
        if (rest.StartsWith("!--")) SkipPast("-->");
        else if (rest.StartsWith("![CDATA[")) SkipPast("]]>");
        else
            SkipDoctype();
    }

    public void SkipSpace()
    {
        while (Current is ' ' or '\t' or '\r' or '\n')
            Position++;
    }

    public void SkipPast(string end)
    {
        var length = text.AsSpan(Position).IndexOf(end);
        if (length < 0) throw Error($"\"{end}\" is missing");
        Position += length + end.Length;
    }

    public void Expect(char expected)
    {
        if (Current != expected) throw Error($"\"{expected}\" expected");
        Position++;
    }

    public InvalidDataException Error(string message)
    {
        var line = 1 + text.AsSpan(0, Math.Min(Position, text.Length)).Count('\n');
        return new InvalidDataException($"line {line}: {message}");
    }

    int NumberOf(ReadOnlySpan<char> name)
    {
        if (name.IsEmpty) throw Error("a name is missing");
        if (nameIndex.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(name, out var number)) return number;
        names.Add(name.ToString());
        followers.Add(0);
        return nameIndex[names[^1]] = names.Count - 1;
    }

    void SkipDoctype()
    {
        for (var depth = 0; Current != '>' || depth > 0; Position++)
            if (Current == '[') depth++;
            else if (Current == ']') depth--;
            else if (Current is '"' or '\'')
            {
                var quote = text[Position++];
                while (Current != quote)
                    Position++;
            }
        Position++;
    }
}
