using System;
using System.Buffers;

namespace RapidXml;

/// <summary>The elements and attributes of one XML text, as indices into it. Element 0 is the document itself.</summary>
/// <remarks>
/// Forgives what hand-written tables contain (blank text before the declaration, repeated attributes, a second root,
/// "&lt;" in a value) and ignores a DOCTYPE, so a file can pull in nothing from outside. Text between tags is not kept.
/// </remarks>
sealed class XmlTree : IDisposable
{
    public struct Element
    {
        /// <summary>Where its name stands in the text.</summary>
        public int Start;
        public int Name, Parent, FirstChild, LastChild, NextSibling, ChildCount, FirstAttribute, AttributeCount;
    }

    // PERF: rented, as a large table needs megabytes of them, and only while it loads.
    public readonly Element[] Elements;
    public readonly XmlTags.Attribute[] Attributes;
    public readonly XmlTags Tags;
    int elementCount = 1;
    int attributeCount = 1;

    public XmlTree(string text)
    {
        Tags = new XmlTags(text);
        // Every element has a "<" and every attribute a "="; number 0 stands for none, and the end of a tag is written too.
        Elements = ArrayPool<Element>.Shared.Rent(text.AsSpan().Count('<') + 1);
        Attributes = ArrayPool<XmlTags.Attribute>.Shared.Rent(text.AsSpan().Count('=') + 2);
        Elements[0] = default;
        Attributes[0] = default;
        Read();
    }

    public ReadOnlySpan<XmlTags.Attribute> AttributesOf(int element) =>
        Attributes.AsSpan(Elements[element].FirstAttribute, Elements[element].AttributeCount);

    public void Dispose()
    {
        ArrayPool<Element>.Shared.Return(Elements);
        ArrayPool<XmlTags.Attribute>.Shared.Return(Attributes);
    }

    void Read()
    {
        var parent = 0;
        for (var more = true; more;)
        {
            more = Tags.NextTag(out var before);
            if (parent == 0 && before.Trim(" \t\r\n\uFEFF").Length > 0) throw Tags.Error("text outside of any element");
            if (more) parent = ReadTag(parent);
        }
        if (parent != 0) throw Tags.Error($"<{Tags.Name(Elements[parent].Name)}> is never closed");
    }

    /// <summary>Gives the element that the text after the tag belongs to.</summary>
    int ReadTag(int parent)
    {
        switch (Tags.Current)
        {
            case '?': Tags.SkipPast("?>"); return parent;
            case '!': Tags.SkipDeclaration(); return parent;
            case '/': return CloseElement(parent);
            default: return ReadElement(parent);
        }
    }

    int CloseElement(int element)
    {
        Tags.Position++;
        var name = Tags.ReadName();
        if (element == 0 || name != Elements[element].Name)
            throw Tags.Error($"</{Tags.Name(name)}> closes no open element");
        Tags.SkipSpace();
        Tags.Expect('>');
        return Elements[element].Parent;
    }

    int ReadElement(int parent)
    {
        var index = elementCount++;
        ref var owner = ref Elements[parent];
        if (owner.LastChild == 0) owner.FirstChild = index;
        else
            Elements[owner.LastChild].NextSibling = index;
        owner.LastChild = index;
        owner.ChildCount++;

        ref var element = ref Elements[index];
        element = new Element { Start = Tags.Position, Name = Tags.ReadName(), Parent = parent };
        var first = attributeCount;
        while (Tags.NextAttribute(out Attributes[attributeCount]))
            attributeCount++;
        if (attributeCount > first)
        {
            element.FirstAttribute = first;
            element.AttributeCount = attributeCount - first;
            Attributes[attributeCount - 1].IsLast = true;
        }
        if (Tags.Current == '>')
        {
            Tags.Position++;
            return index;
        }
        Tags.Position++;
        Tags.Expect('>');
        return parent;
    }
}
