/*
 * Lists the columns of the shovel game's tables with a rule for each cell; a rule returns null for
 * a good cell and otherwise the complaint. Both strip tables share Strips and differ only in the
 * name of their widget.
 */
using Checks;
using static Checks.Cells;
using Table = System.Collections.Generic.Dictionary<string, Checks.Cell>;

/// <summary>The columns of the tables for the digging game.</summary>
public sealed class ShovelTables : TableRules
{
    // Less would leave the runner standing.
    static readonly Cell speed = (row, text) => Float(row, text) ?? (Parse.Float(text) > 0 ? null : "is not above 0");

    public override Dictionary<string, Table> Tables { get; } = new()
    {
        ["ShovelDungeon"] = Strips("Widget_SGDungeon_"),
        ["ShovelDungeon_Diff"] = Strips("Widget_SGDungeon_Diff_"),
        ["ShovelGameConfig"] = new()
        {
            ["BeginX"] = Float, ["BeginY"] = Float, ["ReviveX"] = Float, ["JumpOffset"] = Float, ["JumpSecondOffset"] = Float,
            ["JumpSpeed"] = speed, ["JumpSecondSpeed"] = speed, ["JumpDownSpeed"] = speed, ["MaxHp"] = Int, ["MaxDiffHp"] = Int,
        },
        ["ShovelRewards"] = new() { ["Atlas"] = File("UIAtlas/{0}"), ["Icon"] = Text },
    };

    /// <summary>
    /// The rule for DungeonSpeed also looks for the strip's widget, named after the row's ID and
    /// not the cell: row 3 needs Widget_SGDungeon_3 or Widget_SGDungeon_Diff_3.
    /// </summary>
    static Table Strips(string template) => new()
    {
        ["DungeonSpeed"] = (row, text) => speed(row, text) ?? File("UI/Widget/ShovelGame/" + template + "{0}")(row, $"{row.ID}"),
        ["DungeonLong"] = Float, ["BarrierStart"] = Float, ["BarrierEnd"] = Float, ["BarrierInterval"] = speed,
    };
}
