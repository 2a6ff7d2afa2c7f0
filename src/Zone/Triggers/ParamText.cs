namespace ZoneServerLib;

/// <summary>Reads the parameter cells of conditions and handlers.</summary>
static class ParamText
{
    /// <returns>0 with a warning, if there is one, for a text that is no integer.</returns>
    public static int Int(string param, string? warning = null)
    {
        if (!Parse.TryInt(param, out var value) && warning != null) Log.Warn(warning, param);
        return value;
    }

    /// <returns>0 with a warning, if there is one, for a text that is no number.</returns>
    public static float Float(string param, string? warning = null)
    {
        if (!Parse.TryFloat(param, out var value) && warning != null) Log.Warn(warning, param);
        return value;
    }

    /// <summary>Leaves out what is no integer, with a warning for each.</summary>
    public static List<int> Ints(string param, char separator, string? warning = null)
    {
        var values = new List<int>();
        foreach (var item in param.Split(separator))
            if (Parse.TryInt(item, out var value)) values.Add(value);
            else if (warning != null) Log.Warn(warning, param);
        return values;
    }
}
