/*
 * Adds a fixed amount to the damage of a buff found by GetCastedBuff.
 */
namespace ZoneServerLib;

public sealed class EnhanceCastedBuffDamageTriHdl : BaseTriHdl
{
    readonly int buffId;
    readonly int damage;

    public EnhanceCastedBuffDamageTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        buffId = fields.Int();
        damage = fields.Int();
        fields.Finish("init enhance casted buff damage tri hdl failed, invalid handler param {0}");
    }

    public override void Handle()
    {
        // SetDamage gets the whole new value, so the bonus is added to the buff's present M first.
        if (GetCastedBuff(buffId) is { } buff) buff.SetDamage(buff.M + damage);
    }
}
