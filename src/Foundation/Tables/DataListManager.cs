using System;
using System.Collections.Generic;
using System.IO;
using CommonUtility;
using Logger;
using RapidXml;

namespace DataProperty;

/// <summary>All tables by name. One that is missing is loaded when somebody first asks for it.</summary>
public class DataListManager
{
    const int NoId = -999;

    public static readonly DataListManager Inst = new();

    /// <summary>Loads the table of that name, if it can, through <see cref="Parse"/> or <see cref="ParseCSV"/>.</summary>
    public static Action<string>? CustomParseXml { get; set; }

    readonly Dictionary<string, DataList> allDataList = [];
    readonly HashSet<string> loading = [];
    readonly HashSet<string> broken = [];

    /// <summary>Reads an XML table from the text or, without one, from the file.</summary>
    public bool Parse(string? path, string? text)
    {
        var table = new DataList();
        using var document = new RapidXmlParser();
        document.Load(string.IsNullOrEmpty(text) ? ReadFile(path) : text);
        var idspace = document.FirstNode("idspace");
        if (!idspace.IsValid())
            return false;
        for (var node = idspace.FirstNode(); node.IsValid(); node = node.NextSibling())
        {
            if (node.GetAttributeCount() == 0)
                continue;
            string id = GetId(node), name = GetName(node);
            if (id == "" && name == "")
                continue;
            var row = table.CreateNewLine(ReadId(id), name, 10);
            for (var attribute = node.FirstAttribute(); attribute.IsValid(); attribute = attribute.NextAttribute())
                table.SetNodeData(row, attribute.GetName(), attribute.GetValue());
            row.TrimExcess();
        }
        allDataList[GetId(idspace)] = table;
        return true;
    }

    /// <summary>Reads a CSV table: name, column keys, column types, then the rows.</summary>
    public bool ParseCSV(string? path, string? text)
    {
        if (string.IsNullOrEmpty(text))
            text = ReadFile(path);
        var records = CSVReader.ParseCSV(text);
        if (records.Count < 4)
        {
            PlatformLog.Error($"解析CSV文件错误： path:{path} \n text:{text}");
            return false;
        }
        var tableName = GetValueByIndex(1, records[0]);
        if (string.IsNullOrEmpty(tableName))
            return false;
        var keys = records[1];
        int idColumn = keys.IndexOf("id"), nameColumn = keys.IndexOf("name");
        var table = new DataList();
        table.InitCsvNodeKey(keys, records[2]);
        for (var i = 3; i < records.Count; i++)
        {
            var record = records[i];
            string? id = GetValueByIndex(idColumn, record), name = GetValueByIndex(nameColumn, record);
            if (string.IsNullOrEmpty(id) && string.IsNullOrEmpty(name))
                continue;
            var row = table.CreateNewLine(ReadId(id), name, record.Count);
            for (var column = 0; column < record.Count && column < keys.Count; column++)
                table.SetCsvNodeData(row, keys[column], record[column]);
            row.TrimExcess();
        }
        allDataList[tableName] = table;
        return true;
    }

    /// <summary>The table, or null. A table that cannot be loaded is asked for again the next time.</summary>
    public DataList? GetDataList(string idspaceID)
    {
        if (allDataList.TryGetValue(idspaceID, out var table))
            return table;
        // The loader itself looks up tables: asked for the one it is loading, it gets none instead of a stack overflow.
        if (CustomParseXml is not { } load || !loading.Add(idspaceID))
            return null;
        try
        {
            load(idspaceID);
        }
        catch (Exception error)
        {
            if (broken.Add(idspaceID))
                PlatformLog.Error($"Table {idspaceID} cannot be loaded: {error.Message}");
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
            if (element.AttributeString(name) is { Length: > 0 } value)
                return value;
        return "";
    }

    static int ReadId(string? text) => string.IsNullOrEmpty(text) ? NoId : CommonUtility.Parse.Int(text);
}
