using Checks;
using static Checks.Cells;
using Table = System.Collections.Generic.Dictionary<string, Checks.Cell>;

/// <summary>The columns of the tables that only stages read.</summary>
public sealed class StageTables : TableRules
{
    public override Dictionary<string, Table> Tables { get; } = new()
    {
        ["CampConfig"] = new() { ["WorshipPos"] = Parts(Float, Float), ["WorshipGift"] = Parts(Enum<RewardType>(), Int, Int) },
    };
}
