using System;
using System.Collections.Generic;
using Logger;

namespace DataProperty;

/// <summary>One table: its rows in the order of the file, found by id or by name.</summary>
public class DataList
{
    internal const int NoId = -999;

    int _keyIndex;
    readonly ColumnMap nodeKeyDict = [];
    readonly OrderedDictionary<int, Data> id2DataDict = [];
    Dictionary<string, Data>? name2DataDict;

    public int Count => id2DataDict.Count;
    public OrderedDictionary<int, Data> AllData => id2DataDict;

    internal ColumnMap Columns => nodeKeyDict;

    // PERF: most tables are never asked for a name, and the names of a large one take megabytes.
    Dictionary<string, Data> Names
    {
        get
        {
            if (name2DataDict == null)
            {
                name2DataDict = [];
                foreach (var row in id2DataDict.Values)
                    AddName(row.NameInFile, row);
            }
            return name2DataDict;
        }
    }

    public Data? Get(int id) => id2DataDict.GetValueOrDefault(id);

    public Data? Get(string name) => Names.GetValueOrDefault(name);

    public Data? GetByIndex(int index) => index < 0 || index >= Count ? null : id2DataDict.GetAt(index).Value;

    public OrderedDictionary<int, Data>.Enumerator GetEnumerator() => id2DataDict.GetEnumerator();

    /// <summary>Adds a row. A later row takes the id from an earlier one, but never its name.</summary>
    public Data CreateNewLine(int id, string? name, int capacity)
    {
        var row = Add(id, new Data(nodeKeyDict, capacity));
        AddName(name, row);
        return row;
    }

    /// <summary>Stores a text; a new column gets the next slot.</summary>
    public void SetNodeData(Data? node, string key, string? value)
    {
        if (node != null && !string.IsNullOrEmpty(value)) node.Add(TextColumn(key).index, value);
    }

    public void SetCsvNodeData(Data? node, string key, string? value)
    {
        if (node == null || string.IsNullOrEmpty(value)) return;
        if (nodeKeyDict.TryGetValue(key, out var column)) node.Add(column, value);
        else
            ReportKey(key, value);
    }

    /// <summary>Sets the columns of a CSV table; each type counts its slots for itself.</summary>
    public void InitCsvNodeKey(IReadOnlyList<string> column, IReadOnlyList<string> columnType)
    {
        string[] types = [Data.STRING_TYPE, Data.INT_TYPE, Data.FLOAT_TYPE, Data.BOOL_TYPE];
        var next = new int[types.Length];
        for (var i = 0; i < column.Count && i < columnType.Count; i++)
        {
            var type = Array.IndexOf(types, columnType[i]);
            if (type >= 0) nodeKeyDict.Add(column[i], new KeyData(next[type]++, types[type]));
        }
    }

    internal void EnsureCapacity(int rows) => id2DataDict.EnsureCapacity(rows);

    internal KeyData TextColumn(string key)
    {
        if (!nodeKeyDict.TryGetValue(key, out var column))
            nodeKeyDict.Add(key, column = new KeyData(_keyIndex++, Data.STRING_TYPE));
        return column;
    }

    internal static void ReportKey(string key, ReadOnlySpan<char> value) =>
        PlatformLog.Write($"Csv中找不到指定Key：{key} Value:{value}");

    internal Data Add(int id, Data row)
    {
        if (id == NoId) id = -10000 - Count;
        row.SetID(id);
        if (!id2DataDict.TryAdd(id, row))
        {
            PlatformLog.Write($"Table {nodeKeyDict.Table} has more than one row {id}; the last one counts");
            // The earlier row is still found by its name.
            _ = Names;
            id2DataDict[id] = row;
        }
        if (name2DataDict != null) AddName(row.NameInFile, row);
        return row;
    }

    void AddName(string? name, Data row)
    {
        if (!string.IsNullOrEmpty(name)) Names.TryAdd(name, row);
    }
}
