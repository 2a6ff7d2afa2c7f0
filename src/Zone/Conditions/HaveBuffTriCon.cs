/*
 * Looks up one buff by id on the owner; without owner or BuffManager it fails.
 */
namespace ZoneServerLib;

public sealed class HaveBuffTriCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int buffId = ParamText.Int(param, "HaveBuffTriCon error: invalid skill id {0}");

    public override bool Check() => owner?.BuffManager?.GetBuff(buffId) != null;
}
