using Logger;

namespace Battle;

public static class PlotTriggerFactory
{
    /// <returns>None when the tables have no such trigger, or one that can't be understood.</returns>
    public static BasePlotTrigger? CreateTrigger(int triggerId)
    {
        if (DataListManager.Inst.GetData("PlotTrigger", triggerId) is not { } row)
        {
            PlatformLog.Error($"[BasePlotTrigger CreateTrigger] PlotTrigger.xml找不到对应的触发器配置 TriggerId:{triggerId}");
            return null;
        }
        BasePlotTrigger? trigger = null;
        // Parameters that can't be read must not cost the dungeon.
        Guard.Run(() => trigger = Make(row));
        if (trigger == null) PlatformLog.Error($"[BasePlotTrigger CreateTrigger] 创建剧情Trigger失败！ TriggerId:{triggerId}");
        return trigger;
    }

    static BasePlotTrigger? Make(Data row) => (PlotTriggerType)row.GetInt("TriggerType") switch
    {
        PlotTriggerType.TIME_TRIGGER => new TimePlotTrigger(row),
        PlotTriggerType.HP_LESS_TRIGGER => new HpLessPlotTrigger(row),
        PlotTriggerType.MONSTER_BORNING => new MonsterBorningPlotTrigger(row),
        _ => null,
    };
}
