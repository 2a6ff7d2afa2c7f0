using System.Collections.Generic;

namespace Platform.Graphics;

/// <summary>Names of shader values as numbers, the same for the whole run.</summary>
public static class ShaderProperty
{
    static readonly Dictionary<string, int> ids = [];
    static readonly List<string> names = [];

    public static int Id(string name)
    {
        if (ids.TryGetValue(name, out var id)) return id;
        names.Add(name);
        return ids[name] = names.Count - 1;
    }

    public static string Name(int id) => names[id];
}
