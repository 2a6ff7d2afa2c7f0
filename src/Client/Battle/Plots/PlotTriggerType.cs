/*
 * Numbers by which table rows name a trigger's condition and operation.
 */
namespace Battle;

public enum PlotTriggerType
{
    TIME_TRIGGER = 1,
    HP_LESS_TRIGGER = 2,
    MONSTER_BORNING = 3,
}

public enum PlotOperateType
{
    START_GUIDE = 1,
    OPEN_DIALOG = 2,
}
