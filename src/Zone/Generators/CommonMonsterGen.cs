/*
 * Orders the row's wave once, on the first update that finds the dungeon past Open, and leaves the
 * spawning to the base class.
 */
using ServerModels.Monster;

namespace ZoneServerLib;

/// <summary>One wave when the battle starts.</summary>
public class CommonMonsterGen(FieldMap map, MonsterGenModel model) : BaseMonsterGen(map, model)
{
    bool operated;

    public override void Update(float dt)
    {
        if (curDungeon is null or { State: DungeonState.Open }) return;
        // Runs before the order, so a new wave is first counted down on the next update, even with
        // a delay of 0.
        base.Update(dt);
        if (operated) return;
        GenerateMonstersDelay(Model.GenCount, Model.GenDelay);
        operated = true;
    }
}
