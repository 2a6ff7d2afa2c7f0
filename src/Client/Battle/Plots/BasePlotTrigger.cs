using CustomEventSystem;

namespace Battle;

/// <summary>Waits for one condition of a scripted battle, then opens a dialog or starts a guide.</summary>
public class BasePlotTrigger(Data row)
{
    public PlotTriggerType triggerType = (PlotTriggerType)row.GetInt("TriggerType");
    public string triggerParams = row.GetString("TriggerParams");
    public PlotOperateType operateType = (PlotOperateType)row.GetInt("OperateType");

    /// <summary>Id of the dialog or the guide.</summary>
    public string operateParams = row.GetString("OperateParams");

    /// <summary>Whether it has gone off.</summary>
    public bool isFinish;

    /// <summary>Every frame until it has gone off.</summary>
    public virtual void CheckCondition() { }

    public virtual void Trigger()
    {
        isFinish = true;
        var id = Parse.ToInt(operateParams);
        if (operateType == PlotOperateType.OPEN_DIALOG)
        {
            BattleGuideManager.Inst.PauseBattle(true);
            EventManager.Dispatch(EventConst.SHOW_DUNGEON_DIALOG, id);
        }
        else if (operateType == PlotOperateType.START_GUIDE) EventManager.Dispatch(EventConst.START_GUIDE, id);
    }

    public virtual void Dispose() { }

    public bool IsTimeTrigger() => triggerType == PlotTriggerType.TIME_TRIGGER;
}
