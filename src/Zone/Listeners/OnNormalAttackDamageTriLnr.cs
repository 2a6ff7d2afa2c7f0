/*
 * Records each message under NormalAttackDamage as it comes, without checking its type.
 */
namespace ZoneServerLib;

public sealed class OnNormalAttackDamageTriLnr(BaseTrigger trigger, TriggerMessageType type) : BaseTriLnr(trigger, type)
{
    protected override void ParseMessage(object? message) => Record(TriggerParamKey.NormalAttackDamage, message);
}
