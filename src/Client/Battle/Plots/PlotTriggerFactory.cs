using Logger;

namespace Battle;

public static class PlotTriggerFactory
{
    /// <returns>None when the tables have no such trigger or give it no known type.</returns>
    public static BasePlotTrigger? CreateTrigger(int triggerId)
    {
        if (DataListManager.Inst.GetData("PlotTrigger", triggerId) is not { } row)
        {
            PlatformLog.Error($"[BasePlotTrigger CreateTrigger] PlotTrigger.xml找不到对应的触发器配置 TriggerId:{triggerId}");
            return null;
        }
        switch ((PlotTriggerType)row.GetInt("TriggerType"))
        {
            case PlotTriggerType.TIME_TRIGGER: return new TimePlotTrigger(row);
            case PlotTriggerType.HP_LESS_TRIGGER: return new HpLessPlotTrigger(row);
            case PlotTriggerType.MONSTER_BORNING: return new MonsterBorningPlotTrigger(row);
            default:
                PlatformLog.Error($"[BasePlotTrigger CreateTrigger] 创建剧情Trigger失败！ TriggerId:{triggerId}");
                return null;
        }
    }
}
