using System;
using System.Buffers;
using System.Collections.Generic;
using System.IO;
using System.Net;

namespace RapidXml;

/// <summary>The elements and attributes of one XML text, as indices into it. Element 0 is the document itself.</summary>
/// <remarks>
/// Forgives what hand-written tables contain (blank text before the declaration, repeated attributes, a second root,
/// "&lt;" in a value) and ignores a DOCTYPE, so a file can pull in nothing from outside. Text between tags is not kept.
/// </remarks>
sealed class XmlTree
{
    public struct Element
    {
        public int Name, Parent, FirstChild, LastChild, NextSibling, ChildCount, FirstAttribute, AttributeCount;
    }

    public struct Attribute
    {
        public int Name, Start, Length;
        public bool IsLast;
    }

    static readonly SearchValues<char> nameEnds = SearchValues.Create(" \t\r\n=/>\"'<");

    readonly string text;
    readonly List<string> names = [""];
    readonly Dictionary<string, int> nameIndex = [];
    readonly Dictionary<string, int>.AlternateLookup<ReadOnlySpan<char>> nameLookup;
    int position;
    int likely;

    public readonly Element[] Elements;
    public readonly Attribute[] Attributes;
    int elementCount = 1;
    int attributeCount = 1;

    public XmlTree(string text)
    {
        this.text = text;
        // Every element has a "<" and every attribute a "="; number 0 stands for none, and a guess may look one further.
        Elements = new Element[text.AsSpan().Count('<') + 1];
        Attributes = new Attribute[text.AsSpan().Count('=') + 2];
        nameLookup = nameIndex.GetAlternateLookup<ReadOnlySpan<char>>();
        Read();
    }

    public int NameCount => names.Count;

    public string Name(int name) => names[name];

    /// <summary>The number of a name, or -1 when nothing in the document is called so.</summary>
    public int FindName(string name) => nameIndex.GetValueOrDefault(name, -1);

    public ReadOnlySpan<Attribute> AttributesOf(int element) =>
        Attributes.AsSpan(Elements[element].FirstAttribute, Elements[element].AttributeCount);

    public ReadOnlySpan<char> Raw(in Attribute attribute) => text.AsSpan(attribute.Start, attribute.Length);

    public string Value(in Attribute attribute)
    {
        var value = Raw(attribute);
        return value.Contains('&') ? WebUtility.HtmlDecode(value.ToString()) : value.ToString();
    }

    void Read()
    {
        var parent = 0;
        while (true)
        {
            var length = text.AsSpan(position).IndexOf('<');
            if (parent == 0 && text.AsSpan(position, length < 0 ? text.Length - position : length).Trim(" \t\r\n\uFEFF").Length > 0)
                throw Error("text outside of any element");
            if (length < 0)
                break;
            position += length + 1;
            switch (Current)
            {
                case '?': SkipPast("?>"); break;
                case '!': ReadDeclaration(); break;
                case '/': parent = CloseElement(parent); break;
                default: parent = ReadElement(parent); break;
            }
        }
        if (parent != 0)
            throw Error($"<{names[Elements[parent].Name]}> is never closed");
    }

    char Current => position < text.Length ? text[position] : throw Error("unexpected end of the file");

    void ReadDeclaration()
    {
        var rest = text.AsSpan(position);
        if (rest.StartsWith("!--"))
            SkipPast("-->");
        else if (rest.StartsWith("![CDATA["))
            SkipPast("]]>");
        else
            SkipDoctype();
    }

    void SkipDoctype()
    {
        for (var depth = 0; Current != '>' || depth > 0; position++)
            if (Current == '[')
                depth++;
            else if (Current == ']')
                depth--;
            else if (Current is '"' or '\'')
            {
                var quote = text[position++];
                while (Current != quote)
                    position++;
            }
        position++;
    }

    int CloseElement(int element)
    {
        position++;
        var name = ReadName();
        if (element == 0 || name != Elements[element].Name)
            throw Error($"</{names[name]}> closes no open element");
        SkipSpace();
        Expect('>');
        return Elements[element].Parent;
    }

    /// <summary>Reads a start tag; gives the element that the text after it belongs to.</summary>
    int ReadElement(int parent)
    {
        var index = elementCount++;
        ref var owner = ref Elements[parent];
        likely = Elements[owner.LastChild].FirstAttribute;
        if (owner.LastChild == 0)
            owner.FirstChild = index;
        else
            Elements[owner.LastChild].NextSibling = index;
        owner.LastChild = index;
        owner.ChildCount++;

        ref var element = ref Elements[index];
        element.Name = ReadName();
        element.Parent = parent;
        element.FirstAttribute = attributeCount;
        SkipSpace();
        while (Current is not ('/' or '>'))
        {
            ReadAttribute();
            SkipSpace();
        }
        element.AttributeCount = attributeCount - element.FirstAttribute;
        if (element.AttributeCount > 0)
            Attributes[attributeCount - 1].IsLast = true;
        else
            element.FirstAttribute = 0;
        if (text[position++] == '>')
            return index;
        Expect('>');
        return parent;
    }

    void ReadAttribute()
    {
        var name = ReadAttributeName();
        SkipSpace();
        Expect('=');
        SkipSpace();
        var quote = Current;
        if (quote is not ('"' or '\''))
            throw Error($"the value of {names[name]} has no quotes");
        var length = text.AsSpan(++position).IndexOf(quote);
        if (length < 0)
            throw Error($"the value of {names[name]} has no end");
        Attributes[attributeCount++] = new Attribute { Name = name, Start = position, Length = length };
        position += length + 1;
    }

    // PERF: a row mostly has the same attributes as the one before it.
    int ReadAttributeName()
    {
        var guess = names[Attributes[likely].Name];
        var rest = text.AsSpan(position);
        if (guess != "" && rest.Length > guess.Length && rest[guess.Length] == '=' && rest.StartsWith(guess))
        {
            position += guess.Length;
            return Attributes[likely++].Name;
        }
        var name = ReadName();
        if (name == Attributes[likely].Name)
            likely++;
        return name;
    }

    int ReadName()
    {
        var length = text.AsSpan(position).IndexOfAny(nameEnds);
        if (length <= 0)
            throw Error("a name is missing");
        var name = text.AsSpan(position, length);
        position += length;
        if (nameLookup.TryGetValue(name, out var index))
            return index;
        names.Add(name.ToString());
        nameIndex.Add(names[^1], names.Count - 1);
        return names.Count - 1;
    }

    void SkipSpace()
    {
        while (Current is ' ' or '\t' or '\r' or '\n')
            position++;
    }

    void SkipPast(string end)
    {
        var length = text.AsSpan(position).IndexOf(end);
        if (length < 0)
            throw Error($"\"{end}\" is missing");
        position += length + end.Length;
    }

    void Expect(char expected)
    {
        if (Current != expected)
            throw Error($"\"{expected}\" expected");
        position++;
    }

    InvalidDataException Error(string message)
    {
        var line = 1 + text.AsSpan(0, Math.Min(position, text.Length)).Count('\n');
        return new InvalidDataException($"line {line}: {message}");
    }
}
