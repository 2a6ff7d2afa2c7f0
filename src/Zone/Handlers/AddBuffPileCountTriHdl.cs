/*
 * Looks up the configured buff on the owner at each permitted firing, and either adds the count to
 * it or gives it anew with that count.
 */
namespace ZoneServerLib;

/// <summary>Piles up a buff of the owner, or gives it.</summary>
public sealed class AddBuffPileCountTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly (int Id, int Count) buff = ReadIdAndCount(param);

    public override void Handle()
    {
        if (Owner is not { } owner || !FirstThisFps()) return;
        if (owner.BuffManager?.GetBuff(buff.Id) is not { } present)
            owner.AddBuff(owner, buff.Id, LevelGrowth, buff.Count);
        else if (present.Model.OverlayType == BuffOverlayType.PileById) present.AddPileNum(buff.Count);
    }
}
