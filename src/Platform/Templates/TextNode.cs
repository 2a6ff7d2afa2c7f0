using System.Collections.Generic;

namespace Platform.Templates;

/// <summary>A line of a template with the deeper lines below it: "Key: value", "Key" or "- value".</summary>
sealed class TextNode(int line, string key, string? value)
{
    public int Line { get; } = line;
    public string Key { get; } = key;
    /// <summary>None when nothing stands behind the key.</summary>
    public string? Value { get; } = value;
    public List<TextNode> Children { get; } = [];
}
