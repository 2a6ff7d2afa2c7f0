/*
 * Hands the configured trigger to the owner's enemies among the dungeon's monsters; hostile heroes
 * are not searched, and outside a dungeon nothing happens.
 */
namespace ZoneServerLib;

public sealed class AddTrigger4EnemyTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : GiveTriggerTriHdl(trigger, type, param)
{
    public override void Handle()
    {
        if (Owner is not { } owner || !FirstThisFps() || owner.CurDungeon is not { } dungeon) return;
        foreach (var monster in dungeon.MonsterList.Values)
            if (monster.IsEnemy(owner)) Give(monster, owner);
    }
}
