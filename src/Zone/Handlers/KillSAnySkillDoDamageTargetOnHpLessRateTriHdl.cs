/*
 * Finishes off the target of any skill's damage when IsWeak finds it low enough.
 */
namespace ZoneServerLib;

public sealed class KillSAnySkillDoDamageTargetOnHpLessRateTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : KillOnHpLessRateTriHdl(trigger, type, param)
{
    protected override float HpLessRate { get; } = Parse.ToInt(param) * Ratio.Unit;

    public override void Handle()
    {
        // FirstThisFps comes last, so a target that is not weak leaves the frame free.
        if (GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamage)?.FieldObject is { } target
            && IsWeak(target) && FirstThisFps())
            Kill(target, DamageType.Extra);
    }
}
