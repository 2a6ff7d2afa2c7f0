using System;
using System.Collections.Generic;
using System.Globalization;
using Platform.Core;

namespace Platform.Templates;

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
/// With "template: path" the object begins as a copy of another one; components and children that the copy has already
/// are changed instead of added, and a layer goes to the whole copy.
/// All objects and components are made before the first field is read, so references may point anywhere.
/// </summary>
sealed class TemplateReader(string file, Func<string, Type, EngineObject?> load)
{
    const string TemplateKey = "template";

    readonly List<(Component Component, TextNode Node)> pending = [];
    readonly HashSet<EngineObject> copied = [];

    public List<SceneObject> Roots { get; } = [];
    public List<string> Errors { get; } = [];

    public void Read(string text)
    {
        foreach (var node in TextParser.Parse(text).Children)
            if (node.Key == TextParser.ObjectKey) Build(node, null);
            else Errors.Add($"{file}({node.Line}): a file begins with \"object\", not with \"{node.Key}\"");
        foreach (var (component, node) in pending)
        {
            ValueReader values = new(new(component.Object, Roots, load));
            foreach (var field in node.Children)
                Try(field, component.Object, $"{component.GetType().Name}.{field.Key}", () => values.ReadMember(component, field));
        }
    }

    void Build(TextNode node, SceneObject? parent)
    {
        var o = Begin(node, parent);
        foreach (var line in node.Children)
        {
            if (line.Key == TemplateKey) continue;
            if (line.Key == TextParser.ObjectKey) Build(line, o);
            else Try(line, o, line.Key, () => ReadLine(line, o));
        }
    }

    SceneObject Begin(TextNode node, SceneObject? parent)
    {
        if (parent is not null && copied.Contains(parent) && parent.Transform.Find(node.Value!) is { } there && copied.Contains(there.Object)) return there.Object;
        SceneObject? o = null;
        if (node.Children.Find(line => line.Key == TemplateKey) is { } from)
        {
            if (load(from.Value ?? "", typeof(SceneObject)) is SceneObject source) o = new TreeCopier().Copy([source])[0];
            else Errors.Add($"{file}({from.Line}): {node.Value}: there is no template {from.Value}");
        }
        if (o is not null)
        {
            if (node.Value!.Length > 0) o.Name = node.Value;
            foreach (var component in o.AllInChildren<Component>(true)) copied.UnionWith([component, component.Object]);
        }
        o ??= new(node.Value!, typeof(Transform));
        if (parent is null) Roots.Add(o);
        else o.Transform.Attach(parent.Transform);
        return o;
    }

    void ReadLine(TextNode line, SceneObject o)
    {
        switch (line.Key)
        {
            case "active": o.SetActive((bool)ValueReader.Scalar(line.Value ?? "", typeof(bool))!); break;
            case "tag": o.Tag = line.Value ?? ""; break;
            case "layer":
                var layer = int.TryParse(line.Value, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : Layers.Number(line.Value ?? "");
                if (layer is < 0 or > 31) throw new TemplateError($"there is no layer {line.Value}");
                o.SetLayer(layer, copied.Contains(o));
                break;
            default:
                var type = ComponentTypes.Find(line.Key);
                var there = o.Get(type);
                // Every object has a transform already.
                pending.Add((there is not null && (there is Transform || copied.Contains(there)) ? there : o.AddSilently(type), line));
                break;
        }
    }

    void Try(TextNode at, SceneObject o, string what, Action step)
    {
        try { step(); }
        catch (Exception e)
        {
            var reason = e is TemplateError or FormatException or OverflowException ? e.Message : $"{e.GetType().Name}: {e.Message}";
            Errors.Add($"{file}({at.Line}): {o.Path}: {what}: {reason}");
        }
    }
}
