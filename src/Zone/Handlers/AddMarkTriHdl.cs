/*
 * Puts the configured number of marks on the owner in the caster's name at every firing; it needs
 * both of them.
 */
namespace ZoneServerLib;

public sealed class AddMarkTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly (int Id, int Count) mark = ReadIdAndCount(param);

    public override void Handle()
    {
        if (Caster is { } caster) Owner?.AddMark(caster, mark.Id, mark.Count);
    }
}
