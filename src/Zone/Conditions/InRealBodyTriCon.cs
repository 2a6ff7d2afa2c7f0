/*
 * Reads the owner's InRealBody flag; a missing owner fails the pattern.
 */
namespace ZoneServerLib;

public sealed class InRealBodyTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    public override bool Check() => owner is { InRealBody: true };
}
