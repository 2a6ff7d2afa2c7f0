namespace ZoneServerLib;

/// <summary>A square of a map with the objects that joined in it.</summary>
public class Region : IFieldObjectContainer
{
    public Dictionary<int, PlayerChar> PlayerList { get; } = [];
    public Dictionary<int, Hero> HeroList { get; } = [];
    public Dictionary<int, Monster> MonsterList { get; } = [];

    /// <summary>By <see cref="RegionDirection"/>; none beyond the edge.</summary>
    public Region?[] NeighborList { get; } = new Region?[8];
    public int Index { get; private set; }

    public Dictionary<int, PlayerChar> GetPlayers() => PlayerList;

    public Dictionary<int, Monster> GetMonsters() => MonsterList;

    public Dictionary<int, Hero> GetHeros() => HeroList;

    public void Init(int index, int x, int y, int width, int height, FieldMap map) => throw new NotImplementedException();

    public void LinkNeighbor(RegionDirection direction, Region? region) => throw new NotImplementedException();

    public void AddFieldObject(FieldObject fieldObject, Vec2 position) => throw new NotImplementedException();

    public void RemoveFieldObject(FieldObject fieldObject) => throw new NotImplementedException();

    /// <summary>Throws when the instance id is there already.</summary>
    public void EnterRegion(FieldObject fieldObject) => throw new NotImplementedException();

    public void LeaveRegion(FieldObject fieldObject) => throw new NotImplementedException();

    public bool InMyRegions(Region? region) => throw new NotImplementedException();

    public bool IsNeighbor(Region? region) => throw new NotImplementedException();

    public FieldObject? GetFieldObject(TYPE kind, int instanceId) => throw new NotImplementedException();

    public void PrintNeigbor() { }
}
