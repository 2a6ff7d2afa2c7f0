/*
 * Lists for each table the columns that are read and the kind of cell each one holds, handed to
 * the base class's users through Tables.
 */
using Checks;
using static Checks.Cells;

/// <summary>What sound, film and the services of a phone read.</summary>
public sealed class DeviceTables : TableRules
{
    /// <summary>
    /// Shared by both tables that have just this column; a column added here would count for both.
    /// </summary>
    static readonly Dictionary<string, Cell> value = new() { ["value"] = Text };

    public override Dictionary<string, Dictionary<string, Cell>> Tables { get; } = new()
    {
        ["Channel"] = new() { ["channel"] = Text, ["VideoURL"] = Text, ["isCanLogin"] = Bool, ["isCanRecharge"] = Bool, ["isShowAccountCenter"] = Bool },
        ["Push"] = new() { ["isOpen"] = Int, ["push_type"] = Text, ["title"] = Text, ["msg"] = Text, ["time"] = Text },
        ["VideoData"] = new() { ["path"] = File("{0}"), ["PassTime"] = Float, ["Length"] = Float },
        ["NotchAdapter"] = new() { ["size"] = Float },
        ["AndroidDevices"] = value, ["CPUModel"] = value,
    };
}
