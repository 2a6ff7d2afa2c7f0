using ServerFrame;

namespace Battle;

/// <summary>Goes off so many seconds of unpaused battle after the dungeon was made.</summary>
public class TimePlotTrigger : BasePlotTrigger
{
    readonly DateTime triggerTime;

    public TimePlotTrigger(Data row) : base(row) => triggerTime = BaseApi.now.AddSeconds(Parse.Float(triggerParams));

    public override void CheckCondition()
    {
        if (!isFinish && triggerTime <= BaseApi.now) Trigger();
    }
}
