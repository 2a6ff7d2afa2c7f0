using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;

namespace Runner;

/// <summary>Lists what bears the mark [Unbuilt].</summary>
public sealed class UnbuiltCommand : Command
{
    const BindingFlags Declared = BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    public override string Form => "unbuilt [FOLDER]";
    public override string Help => "which bodies are still empty, in all sources or below src/Client/Net";

    public override int Run(Arguments given)
    {
        var folder = (given[0] ?? "").Replace('\\', '/').Trim('/');
        var found = OwnAssemblies().SelectMany(Marked).Where(m => $"/{m.File}".Contains($"/{folder}{(folder == "" ? "" : "/")}")).Distinct()
            .OrderBy(m => m.File, StringComparer.Ordinal).ThenBy(m => m.Line).ToList();
        foreach (var (file, line, name) in found) Console.WriteLine($"{file}:{line}  {name}");
        Console.WriteLine($"{found.Count} unbuilt");
        return 0;
    }

    /// <summary>Where the mark stands, and what it stands on: "Class.Member", or "Class" for the whole of it.</summary>
    public static IEnumerable<(string File, int Line, string Name)> Marked(Assembly assembly) =>
        from type in assembly.GetTypes()
        from member in type.GetMembers(Declared).Where(m => m is not Type).Prepend(type)
        from mark in member.GetCustomAttributesData()
        // Each project has a mark of its own, so only the name is the same.
        where mark.AttributeType.Name == "UnbuiltAttribute"
        let file = ((string)mark.ConstructorArguments[0].Value!).Replace('\\', '/')
        select (file[(file.LastIndexOf("/src/", StringComparison.Ordinal) + 1)..], (int)mark.ConstructorArguments[1].Value!,
            member == type ? Name(type) : $"{Name(type)}.{(member is ConstructorInfo ? Name(type) : member.Name)}");

    // Only ours come with their symbols.
    static IEnumerable<Assembly> OwnAssemblies() =>
        Directory.GetFiles(AppContext.BaseDirectory, "*.pdb").Select(file => Path.ChangeExtension(file, ".dll")).Where(File.Exists).Select(Assembly.LoadFrom);

    static string Name(Type type) => (type.DeclaringType is { } outer ? Name(outer) + "." : "") + type.Name.Split('`')[0];
}
