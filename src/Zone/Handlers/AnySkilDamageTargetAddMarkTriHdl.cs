/*
 * Puts one mark on the target of the noted damage at each call, with the owner as its giver.
 */
namespace ZoneServerLib;

public sealed class AnySkilDamageTargetAddMarkTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int markId = Parse.Int(param);

    public override void Handle()
    {
        if (Owner is { } owner)
            GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamage)?.FieldObject?.AddMark(owner, markId, 1);
    }
}
