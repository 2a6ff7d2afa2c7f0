using System;
using System.Collections.Generic;
using CommonUtility;
using RapidXml;

namespace DataProperty;

/// <summary>Makes tables from the text of a file. The values of a row are read when somebody asks for them.</summary>
static class TableReader
{
    /// <summary>An XML table. A row needs an id or a name.</summary>
    public static DataList ReadXml(NodeElement idspace, string name)
    {
        var tree = idspace.Document.Tree;
        var tags = tree.Tags;
        var table = new DataList { Columns = { Table = name } };
        table.EnsureCapacity(idspace.GetChildNodeCount());
        var source = new XmlRows(tags, table.Columns);
        int[] ids = [tags.FindName("id"), tags.FindName("ID"), tags.FindName("Id")];
        int[] names = [tags.FindName("name"), tags.FindName("Name")];
        var known = new bool[tags.NameCount];
        for (var node = idspace.FirstNode(); node.IsValid(); node = node.NextSibling())
        {
            var attributes = tree.AttributesOf(node.NativeNodePtr);
            var id = FirstFilled(attributes, ids);
            if (id < 0 && FirstFilled(attributes, names) < 0) continue;
            table.Add(id < 0 ? DataList.NoId : Parse.Int(tags.Raw(attributes[id])),
                new Data(table.Columns, source, tree.Elements[node.NativeNodePtr].Start));
            foreach (ref readonly var attribute in attributes)
                if (attribute.Length > 0 && !known[attribute.Name])
                {
                    known[attribute.Name] = true;
                    table.TextColumn(tags.Name(attribute.Name));
                }
        }
        return table;
    }

    /// <summary>The rows of a CSV table, from the current record on.</summary>
    public static void ReadCsv(DataList table, CsvRecords records, string text, List<string> keys)
    {
        int idColumn = keys.IndexOf("id"), nameColumn = keys.IndexOf("name");
        var columns = keys.ConvertAll(key => table.Columns.GetValueOrDefault(key)).ToArray();
        var source = new CsvRows(text, columns, nameColumn);
        table.EnsureCapacity(text.AsSpan().Count('\n'));
        do
        {
            var id = records[idColumn];
            if (id.IsEmpty && records[nameColumn].IsEmpty) continue;
            var row = table.Add(id.IsEmpty ? DataList.NoId : Parse.Int(id), new Data(table.Columns, source, records.Start));
            for (var i = 0; i < records.Count && i < columns.Length; i++)
                if (columns[i] is not { } column)
                {
                    if (!records[i].IsEmpty) DataList.ReportKey(keys[i], records[i]);
                }
                else if (!Data.Parses(column, records[i])) row.Report(column, records[i]);
        }
        while (records.Next());
    }

    /// <summary>The first of these names that has a value, or -1.</summary>
    static int FirstFilled(ReadOnlySpan<XmlTags.Attribute> attributes, int[] names)
    {
        foreach (var name in names)
            for (var i = 0; i < attributes.Length && name >= 0; i++)
                if (attributes[i].Name == name && attributes[i].Length > 0) return i;
        return -1;
    }
}
