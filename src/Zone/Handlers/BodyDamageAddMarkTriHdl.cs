namespace ZoneServerLib;

/// <summary>A mark on the owner, given by whoever hurt it with its real body.</summary>
public sealed class BodyDamageAddMarkTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int markId = ReadInt(param, "in add mark tri hdl: invalid param {0}");

    public override void Handle()
    {
        if (ThisFpsHadHandled(null, 0)) return;
        if (GetParam<BodyDamageMsg>(TriggerParamKey.BodyDamage) is { } hurt) Owner?.AddMark(hurt.Caster, markId, 1);
        SetThisFspHandled(null, 0, false);
    }
}
