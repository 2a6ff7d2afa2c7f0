/*
 * Hands the configured trigger to the owner's allies among the dungeon's heroes; allied monsters
 * are not searched, and outside a dungeon nothing happens.
 */
namespace ZoneServerLib;

public sealed class AddTrigger4AllyTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : GiveTriggerTriHdl(trigger, type, param)
{
    public override void Handle()
    {
        if (Owner is not { } owner || !FirstThisFps() || owner.CurDungeon is not { } dungeon) return;
        foreach (var hero in dungeon.HeroList.Values)
            if (hero.IsAlly(owner)) Give(hero, owner);
    }
}
