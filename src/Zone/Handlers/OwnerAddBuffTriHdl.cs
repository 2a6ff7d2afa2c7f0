/*
 * Gives the owner a buff in the name of the trigger's caster.
 */
namespace ZoneServerLib;

public sealed class OwnerAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int buffId = Parse.Int(param);

    public override void Handle() => GiveBuff(Owner, buffId, Caster);
}
