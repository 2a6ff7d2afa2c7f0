/*
 * Returns a share of a normal attack's damage to its caster.
 */
namespace ZoneServerLib;

public sealed class NormalAttackThornsTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int thornsRate = Parse.Int(param);

    public override void Handle()
    {
        if (GetParam<SkillDamageTriMsg>(TriggerParamKey.NormalAttackDamage) is not { } hurt || !FirstThisFps()) return;
        // The roles are turned round: the attacker takes the hit and the owner deals it.
        hurt.Caster.OnHit(Owner, DamageType.Thorns, Ratio.Share(hurt.Damage, thornsRate), out _, 1);
    }
}
