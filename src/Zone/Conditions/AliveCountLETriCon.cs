namespace ZoneServerLib;

/// <summary>Fewer than the count: an equal number does not hold.</summary>
public class AliveCountLETriCon(BaseTrigger trigger, TriggerCondition type, string param, bool isAlly)
    : AliveCountTriCon(trigger, type, param)
{
    readonly bool isAlly = isAlly;
    readonly int count = ParamText.Int(param);

    public override bool Check() => CountAlive(isAlly) < count;
}
