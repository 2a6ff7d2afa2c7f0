using System.Collections.Generic;

namespace Engine;

/// <summary>Optional parameters that an effect carries, by <see cref="ParamId"/>.</summary>
public class ParamData
{
    readonly Dictionary<int, object?> mVal = [];

    public void SetValue(int key, object? value) => mVal[key] = value;

    public object? GetValue(int key) => mVal.GetValueOrDefault(key);

    public bool CheckValue(int key) => mVal.ContainsKey(key);

    public void Clear() => mVal.Clear();
}
