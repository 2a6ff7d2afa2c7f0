/*
 * Finds the noted buff by its type and gives its holder the extra buff, in the name of the
 * trigger's caster.
 */
namespace ZoneServerLib;

/// <summary>Whoever got a buff of that type from the owner gets another one.</summary>
public sealed class CastTypeBuffOwnerAddBuffTriHdl : BaseTriHdl
{
    readonly int buffType;
    readonly int extraBuffId;

    public CastTypeBuffOwnerAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        buffType = fields.Int();
        extraBuffId = fields.Int();
    }

    public override void Handle()
    {
        // The buff's own type must match as well as the key. No guard is asked, so each call gives
        // a pile.
        if (GetParam<BaseBuff>(TriggerParamKey.BuildCastBuffTypeKey(buffType)) is { } buff && (int)buff.BuffType == buffType)
            GiveBuff(buff.Owner, extraBuffId, Caster);
    }
}
