/*
 * Maps four tables, column by column, to the kind of cell expected there, and hands that map to
 * TableRules through one overridden property.
 */
using Checks;
using static Checks.Cells;

namespace Battle;

/// <summary>The columns of the tables that direct a battle on the screen.</summary>
public sealed class DirectionTables : TableRules
{
    /// <summary>
    /// TriggerParams is judged by the TriggerType of its own row: a float for TIME_TRIGGER, a
    /// Monster id for MONSTER_BORNING, otherwise floats split by commas, which a new trigger type
    /// also gets unless it has its own arm. PlayerAutoAttack reads the four AutoAttackConfig
    /// columns by these same names.
    /// </summary>
    public override Dictionary<string, Dictionary<string, Cell>> Tables { get; } = new()
    {
        ["PlotTrigger"] = new()
        {
            ["TriggerType"] = Enum<PlotTriggerType>(), ["OperateType"] = Enum<PlotOperateType>(), ["OperateParams"] = Int,
            ["TriggerParams"] = By(static row => (PlotTriggerType)row.GetInt("TriggerType") switch
            {
                PlotTriggerType.TIME_TRIGGER => Float,
                PlotTriggerType.MONSTER_BORNING => Id("Monster"),
                _ => List(Float, ","),
            }),
        },
        ["AutoAttackConfig"] = new() { ["PlayerCheckTime"] = Float, ["HeroCheckTime"] = Float, ["JoystickEndTime"] = Float, ["SkillEndTime"] = Float },
        ["CameraSlowMotion"] = new() { ["SlowMotionTime"] = Float, ["SlowMotionDelay"] = Float, ["SlowMotionDuration"] = Float },
        ["VideoConfig"] = new() { ["VideoDungeonId"] = Id("Zone") },
    };
}
