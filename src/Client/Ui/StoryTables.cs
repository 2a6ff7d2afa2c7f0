/*
 * Declares for each table which check the cells of a column must pass. A check returns null for a
 * good cell and otherwise the complaint, and small checks are built into larger ones with All,
 * List, Parts, Optional and By. The base class gets the whole set through Tables.
 */
using Checks;
using static Checks.Cells;
using Table = System.Collections.Generic.Dictionary<string, Checks.Cell>;

/// <summary>The columns of the tables that only scripts and the home server read.</summary>
public sealed class StoryTables : TableRules
{
    // The board shows it, with what is known of it and what it brings.
    static readonly Cell place = All(Id("Dungeon"), In("DungeonReward"), In("Text_Place", "{0}"), In("Text_Dungeons", "about{0}"));
    /// <summary>
    /// Accepts only what Words knows.
    /// </summary>
    static readonly Cell key = (_, text) => Words.Has(text) ? null : "is no text";

    /// <summary>
    /// Some tables check each other: Task wants its id in Task_Text, and Task_Text wants its id in
    /// Task, so a new task needs a row in both. Param depends on the Type of its own row: under
    /// CompleteOneDungeon each entry must pass place, under other types it need only be a whole
    /// number.
    /// </summary>
    public override Dictionary<string, Table> Tables { get; } = new()
    {
        ["Task"] = new()
        {
            ["id"] = In("Task_Text"), ["Type"] = Enum<TaskType>(), ["Param"] = List(By(row => row.GetInt("Type") == (int)TaskType.CompleteOneDungeon ? place : Int)),
            ["Number"] = Int, ["Npc"] = Id("ZoneNPC"), ["Opens"] = Text, ["Made"] = Optional(Bool),
            ["Rewards"] = Optional(List(Parts(Enum<RewardType>(), Int, Int))),
        },
        ["DungeonReward"] = new() { ["id"] = Id("Dungeon"), ["Rewards"] = List(Parts(Enum<RewardType>(), Int, Int)), ["Level"] = Optional(Int) },
        ["Task_Text"] = new() { ["id"] = Id("Task"), ["TitleText"] = Text, ["AboutText"] = Text },
        ["Thing"] = new() { ["picture"] = Text },
        ["Newcomer"] = new()
        {
            ["Job"] = Enum<JobType>(), ["Sex"] = Int, ["HeroId"] = Id("HeroCard"), ["ByPages"] = Id("HeroCard"), ["Rewards"] = List(Parts(Enum<RewardType>(), Int, Int)),
        },
        ["Feature"] = new() { ["name"] = In("Text_Feature", "{0}"), ["Panel"] = Text, ["Sign"] = Text, ["Npc"] = Id("NPC"), ["Aside"] = Optional(Bool) },
        ["Guide"] = new()
        {
            ["Panel"] = Name("UIMapping"), ["Target"] = Text, ["Text"] = key, ["Ends"] = Text,
            ["Pause"] = Optional(Bool), ["Once"] = Optional(Bool), ["Until"] = Optional(Id("Task")),
        },
    };
}
