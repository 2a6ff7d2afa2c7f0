using System.Linq;
using Checks;
using static Checks.Cells;
using Table = System.Collections.Generic.Dictionary<string, Checks.Cell>;

/// <summary>Every table of words has the same column, so a new one needs no more than its row in "XmlMapping".</summary>
public sealed class TextTables : TableRules
{
    static readonly Table words = new() { ["text"] = Text };

    public override Dictionary<string, Table> Tables { get; } = DataListManager.Inst.GetDataList("XmlMapping")?.AllData.Values
        .Where(row => row.Name.StartsWith(Words.Prefix, StringComparison.Ordinal)).DistinctBy(row => row.Name).ToDictionary(row => row.Name, _ => words) ?? [];
}
