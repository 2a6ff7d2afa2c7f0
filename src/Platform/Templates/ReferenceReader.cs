using System;
using System.Collections.Generic;
using Platform.Core;

namespace Platform.Templates;

/// <summary>
/// "@" is the root of the own tree, "@A/B" a child of it, "@." the object itself, "@./A" a child of that,
/// "@/Root/A" counts from the roots of the scene. ":Type" behind it names one of the object's components.
/// Any other text is the path of an asset.
/// </summary>
sealed class ReferenceReader(SceneObject self, IReadOnlyList<SceneObject> roots, Func<string, Type, EngineObject?> load)
{
    public EngineObject Read(string text, Type type)
    {
        if (!text.StartsWith('@')) return Asset(text, type);
        var colon = text.IndexOf(':');
        var target = Target(colon < 0 ? text[1..] : text[1..colon]);
        if (colon >= 0) return target.Get(ComponentTypes.Find(text[(colon + 1)..])) ?? throw new TemplateError($"{target.Path} has no {text[(colon + 1)..]}");
        return Part(target, type);
    }

    EngineObject Asset(string path, Type type)
    {
        // A field may want one component of another template.
        var part = typeof(Component).IsAssignableFrom(type);
        var asset = load(path, part ? typeof(SceneObject) : type) ?? throw new TemplateError($"there is no {type.Name} {path}");
        return part ? Part((SceneObject)asset, type) : asset;
    }

    SceneObject Target(string path)
    {
        if (path.Length == 0) return self.Transform.Root.Object;
        if (path == ".") return self;
        Transform? found;
        if (path.StartsWith("./", StringComparison.Ordinal)) found = self.Transform.Find(path[2..]);
        else if (path[0] == '/') found = FromRoots(path[1..]);
        else found = self.Transform.Root.Find(path);
        return found?.Object ?? throw new TemplateError($"there is no object @{path}");
    }

    Transform? FromRoots(string path)
    {
        var slash = path.IndexOf('/');
        var name = slash < 0 ? path : path[..slash];
        foreach (var root in roots)
            if (root.Name == name) return slash < 0 ? root.Transform : root.Transform.Find(path[(slash + 1)..]);
        return null;
    }

    static EngineObject Part(SceneObject o, Type type) =>
        type.IsAssignableFrom(typeof(SceneObject)) ? o : o.Get(type) ?? throw new TemplateError($"{o.Path} has no {type.Name}");
}
