/*
 * Gives a buff from the owner to its allies among the dungeon's heroes, at the level in
 * LevelGrowth. Distance does not matter here, unlike in AllyAddBuffTriHdl.
 */
namespace ZoneServerLib;

public sealed class AllAllyAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int buffId = ReadInt(param, "init AllAllyAddBuffTriHdl failed, invalid handler param {0}");

    public override void Handle()
    {
        if (Owner is not { } owner || !FirstThisFps() || owner.CurDungeon is not { } dungeon) return;
        foreach (var hero in dungeon.HeroList.Values)
            if (hero.IsAlly(owner)) hero.AddBuff(owner, buffId, LevelGrowth, 1);
    }
}
