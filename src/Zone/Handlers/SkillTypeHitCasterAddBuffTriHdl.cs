/*
 * Gives the owner a buff with itself as caster; which skill hit is not checked here.
 */
namespace ZoneServerLib;

public sealed class SkillTypeHitCasterAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int buffId = ReadInt(param, "init skill type hit caster add buff tri hdl failed, invalid handler param {0}");

    public override void Handle()
    {
        if (Owner != null && FirstThisFps()) GiveBuff(Owner, buffId, Owner);
    }
}
