using System;
using System.Collections.Generic;
using Platform.Core;

namespace Platform.Files;

/// <summary>Which bundle needs which others. Text of lines "bundle: needed, needed".</summary>
public sealed class BundleManifest : EngineObject
{
    readonly Dictionary<string, string[]> direct = [];

    public BundleManifest(string text)
    {
        foreach (var line in text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var colon = line.IndexOf(':');
            if (colon < 0) throw new FormatException($"\"{line}\" is no line of a manifest");
            direct[line[..colon].Trim()] = line[(colon + 1)..].Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        }
    }

    public IReadOnlyCollection<string> Bundles => direct.Keys;

    /// <summary>Everything the bundle needs, also by way of others; what others need comes before them.</summary>
    public string[] AllDependencies(string bundle)
    {
        List<string> all = [];
        HashSet<string> met = [bundle];
        Collect(bundle, all, met);
        return [.. all];
    }

    void Collect(string bundle, List<string> all, HashSet<string> met)
    {
        foreach (var needed in direct.GetValueOrDefault(bundle, []))
        {
            if (!met.Add(needed)) continue;
            Collect(needed, all, met);
            all.Add(needed);
        }
    }
}
