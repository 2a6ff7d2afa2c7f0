using System;
using System.Collections.Generic;
using Platform.Devices;

namespace Gallery.Playing;

/// <summary>Pictures of a game that is drawn only for them.</summary>
/// <param name="take">Called after each drawn frame until it says that the picture was good enough to keep.</param>
public sealed class Album(Func<string, bool> take)
{
    /// <summary>So many of one panel, while somebody plays.</summary>
    const int Most = 4;

    readonly Dictionary<string, int> counts = [];
    readonly HashSet<string> seen = [];
    string? now;
    int number;

    public Wait Picture(string name) => new("a picture of " + name, () => IsTaken(name), float.MaxValue);

    /// <summary>Whether what a player sees now has its picture. Ask again after the next frame.</summary>
    public bool KnowsThis()
    {
        var panel = PanelKeys.Topmost();
        if (now != null) return IsTaken(now);
        if (panel == null || !seen.Add(panel.panelKey + Sight.Words(panel)) || counts.GetValueOrDefault(panel.panelKey) == Most) return true;
        return IsTaken(panel.panelKey);
    }

    public bool Has(string panel) => counts.ContainsKey(panel);

    bool IsTaken(string name)
    {
        if (now == null)
        {
            counts[name] = counts.GetValueOrDefault(name) + 1;
            now = name;
            return !(App.IsDrawn = true);
        }
        if (!take($"{number + 1:000} {name}")) return false;
        number++;
        now = null;
        return !(App.IsDrawn = false);
    }
}
