using System.Globalization;

/// <summary>Readings that never fail, and nodes by name.</summary>
public static class IMCUtil
{
    public static int ToInt(char value) => ToInt(value.ToString());
    public static int ToInt(string? value) => int.TryParse(value, CultureInfo.InvariantCulture, out var number) ? number : 0;
    public static float ToFloat(string? value) => Parse.ToFloat(value);
    public static bool ToBool(string? value) => bool.TryParse(value, out var on) && on;

    /// <summary>The first node of that name in the tree, else its root.</summary>
    public static Transform GetChild(string name, Transform rootBone)
    {
        foreach (var node in rootBone.Object.AllInChildren<Transform>(true))
            if (node.Name == name) return node;
        return rootBone;
    }

    /// <summary>The first node in the tree whose name contains the text, else its root.</summary>
    public static Transform GetChildContanisName(string name, Transform rootBone)
    {
        foreach (var node in rootBone.Object.AllInChildren<Transform>(true))
            if (node.Name.Contains(name, StringComparison.Ordinal)) return node;
        return rootBone;
    }
}
