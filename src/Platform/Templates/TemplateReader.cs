namespace Platform.Templates;

using System;
using System.Collections.Generic;
using System.Globalization;
using Platform.Objects;

/// <summary>
/// Makes objects of a text:
/// <code>
/// object Panel
///   layer: UI
///   RectTransform
///     SizeDelta: 300, 200
///   object Close
///     active: false
///     Button
///       OnClick: @:LoginPanel.Close
/// </code>
/// Below "object" stand "active", "layer" and "tag", then components with their fields, then child objects.
/// All objects and components are made before the first field is read, so references may point anywhere.
/// </summary>
sealed class TemplateReader(string file, Func<string, Type, EngineObject?> load)
{
    readonly List<(Component Component, TextNode Node)> pending = [];

    public List<SceneObject> Roots { get; } = [];
    public List<string> Errors { get; } = [];

    public void Read(string text)
    {
        foreach (TextNode node in TextParser.Parse(text).Children)
            if (node.Key == TextParser.ObjectKey) Build(node, null);
            else Errors.Add($"{file}({node.Line}): a file begins with \"object\", not with \"{node.Key}\"");
        foreach ((Component component, TextNode node) in pending)
        {
            ValueReader values = new(new(component.Object, Roots, load));
            foreach (TextNode field in node.Children)
                Try(field, component.Object, $"{component.GetType().Name}.{field.Key}", () => values.ReadMember(component, field));
        }
    }

    void Build(TextNode node, SceneObject? parent)
    {
        SceneObject o = new(node.Value!, typeof(Transform));
        if (parent is null) Roots.Add(o);
        else o.Transform.Attach(parent.Transform);
        foreach (TextNode line in node.Children)
        {
            if (line.Key == TextParser.ObjectKey) Build(line, o);
            else Try(line, o, line.Key, () => ReadLine(line, o));
        }
    }

    void ReadLine(TextNode line, SceneObject o)
    {
        switch (line.Key)
        {
            case "active": o.SetActive((bool)ValueReader.Scalar(line.Value ?? "", typeof(bool))!); break;
            case "tag": o.Tag = line.Value ?? ""; break;
            case "layer":
                o.Layer = int.TryParse(line.Value, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : Layers.Number(line.Value ?? "");
                if (o.Layer is >= 0 and < 32) break;
                o.Layer = 0;
                throw new TemplateError($"there is no layer {line.Value}");
            default:
                Type type = ComponentTypes.Find(line.Key);
                // The transform that every object has already.
                pending.Add((type == typeof(Transform) ? o.Transform : o.AddSilently(type), line));
                break;
        }
    }

    void Try(TextNode at, SceneObject o, string what, Action step)
    {
        try { step(); }
        catch (Exception e)
        {
            string reason = e is TemplateError or FormatException or OverflowException ? e.Message : $"{e.GetType().Name}: {e.Message}";
            Errors.Add($"{file}({at.Line}): {o.Path}: {what}: {reason}");
        }
    }
}
