/*
 * Draws a number for each noted hit on the owner and, below the ratio, gives the attacker a buff
 * in the name of the trigger's caster.
 */
namespace ZoneServerLib;

/// <summary>A chance that whoever hurts the owner gets a buff for it.</summary>
public sealed class DamageCasterAddBuffTriHdl : MarkingTriHdl
{
    readonly int buffId;
    readonly int ratio;

    public DamageCasterAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        buffId = fields.Int();
        ratio = fields.Int();
        // Only a parameter that was read without failure is scaled by the trigger.
        if (fields.Finish("damage caster add buff failed: invalid param {0}")) ratio = trigger.CalcParam(type, ratio);
    }

    protected override bool Act()
    {
        if (Owner == null || GetParam<DamageTriMsg>(TriggerParamKey.OnceDamage) is not { } hit) return false;
        // A ratio of 2500 passes about one time in four, and 0 never does.
        if (RAND.Range(0, 10000) < ratio) GiveBuff(hit.Caster, buffId, Caster);
        return true;
    }
}
