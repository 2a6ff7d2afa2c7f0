namespace ZoneServerLib;

/// <summary>For the player of the hero who owns the trigger.</summary>
public sealed class CasterOwnerAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int buffId = Parse.Int(param);

    public override void Handle() => GiveBuff(Owner?.GetOwner(), buffId, Owner);
}
