/*
 * Rebuilds the two walking grids from where heroes and monsters stand now, once both grids exist.
 */
namespace ZoneServerLib;

public partial class DungeonMap
{
    public override void InitDynamicGrid() { }

    /// <summary>Heroes and monsters are in the way, players are not.</summary>
    public override void UpdateDynamicGrid()
    {
        if (dynamicMap == null || rDynamicMap == null) return;
        // Opened first, or cells that a fighter has left would stay blocked.
        dynamicMap.SetAllWalkable();
        rDynamicMap.SetAllWalkable();
        foreach (var hero in HeroList.Values)
            SetFieldObjectObstract(hero, true);
        foreach (var monster in MonsterList.Values)
            SetFieldObjectObstract(monster, true);
    }
}
