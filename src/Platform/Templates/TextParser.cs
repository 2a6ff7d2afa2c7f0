/*
 * Builds the tree of a template from plain lines by comparing their indents. Parse walks the lines
 * once, keeps the open parents on a stack and has ParseLine cut each line into key and value.
 * ParseLine and Split also serve ValueReader, for a field that follows a dash and for lists on one
 * line.
 */
using System;
using System.Collections.Generic;

namespace Platform.Templates;

/// <summary>Lines become a tree by their indentation in spaces. Empty lines and lines that begin with # say nothing.</summary>
static class TextParser
{
    public const string ObjectKey = "object", ItemKey = "-";

    public static TextNode Parse(string text)
    {
        TextNode root = new(0, "", null);
        // The root's -1 lies below every indent, so the popping stops there. With indents 0, 2, 2
        // the third line pops the second and becomes its sibling.
        Stack<(int Indent, TextNode Node)> above = new([(-1, root)]);
        var number = 0;
        foreach (var raw in text.AsSpan().EnumerateLines())
        {
            number++;
            ReadOnlySpan<char> line = raw.TrimEnd(), content = line.TrimStart(' ');
            if (content.IsEmpty || content[0] == '#') continue;
            if (content[0] == '\t') throw new TemplateError($"line {number}: indent with spaces");
            var indent = line.Length - content.Length;
            while (above.Peek().Indent >= indent) above.Pop();
            var node = ParseLine(number, content.ToString());
            above.Peek().Node.Children.Add(node);
            above.Push((indent, node));
        }
        return root;
    }

    public static TextNode ParseLine(int number, string content)
    {
        if (content == ItemKey || content.StartsWith("- ", StringComparison.Ordinal)) return new(number, ItemKey, Rest(content, 1));
        // An object without a name gets an empty text instead of null, since TemplateReader uses
        // the value unchecked.
        if (content == ObjectKey || content.StartsWith("object ", StringComparison.Ordinal)) return new(number, ObjectKey, Rest(content, ObjectKey.Length) ?? "");
        var colon = content.IndexOf(':');
        return colon < 0 ? new(number, content, null) : new(number, content[..colon].TrimEnd(), Rest(content, colon + 1));
    }

    /// <summary>At commas outside quotation marks. An empty text has no parts.</summary>
    public static List<string> Split(string text)
    {
        List<string> parts = [];
        var start = 0;
        var quoted = false;
        for (var i = 0; i < text.Length; i++)
        {
            // An escaped quotation mark must not end the quotation.
            if (text[i] == '\\' && quoted) i++;
            else if (text[i] == '"') quoted = !quoted;
            else if (text[i] == ',' && !quoted)
            {
                parts.Add(text[start..i].Trim());
                start = i + 1;
            }
        }
        // A comma at the end adds no item, but an empty place between commas does: "a,,b" has
        // three.
        var last = text[start..].Trim();
        if (last.Length > 0) parts.Add(last);
        return parts;
    }

    static string? Rest(string content, int from) => content[from..].Trim() is { Length: > 0 } rest ? rest : null;
}
