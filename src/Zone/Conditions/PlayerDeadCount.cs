/*
 * Holds from the given number of player deaths on: 2 accepts 2, 3 and more.
 */
namespace ZoneServerLib;

public sealed class PlayerDeadCount(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int deadCount = Parse.Int(param);

    public override bool Check() => CurMap != null && trigger.GetParam_PlayerDeadCount() >= deadCount;
}
