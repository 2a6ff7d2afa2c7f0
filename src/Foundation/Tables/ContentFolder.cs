using System;
using System.IO;
using System.Linq;

namespace DataProperty;

/// <summary>Reads tables and other data from a plain folder, by paths without extension such as "Grid/field".</summary>
/// <remarks>Serves whatever runs without the resource manager: the battle runner, checks, tools and tests.</remarks>
public sealed class ContentFolder(string root)
{
    readonly string root = Path.GetFullPath(root) + Path.DirectorySeparatorChar;

    /// <summary>Loads the mapping table now and every other table when it is first asked for.</summary>
    public void ServeTables()
    {
        DataListManager.CustomParseXml = Load;
        DataListManager.Inst.Parse(Find("XML/Client/XmlMapping"), null);
    }

    public byte[]? Bytes(string path) => Find(path) is { } file ? File.ReadAllBytes(file) : null;

    void Load(string table)
    {
        var tables = DataListManager.Inst;
        if (tables.GetData("XmlMapping", table) is not { } row || Find(row.GetString("path")) is not { } file) return;
        if (row.GetString("type") == "csv") tables.ParseCSV(file, null);
        else
            tables.Parse(file, null);
    }

    string? Find(string path)
    {
        var file = Path.GetFullPath(path, root);
        var folder = Path.GetDirectoryName(file);
        if (path == "" || !file.StartsWith(root, StringComparison.Ordinal) || !Directory.Exists(folder)) return null;
        // Not by a pattern: systems differ in what "name.*" finds.
        var name = Path.GetFileName(file) + ".";
        return Directory.EnumerateFiles(folder)
            .Where(one => (Path.GetFileName(one) + ".").StartsWith(name, StringComparison.Ordinal))
            .Order(StringComparer.Ordinal).FirstOrDefault();
    }
}
