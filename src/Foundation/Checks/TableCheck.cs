using System.Collections.Generic;
using System.Linq;
using DataProperty;

namespace Checks;

/// <summary>Finds cells that do not parse and references to rows that do not exist.</summary>
public static class TableCheck
{
    /// <summary>All that "XmlMapping" names, one line a fault: table, row, column and what is wrong.</summary>
    public static IEnumerable<string> Complaints(IEnumerable<TableRules> rules)
    {
        var described = rules.SelectMany(r => r.Tables).ToDictionary();
        // Without it nothing can be found, and nothing is known to be missing.
        if (DataListManager.Inst.GetDataList("XmlMapping") is not { } mapping) yield break;
        var mapped = mapping.AllData.Values.Select(row => row.Name).ToHashSet();
        foreach (var name in mapped.Except(described.Keys)) yield return $"{name}: nothing describes this table";
        foreach (var (name, columns) in described)
        {
            if (!mapped.Contains(name)) yield return $"{name}: XmlMapping does not name this table";
            else foreach (var complaint in Complaints(name, columns)) yield return complaint;
        }
    }

    public static IEnumerable<string> Complaints(string name, Dictionary<string, Cell> columns)
    {
        if (DataListManager.Inst.GetDataList(name) is not { } table)
        {
            yield return $"{name} does not load";
            yield break;
        }
        foreach (var (id, row) in table)
        {
            var filled = Filled(row);
            // Rows that have only a name get ids of their own, which nobody knows.
            var place = $"{name} {(id < 0 && row.Name is { Length: > 0 } own ? own : id)}";
            foreach (var column in filled.Keys.Except(columns.Keys).Except(["id", "name"]))
                yield return $"{place} {column}: nothing reads this column";
            foreach (var (column, cell) in columns)
            {
                var text = filled.GetValueOrDefault(column) ?? TypedInt(row, column);
                if (cell(row, text) is { } complaint) yield return $"{place} {column}: \"{text}\" {complaint}";
            }
        }
    }

    // A CSV column of type "int" holds no text.
    static string TypedInt(Data row, string column)
    {
        var value = row.GetInt(column);
        return value == int.MinValue ? "" : value.ToString();
    }

    static Dictionary<string, string> Filled(Data row)
    {
        var cells = new Dictionary<string, string>();
        row.Foreach((column, text) =>
        {
            if (!string.IsNullOrEmpty(text)) cells[column] = text;
        });
        return cells;
    }
}
