/*
 * Rids each allied hero on the owner's map of a random debuff, at any distance, but not the owner.
 */
namespace ZoneServerLib;

public sealed class OtherAllyRemoveRandomDebuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    public override void Handle()
    {
        if (Owner is not { CurrentMap: { } map } owner || !FirstThisFps()) return;
        foreach (var hero in map.HeroList.Values)
            if (hero != owner && hero.IsAlly(owner)) hero.RemoveRandomDebuff();
    }
}
