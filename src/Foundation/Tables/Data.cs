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

    List<string?>? list;
    List<float>? floatList;
    List<int>? intList;
    List<bool>? boolList;
    readonly Dictionary<string, KeyData> nodeKeyDict;
    int stringCount;
    int id;
    readonly RowSource? source;
    readonly int place;
    bool isFilled;

    public Data(Dictionary<string, KeyData> nodeKeyDict, int capacity)
    {
        this.nodeKeyDict = nodeKeyDict;
        list = new List<string?>(capacity);
    }

    internal Data(Dictionary<string, KeyData> nodeKeyDict, RowSource source, int place)
    {
        this.nodeKeyDict = nodeKeyDict;
        this.source = source;
        this.place = place;
    }

    public int ID => id;
    public string Name => GetString("name");
    public int Count => Texts.Count;

    /// <summary>The column that was asked for last, to name it when its text is broken.</summary>
    internal string LastRead { get; private set; } = "";

    /// <summary>The name that the row had in its file, without filling it.</summary>
    internal string? NameInFile => source?.NameAt(place);

    List<string?> Texts
    {
        get
        {
            FillOnce();
            return list ??= [];
        }
    }

    public void SetID(int id) => this.id = id;

    /// <summary>The text, or null when the row has none or the column is a typed one.</summary>
    public string? Get(string key)
    {
        var texts = Texts;
        LastRead = key;
        if (!nodeKeyDict.TryGetValue(key, out var column) || column.valueType != STRING_TYPE || column.index >= stringCount)
            return null;
        var text = texts[column.index];
        return string.IsNullOrEmpty(text) ? null : text;
    }

    public string GetString(string key) => Get(key) ?? "";

    public int GetInt(string key)
    {
        FillOnce();
        if (TryGetTyped(intList, INT_TYPE, key, int.MinValue, out var value)) return value;
        if (Get(key) is not { } text) return int.MinValue;
        if (!Parse.TryInt(text, out value)) PlatformLog.Write($"[Data GetInt] 配置文件格式错误，key:{key} value:{text}");
        return value;
    }

    public float GetFloat(string key)
    {
        FillOnce();
        if (TryGetTyped(floatList, FLOAT_TYPE, key, float.MinValue, out var value)) return value;
        if (Get(key) is not { } text) return 0;
        if (!Parse.TryFloat(text, out value))
            PlatformLog.Error($"[Data GetFloat] 配置文件格式错误，key:{key} value:{text}");
        return value;
    }

    /// <summary>"true" or "false" in any letter case, else whether the integer is above 0.</summary>
    public bool GetBoolean(string key)
    {
        FillOnce();
        if (TryGetTyped(boolList, BOOL_TYPE, key, false, out var value)) return value;
        if (Get(key) is not { } text) return false;
        if (text.Equals("true", StringComparison.OrdinalIgnoreCase)) return true;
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
    public List<string?>.Enumerator GetEnumerator() => Texts.GetEnumerator();

    /// <summary>Hands out every text with the name of its column, or with "" when no column has that slot.</summary>
    public void Foreach(Action<string, string?> callback)
    {
        var texts = Texts;
        var names = new string[texts.Count];
        Array.Fill(names, "");
        foreach (var (name, column) in nodeKeyDict)
            if (column.valueType == STRING_TYPE && column.index < names.Length) names[column.index] = name;
        for (var i = 0; i < names.Length; i++)
            callback(names[i], texts[i]);
    }

    public void SetData(IEnumerable<string?> strings) => Texts.AddRange(strings);

    public void Add(int index, string text)
    {
        var texts = Texts;
        while (texts.Count <= index)
            texts.Add(null);
        texts[index] = text.Contains('\\') ? text.Replace("\\n", "\n").Replace("\\t", "\t") : text;
    }

    /// <summary>Stores a typed cell. One that does not parse leaves its slot as it was.</summary>
    public void Add(KeyData keyData, string? text)
    {
        if (!Store(keyData, text)) Report(keyData, text);
    }

    /// <summary>Ends the loading of the row: only from here on its texts can be read by name.</summary>
    public void TrimExcess()
    {
        Texts.TrimExcess();
        stringCount = Texts.Count;
    }

    /// <summary>False when the text does not parse.</summary>
    internal bool Store(KeyData column, ReadOnlySpan<char> text)
    {
        FillOnce();
        if (text.IsEmpty) return true;
        if (column.valueType == STRING_TYPE) Add(column.index, text.ToString());
        else if (column.valueType == INT_TYPE)
        {
            ref var slot = ref Slot(ref intList, column.index, int.MinValue);
            if (!Parse.TryInt(text, out var value)) return false;
            slot = value;
        }
        else if (column.valueType == FLOAT_TYPE)
        {
            ref var slot = ref Slot(ref floatList, column.index, float.MinValue);
            if (!Parse.TryFloat(text, out var value)) return false;
            slot = value;
        }
        else if (column.valueType == BOOL_TYPE)
        {
            ref var slot = ref Slot(ref boolList, column.index, false);
            if (!Parse.TryInt(text, out var value)) return false;
            slot = value > 0;
        }
        return true;
    }

    internal static bool Parses(KeyData column, ReadOnlySpan<char> text) =>
        text.IsEmpty || column.valueType == STRING_TYPE
            || (column.valueType == FLOAT_TYPE ? Parse.TryFloat(text, out _) : Parse.TryInt(text, out _));

    internal void Report(KeyData column, ReadOnlySpan<char> text) =>
        PlatformLog.Write($"[Data Add] 配置文件格式错误，value:{text}  ValueType:{column.valueType}");

    void FillOnce()
    {
        if (isFilled || source == null) return;
        isFilled = true;
        source.Fill(this, place);
        TrimExcess();
    }

    bool TryGetTyped<T>(List<T>? values, string type, string key, T filler, out T value)
    {
        value = filler;
        if (values == null || !nodeKeyDict.TryGetValue(key, out var column) || column.valueType != type) return false;
        if (column.index < values.Count) value = values[column.index];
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
