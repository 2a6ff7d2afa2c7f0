/*
 * Calls RemoveRandomDebuff on each target that the given type of skill has hit; whose side a
 * target is on is not checked here.
 */
namespace ZoneServerLib;

public sealed class SkillTypeHitTargetRemoveDebuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int skillType = ReadInt(
        param, "init skill type hit target remove debuff tri hdl failed, invalid handler param {0}");

    public override void Handle()
    {
        if (GetSkillTypeHit(skillType) is not { } hit || !FirstThisFps()) return;
        foreach (var target in hit.TargetList)
            target.RemoveRandomDebuff();
    }
}
