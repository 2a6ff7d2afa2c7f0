/*
 * Maps layer names to numbers from 0 to 31 and to bit masks, through one shared table.
 */
using System;

namespace Platform.Core;

/// <summary>Names of the 32 layers. The program sets its own at start.</summary>
public static class Layers
{
    static readonly string[] names = NewNames();

    /// <summary>-1 for an unknown name.</summary>
    public static int Number(string name) => name.Length == 0 ? -1 : Array.IndexOf(names, name);
    /// <summary>
    /// Only the low five bits count, so 37 reads as layer 5; Set does not wrap and throws outside 0
    /// to 31.
    /// </summary>
    public static string Name(int layer) => names[layer & 31];
    public static void Set(int layer, string name) => names[layer] = name;

    /// <summary>
    /// Unknown names add no bit. "Default" and "UI" give 1 + 32 = 33.
    /// </summary>
    public static int Mask(params ReadOnlySpan<string> layers)
    {
        var mask = 0;
        foreach (var layer in layers)
            if (Number(layer) is >= 0 and int number) mask |= 1 << number;
        return mask;
    }

    static string[] NewNames()
    {
        var all = new string[32];
        Array.Fill(all, "");
        (all[0], all[5]) = ("Default", "UI");
        return all;
    }
}
