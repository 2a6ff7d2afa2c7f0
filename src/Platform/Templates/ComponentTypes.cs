using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using Platform.Core;

namespace Platform.Templates;

/// <summary>Component classes of all loaded assemblies, by bare or full name.</summary>
public static class ComponentTypes
{
    static readonly Dictionary<string, List<Type>> table = [];
    static readonly HashSet<Assembly> known = [];

    /// <summary>The first template would otherwise wait for this. Nothing may read templates meanwhile.</summary>
    public static void Prepare() => Scan();

    internal static Type Find(string name)
    {
        if (!table.ContainsKey(name)) Scan();
        var types = table.GetValueOrDefault(name);
        if (types is null) throw new TemplateError($"there is no component {name}");
        if (types.Count > 1) throw new TemplateError($"{name} can be {string.Join(" or ", types.Select(t => t.FullName))}: give the full name");
        return types[0];
    }

    static void Scan()
    {
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies()) Scan(assembly);
    }

    static void Scan(Assembly assembly)
    {
        if (!known.Add(assembly) || assembly.IsDynamic) return;
        var seen = assembly.GetReferencedAssemblies();
        if (assembly != typeof(Component).Assembly && !seen.Any(a => a.Name == typeof(Component).Assembly.GetName().Name)) return;
        foreach (var type in assembly.GetTypes())
        {
            if (type.IsAbstract || type.IsGenericType || !typeof(Component).IsAssignableFrom(type)) continue;
            Add(type.Name, type);
            if (type.FullName != type.Name) Add(type.FullName!, type);
        }
        // A part of the game that no code has touched yet is not loaded by itself.
        foreach (var name in seen)
            if (!name.Name!.StartsWith("System", StringComparison.Ordinal)) Scan(Assembly.Load(name));
    }

    static void Add(string name, Type type)
    {
        if (table.TryGetValue(name, out var types)) types.Add(type);
        else table[name] = [type];
    }
}
