using System;
using System.Collections.Generic;
using System.IO;
using Logger;
using RapidXml;

namespace DataProperty;

/// <summary>All tables by name. One that is missing is loaded when somebody first asks for it.</summary>
public class DataListManager
{
    public static readonly DataListManager Inst = new();

    /// <summary>Loads the table of that name, if it can, through <see cref="Parse"/> or <see cref="ParseCSV"/>.</summary>
    public static Action<string>? CustomParseXml { get; set; }

    readonly Dictionary<string, DataList> allDataList = [];
    readonly HashSet<string> loading = [];
    readonly HashSet<string> broken = [];

    /// <summary>Reads an XML table from the text or, without one, from the file.</summary>
    public bool Parse(string? path, string? text)
    {
        using var document = new RapidXmlParser();
        document.Load(string.IsNullOrEmpty(text) ? ReadFile(path) : text);
        var idspace = document.FirstNode("idspace");
        if (!idspace.IsValid()) return false;
        var name = GetId(idspace);
        allDataList[name] = TableReader.ReadXml(idspace, name);
        return true;
    }

    /// <summary>Reads a CSV table: name, column keys, column types, then the rows.</summary>
    public bool ParseCSV(string? path, string? text)
    {
        if (string.IsNullOrEmpty(text)) text = ReadFile(path);
        var records = new CsvRecords(text);
        var header = new List<List<string>>();
        while (header.Count < 3 && records.Next())
            header.Add(CSVReader.Fields(records));
        if (header.Count < 3 || !records.Next())
        {
            PlatformLog.Error($"解析CSV文件错误： path:{path} \n text:{text}");
            return false;
        }
        var name = GetValueByIndex(1, header[0]);
        if (string.IsNullOrEmpty(name)) return false;
        var table = new DataList { Columns = { Table = name } };
        table.InitCsvNodeKey(header[1], header[2]);
        TableReader.ReadCsv(table, records, text, header[1]);
        allDataList[name] = table;
        return true;
    }

    /// <summary>The table, or null. A table that cannot be loaded is asked for again the next time.</summary>
    public DataList? GetDataList(string idspaceID)
    {
        if (allDataList.TryGetValue(idspaceID, out var table)) return table;
        // The loader itself looks up tables: asked for the one it is loading, it gets none instead of a stack overflow.
        if (CustomParseXml is not { } load || !loading.Add(idspaceID)) return null;
        try
        {
            load(idspaceID);
        }
        catch (Exception error)
        {
            if (broken.Add(idspaceID)) PlatformLog.Error($"Table {idspaceID} cannot be loaded: {error.Message}");
        }
        finally
        {
            loading.Remove(idspaceID);
        }
        return allDataList.GetValueOrDefault(idspaceID);
    }

    public Data? GetData(string idspaceID, int classID) => GetDataList(idspaceID)?.Get(classID);

    public Data? GetData(string idspaceID, string className) => GetDataList(idspaceID)?.Get(className);

    /// <summary>Whether the table is there already; never loads it.</summary>
    public bool IsParse(string idspaceID) => allDataList.ContainsKey(idspaceID);

    /// <summary>Forgets all tables, for tests; the game keeps them to its end.</summary>
    public void Clear()
    {
        allDataList.Clear();
        broken.Clear();
    }

    /// <summary>The text of a UTF-8 file without its byte-order mark; "" when there is no such file.</summary>
    public static string ReadFile(string? path) => File.Exists(path) ? File.ReadAllText(path) : "";

    public static string GetId(NodeElement element) => FirstFilled(element, "id", "ID", "Id");

    public static string GetName(NodeElement element) => FirstFilled(element, "name", "Name");

    public static string? GetValueByIndex(int index, List<string> line) =>
        index < 0 || index >= line.Count ? null : line[index];

    static string FirstFilled(NodeElement element, params ReadOnlySpan<string> names)
    {
        foreach (var name in names)
            if (element.AttributeString(name) is { Length: > 0 } value) return value;
        return "";
    }
}
