using ServerModels.Monster;

namespace ZoneServerLib;

/// <summary>Brings the monsters of one row into a map: at once, after a delay, again when they dwindle, or on order.</summary>
public class BaseMonsterGen : IDisposable
{
    protected readonly FieldMap curMap;

    /// <summary>None when the map is no dungeon: such a generator does nothing.</summary>
    protected readonly DungeonMap? curDungeon;

    public MonsterGenModel Model { get; }
    public Vec2 GenCenter { get; }

    /// <summary>It has spawned once, be it nobody.</summary>
    public bool Generated { get; protected set; }

    public int Id => Model.Id;
    public MonsterGenType GenType => Model.GenType;

    public BaseMonsterGen(FieldMap map, MonsterGenModel model) => throw new NotImplementedException();

    public virtual void Dispose() => throw new NotImplementedException();

    public virtual void Update(float dt) => throw new NotImplementedException();

    /// <summary>Runs after each monster that leaves the map.</summary>
    public virtual void CheckGen() { }

    public void CheckRegen() => throw new NotImplementedException();

    /// <param name="delay">Seconds.</param>
    public void GenerateMonstersDelay(int count, float delay) => throw new NotImplementedException();

    public void GenerateMonstersWithPosition(int count, Vec2 position) => throw new NotImplementedException();

    public Vec2 CalcGenPos() => throw new NotImplementedException();
}
