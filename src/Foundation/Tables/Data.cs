using System;
using System.Collections.Generic;
using System.Runtime.InteropServices;
using CommonUtility;
using Logger;

namespace DataProperty;

/// <summary>One row of a table. Values are read by column name; a missing one is no error.</summary>
/// <remarks>
/// Missing values: <see cref="GetInt"/> gives -2147483648, not 0; <see cref="GetFloat"/> 0; <see cref="GetString"/> "".
/// Rows are shared by everything built from them, so only loaders write to them.
/// </remarks>
public class Data
{
    public static readonly string STRING_TYPE = "string";
    public static readonly string INT_TYPE = "int";
    public static readonly string FLOAT_TYPE = "float";
    public static readonly string BOOL_TYPE = "bool";

    readonly List<string?> list;
    List<float>? floatList;
    List<int>? intList;
    List<bool>? boolList;
    readonly Dictionary<string, KeyData> nodeKeyDict;
    int stringCount;
    int id;

    public Data(Dictionary<string, KeyData> nodeKeyDict, int capacity)
    {
        this.nodeKeyDict = nodeKeyDict;
        list = new List<string?>(capacity);
    }

    public int ID => id;
    public string Name => GetString("name");
    public int Count => list.Count;

    public void SetID(int id) => this.id = id;

    /// <summary>The text, or null when the row has none or the column is a typed one.</summary>
    public string? Get(string key)
    {
        if (!nodeKeyDict.TryGetValue(key, out var column) || column.valueType != STRING_TYPE || column.index >= stringCount)
            return null;
        var text = list[column.index];
        return string.IsNullOrEmpty(text) ? null : text;
    }

    public string GetString(string key) => Get(key) ?? "";

    public int GetInt(string key)
    {
        if (intList != null && TryGetTyped(intList, INT_TYPE, key, int.MinValue, out var value))
            return value;
        if (Get(key) is not { } text)
            return int.MinValue;
        if (!Parse.TryInt(text, out value))
            PlatformLog.Write($"[Data GetInt] 配置文件格式错误，key:{key} value:{text}");
        return value;
    }

    public float GetFloat(string key)
    {
        if (floatList != null && TryGetTyped(floatList, FLOAT_TYPE, key, float.MinValue, out var value))
            return value;
        if (Get(key) is not { } text)
            return 0;
        if (!Parse.TryFloat(text, out value))
            PlatformLog.Error($"[Data GetFloat] 配置文件格式错误，key:{key} value:{text}");
        return value;
    }

    /// <summary>"true" or "false" in any letter case, else whether the integer is above 0.</summary>
    public bool GetBoolean(string key)
    {
        if (boolList != null && TryGetTyped(boolList, BOOL_TYPE, key, false, out var value))
            return value;
        if (Get(key) is not { } text)
            return false;
        if (text.Equals("true", StringComparison.OrdinalIgnoreCase))
            return true;
        return !text.Equals("false", StringComparison.OrdinalIgnoreCase) && GetInt(key) > 0;
    }

    /// <summary>False for a missing text; a text that is no number is an error.</summary>
    public bool TryGetValue(string key, out int value)
    {
        var text = Get(key);
        value = text == null ? 0 : Parse.Int(text);
        return text != null;
    }

    public bool TryGetValue(string key, out float value)
    {
        var text = Get(key);
        value = text == null ? 0 : Parse.Float(text);
        return text != null;
    }

    public bool TryGetValue(string key, out string? value) => (value = Get(key)) != null;

    /// <summary>The texts in the order of their slots; a slot never written holds null.</summary>
    public List<string?>.Enumerator GetEnumerator() => list.GetEnumerator();

    /// <summary>Hands out every text with the name of its column, or with "" when no column has that slot.</summary>
    public void Foreach(Action<string, string?> callback)
    {
        var names = new string[list.Count];
        Array.Fill(names, "");
        foreach (var (name, column) in nodeKeyDict)
            if (column.valueType == STRING_TYPE && column.index < names.Length)
                names[column.index] = name;
        for (var i = 0; i < names.Length; i++)
            callback(names[i], list[i]);
    }

    public void SetData(IEnumerable<string?> strings) => list.AddRange(strings);

    public void Add(int index, string text)
    {
        while (list.Count <= index)
            list.Add(null);
        list[index] = text.Contains('\\') ? text.Replace("\\n", "\n").Replace("\\t", "\t") : text;
    }

    /// <summary>Stores a typed cell. One that does not parse leaves its slot as it was.</summary>
    public void Add(KeyData keyData, string? text)
    {
        if (string.IsNullOrEmpty(text))
            return;
        bool parsed;
        if (keyData.valueType == STRING_TYPE)
        {
            Add(keyData.index, text);
            return;
        }
        if (keyData.valueType == INT_TYPE)
        {
            ref var slot = ref Slot(ref intList, keyData.index, int.MinValue);
            if (parsed = Parse.TryInt(text, out var value))
                slot = value;
        }
        else if (keyData.valueType == FLOAT_TYPE)
        {
            ref var slot = ref Slot(ref floatList, keyData.index, float.MinValue);
            if (parsed = Parse.TryFloat(text, out var value))
                slot = value;
        }
        else if (keyData.valueType == BOOL_TYPE)
        {
            ref var slot = ref Slot(ref boolList, keyData.index, false);
            if (parsed = Parse.TryInt(text, out var value))
                slot = value > 0;
        }
        else
            return;
        if (!parsed)
            PlatformLog.Write($"[Data Add] 配置文件格式错误，value:{text}  ValueType:{keyData.valueType}");
    }

    /// <summary>Ends the loading of the row: only from here on its texts can be read by name.</summary>
    public void TrimExcess()
    {
        list.TrimExcess();
        stringCount = list.Count;
    }

    bool TryGetTyped<T>(List<T> values, string type, string key, T filler, out T value)
    {
        value = filler;
        if (!nodeKeyDict.TryGetValue(key, out var column) || column.valueType != type)
            return false;
        if (column.index < values.Count)
            value = values[column.index];
        return true;
    }

    static ref T Slot<T>(ref List<T>? values, int index, T filler)
    {
        values ??= [];
        while (values.Count <= index)
            values.Add(filler);
        return ref CollectionsMarshal.AsSpan(values)[index];
    }
}
