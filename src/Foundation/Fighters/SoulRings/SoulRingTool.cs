/*
 * Maps a soul ring's age to a colour and a growth factor. Colour ranges are read from their table
 * on first use and kept in a static list until LibraryCaches resets; the factor comes from a
 * shared SoulRingScript.
 */
using System.Collections.Generic;
using DataProperty;
using ServerShared;

/// <summary>What the age of a soul ring decides: its colour and its strength.</summary>
public static class SoulRingTool
{
    const int DefaultColor = 1;

    static readonly SoulRingScript script = new();
    static List<(int color, int minYear, int maxYear)>? soulRingColor;

    /// <summary>
    /// Dropping the list makes the next colour lookup read the table again.
    /// </summary>
    static SoulRingTool() => LibraryCaches.OnReset(() => soulRingColor = null);

    public static int GetSoulRingColorByYear(int year)
    {
        // Both ends of a range count, and the first matching row wins, so row order matters where
        // ranges overlap.
        foreach (var (color, minYear, maxYear) in soulRingColor ??= ReadColors())
            if (minYear <= year && year <= maxYear) return color;
        return DefaultColor;
    }

    /// <summary>Always a whole number.</summary>
    public static float GetNatureGrowthFactor(int year) => script.GetNatureGrowthFactor(year);

    static List<(int, int, int)> ReadColors()
    {
        var colors = new List<(int, int, int)>();
        // Without the table the list stays empty and is kept as such, so ages get DefaultColor
        // until the next reset.
        if (DataListManager.Inst.GetDataList("SoulRingColor") is { } table)
            foreach (var (_, row) in table)
                colors.Add((row.GetInt("Color"), row.GetInt("MinYear"), row.GetInt("MaxYear")));
        return colors;
    }
}
