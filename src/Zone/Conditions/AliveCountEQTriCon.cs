/*
 * Holds when the living allies or enemies number exactly the parameter.
 */
namespace ZoneServerLib;

public class AliveCountEQTriCon(BaseTrigger trigger, TriggerCondition type, string param, bool isAlly)
    : AliveCountTriCon(trigger, type, param)
{
    readonly bool isAlly = isAlly;
    readonly int count = ParamText.Int(param);

    /// <summary>
    /// Without owner or map the count is null, which equals no number, not even 0.
    /// </summary>
    public override bool Check() => CountAlive(isAlly) == count;
}
