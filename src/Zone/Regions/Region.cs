/*
 * Keeps the players, heroes and monsters of one grid square in three dictionaries keyed by
 * instance id, and knows the squares around it. RegionManager creates all regions first, then
 * calls Init and LinkNeighbor on each; the neighbour tests give useful answers only after that.
 * Objects of other kinds are silently ignored on the way in and out.
 */
namespace ZoneServerLib;

/// <summary>A square of a map with the objects that joined in it. Only players, heroes and monsters count.</summary>
public class Region : IFieldObjectContainer
{
    public Dictionary<int, PlayerChar> PlayerList { get; } = [];
    public Dictionary<int, Hero> HeroList { get; } = [];
    public Dictionary<int, Monster> MonsterList { get; } = [];

    /// <summary>By <see cref="RegionDirection"/>; none beyond the edge.</summary>
    public Region?[] NeighborList { get; } = new Region?[8];
    public int Index { get; private set; }

    /// <summary>The corner, in map units.</summary>
    public int X { get; private set; }
    public int Y { get; private set; }
    public int Width { get; private set; }
    public int Height { get; private set; }
    public FieldMap? Map { get; private set; }

    /// <summary>
    /// Hands out the live dictionary, not a copy, so adding a player while looping over it breaks
    /// the loop.
    /// </summary>
    public Dictionary<int, PlayerChar> GetPlayers() => PlayerList;

    public Dictionary<int, Monster> GetMonsters() => MonsterList;

    public Dictionary<int, Hero> GetHeros() => HeroList;

    public void Init(int index, int x, int y, int width, int height, FieldMap map) =>
        (Index, X, Y, Width, Height, Map) = (index, x, y, width, height, map);

    public void LinkNeighbor(RegionDirection direction, Region? region) => NeighborList[(int)direction] = region;

    /// <summary>
    /// An object with the same instance id is replaced, unlike in EnterRegion, which makes a
    /// repeated call harmless. The position plays no part in the filing.
    /// </summary>
    public void AddFieldObject(FieldObject fieldObject, Vec2 position)
    {
        switch (fieldObject)
        {
            case PlayerChar player:
                PlayerList[player.InstanceId] = player;
                break;
            case Hero hero:
                HeroList[hero.InstanceId] = hero;
                break;
            case Monster monster:
                MonsterList[monster.InstanceId] = monster;
                break;
        }
    }

    /// <summary>
    /// Picks the dictionary by FieldObjectType, not by class as the add does, so the two must agree
    /// for an object to be found again. An id that is absent is ignored.
    /// </summary>
    public void RemoveFieldObject(FieldObject fieldObject)
    {
        switch (fieldObject.FieldObjectType)
        {
            case TYPE.PC:
                PlayerList.Remove(fieldObject.InstanceId);
                break;
            case TYPE.HERO:
                HeroList.Remove(fieldObject.InstanceId);
                break;
            case TYPE.MONSTER:
                MonsterList.Remove(fieldObject.InstanceId);
                break;
        }
    }

    /// <summary>Throws when the instance id is there already.</summary>
    public void EnterRegion(FieldObject fieldObject)
    {
        switch (fieldObject)
        {
            case PlayerChar player:
                PlayerList.Add(player.InstanceId, player);
                break;
            case Hero hero:
                HeroList.Add(hero.InstanceId, hero);
                break;
            case Monster monster:
                MonsterList.Add(monster.InstanceId, monster);
                break;
        }
    }

    public void LeaveRegion(FieldObject fieldObject) => RemoveFieldObject(fieldObject);

    /// <summary>
    /// Indexes are unique only within one map's grid, so compare regions of the same map.
    /// </summary>
    public bool InMyRegions(Region? region) => region != null && (region.Index == Index || IsNeighbor(region));

    /// <summary>
    /// Empty slots beyond the edge never match. In a grid of 3 by 3, region 0 has only 1, 3 and 4
    /// as neighbours.
    /// </summary>
    public bool IsNeighbor(Region? region) =>
        region != null && Array.Exists(NeighborList, neighbor => neighbor?.Index == region.Index);

    /// <summary>
    /// Instance id 0 means no object and is answered with null before any lookup.
    /// </summary>
    public FieldObject? GetFieldObject(TYPE kind, int instanceId) => instanceId == 0 ? null : kind switch
    {
        TYPE.PC => PlayerList.GetValueOrDefault(instanceId),
        TYPE.MONSTER => MonsterList.GetValueOrDefault(instanceId),
        TYPE.HERO => HeroList.GetValueOrDefault(instanceId),
        _ => null,
    };

    public void PrintNeigbor() { }
}
