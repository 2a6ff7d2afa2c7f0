using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Platform.Devices;
using Platform.Files;

namespace Packer;

/// <summary>The files of a folder, and which of them name which others.</summary>
sealed class Content
{
    static readonly string[] texts = [".template", ".scene", ".material", ".sheet", ".sprite", ".controller", ".clip", ".shaders"];

    readonly AssetFolder folder;
    readonly Dictionary<string, byte[]> read = [];
    readonly Dictionary<string, string[]> named = [];
    // One path without extension can mean several files.
    readonly ILookup<string, string> byName;

    public Content(string root)
    {
        if (!Directory.Exists(root)) throw new InvalidDataException($"there is no folder {root}");
        folder = new(root);
        Paths = [.. folder.Paths("")];
        byName = Paths.Select(static path => (Name: path, Path: path)).Concat(Paths.Select(static path => (Name: AssetPath.WithoutExtension(path), Path: path))).ToLookup(static pair => pair.Name, static pair => pair.Path);
    }

    /// <summary>With extensions, in the order of their characters.</summary>
    public IReadOnlyList<string> Paths { get; }

    public byte[] Bytes(string path) => read.TryGetValue(path, out var bytes) ? bytes : read[path] = folder.Read(path)!;

    /// <summary>The files that this one can't do without.</summary>
    public string[] NamedBy(string path) => named.TryGetValue(path, out var list) ? list : named[path] = [.. Find(path).Distinct().Where(other => other != path)];

    /// <summary>These files and all that they lead to.</summary>
    public HashSet<string> Closure(IEnumerable<string> roots)
    {
        HashSet<string> all = [];
        Stack<string> open = new(roots);
        while (open.TryPop(out var path))
            if (all.Add(path))
                foreach (var other in NamedBy(path)) open.Push(other);
        return all;
    }

    IEnumerable<string> Find(string path)
    {
        if (!texts.Contains(AssetPath.Extension(path)))
            return path.StartsWith("Shaders/", StringComparison.Ordinal) && path.EndsWith(".shader", StringComparison.Ordinal) ? Includes(path) : [];
        return Lines(path).SelectMany(Values);
    }

    // Whatever is the path of a file counts as one: that a text happens to be one costs little.
    IEnumerable<string> Values(string line)
    {
        line = line.Trim();
        if (line.StartsWith('#')) return [];
        if (line.StartsWith("- ", StringComparison.Ordinal)) line = line[2..];
        if (line.StartsWith("shader: ", StringComparison.Ordinal)) return byName[$"Shaders/{line[8..].Trim()}.shader"];
        return line[(line.IndexOf(": ", StringComparison.Ordinal) + 1)..].Split(',').SelectMany(value => byName[WithoutPart(value.Trim(' ', '"'))]);
    }

    IEnumerable<string> Includes(string path) =>
        Lines(path).Where(static line => line.StartsWith("@include ", StringComparison.Ordinal)).SelectMany(line => byName[$"Shaders/{line[9..].Trim()}.glsl"]);

    string[] Lines(string path) => new TextAsset(Bytes(path)).Text.Split('\n');

    static string WithoutPart(string value) => value.LastIndexOf('#') is > 0 and var mark ? value[..mark] : value;
}
