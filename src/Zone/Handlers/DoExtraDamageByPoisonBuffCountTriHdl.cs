/*
 * Reads the trigger's last damage and raises PRO_EXTRA_DAMAGE_ONCE of its target by a grown amount
 * times its poison count.
 */
namespace ZoneServerLib;

/// <summary>The target takes extra damage with its next hit, for each poison in it.</summary>
public sealed class DoExtraDamageByPoisonBuffCountTriHdl : BaseTriHdl
{
    readonly float growth;
    readonly float damage;

    public DoExtraDamageByPoisonBuffCountTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        growth = fields.Float();
        damage = fields.Float();
        fields.Finish("init DoExtraDamageByPoisonBuffCount failed, invalid handler param {0}");
    }

    public override void Handle()
    {
        // Refuses damage without a skill or by a skill the owner does not have.
        if (trigger.DamageDone is not { SkillId: not 0 and var skillId, FieldObject: { } target }
            || ThisFpsHadHandled(target, skillId) || Owner?.SkillManager?.GetSkill(skillId) == null
            || target.BuffManager == null)
            return;
        // Truncated before the product: 10.5 with 3 poisons adds 30, not 31.
        target.AddNatureBaseValue(NatureType.PRO_EXTRA_DAMAGE_ONCE, (int)Grow(growth, damage) * target.BuffManager.GetPoisonBuffCount());
        // Marked only after acting, so a refused hit does not block a later one.
        SetThisFspHandled(target, skillId, false);
    }
}
