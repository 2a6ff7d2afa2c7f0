using System;

namespace RapidXml;

/// <summary>Owns one parsed document. What was read from it is valid until it is disposed.</summary>
public sealed class RapidXmlParser : IDisposable
{
    XmlTree? tree;

    internal XmlTree Tree => tree ?? throw new ObjectDisposedException(nameof(RapidXmlParser));

    /// <summary>Parses the text; a malformed one is an error that names the line.</summary>
    public void Load(string InContent)
    {
        Dispose();
        tree = new XmlTree(InContent);
    }

    /// <summary>The first top-level element, or the first of that name.</summary>
    public NodeElement FirstNode(string? InName = null) => new NodeElement(this, 0).FirstNode(InName);

    public void Dispose()
    {
        tree?.Dispose();
        tree = null;
    }
}
