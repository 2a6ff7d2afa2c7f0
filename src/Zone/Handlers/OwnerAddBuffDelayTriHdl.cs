/*
 * Has the owner give itself a buff after a delay, at the level of LevelGrowth.
 */
namespace ZoneServerLib;

public sealed class OwnerAddBuffDelayTriHdl : BaseTriHdl
{
    readonly int buffId;
    readonly float delayTime;

    public OwnerAddBuffDelayTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        // With orMore set, the parameter may hold further fields, but the first two are the ones
        // used.
        var fields = new ParamReader(param, 2, '|', orMore: true);
        buffId = fields.Int();
        delayTime = fields.Float();
        fields.Finish("create owner add buff delay failed: invalid param {0}");
    }

    public override void Handle()
    {
        if (Owner is { } owner && FirstThisFps()) owner.AddBuffDelay(owner, buffId, LevelGrowth, delayTime);
    }
}
