/*
 * Gives a buff from the owner to the fighter in the trigger's DamageDone, at every firing.
 */
namespace ZoneServerLib;

public sealed class AnySkilDamageTargetAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int buffId = Parse.Int(param);

    public override void Handle() => GiveBuff(trigger.DamageDone?.FieldObject, buffId, Owner);
}
