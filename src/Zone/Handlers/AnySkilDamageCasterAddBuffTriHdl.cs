/*
 * Answers a hit on the owner with a buff on the attacker, cast by the owner. The attacker comes
 * from the trigger's AnySkillDamage message; without one nothing happens.
 */
namespace ZoneServerLib;

/// <summary>For whoever hurt the owner.</summary>
public sealed class AnySkilDamageCasterAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int buffId = Parse.ToInt(param);

    public override void Handle()
    {
        if (Owner is { } owner && FirstThisFps() && GetParam<SkillDamageTriMsg>(TriggerParamKey.AnySkillDamage) is { } hurt)
            hurt.Caster.AddBuff(owner, buffId, LevelGrowth, 1);
    }
}
