using ServerModels.Monster;

namespace ZoneServerLib;

/// <summary>Brings the monsters of one row into a map: at once, after a delay, again when they dwindle, or on order.</summary>
public partial class BaseMonsterGen : IDisposable
{
    readonly List<MonsterGenDelay> genDelayList = [];
    protected FieldMap? curMap;

    /// <summary>None when the map is no dungeon: such a generator does nothing.</summary>
    protected DungeonMap? curDungeon;

    public MonsterGenModel Model { get; }
    public Vec2 GenCenter { get; }

    /// <summary>It has spawned once, be it nobody.</summary>
    public bool Generated { get; protected set; }

    public int Id => Model.Id;
    public MonsterGenType GenType => Model.GenType;

    public BaseMonsterGen(FieldMap map, MonsterGenModel model)
    {
        curMap = map;
        curDungeon = map as DungeonMap;
        Model = model;
        GenCenter = new(model.GenPosX, model.GenPosY);
        InitGenPos(map);
    }

    public virtual void Dispose()
    {
        genDelayList.Clear();
        curMap = null;
        curDungeon = null;
        GC.SuppressFinalize(this);
    }

    public virtual void Update(float dt)
    {
        if (curDungeon is not { State: DungeonState.Started }) return;
        CheckRegen();
        CheckGenDelay(dt);
    }

    /// <summary>Runs after each monster that leaves the map.</summary>
    public virtual void CheckGen() { }

    public void CheckRegen()
    {
        if (!Generated || curMap == null || !TryGetRegenThreshold(out var threshold)) return;
        var alive = curMap.GetAliveMonsterCountByGenId(Id);
        if (alive < threshold) GenerateMonsters(Model.GenCount - alive);
    }

    /// <param name="delay">Seconds.</param>
    public void GenerateMonstersDelay(int count, float delay) => genDelayList.Add(new() { Count = count, Delay = delay });

    public void GenerateMonstersWithPosition(int count, Vec2 position) => GenerateMonsters(count, position);

    bool TryGetRegenThreshold(out int threshold)
    {
        threshold = Model.GenCount;
        return Model.RegenType switch
        {
            MonsterRegenType.GenToMin => Parse.TryInt(Model.RegenParam, out threshold),
            MonsterRegenType.GenToMax => true,
            _ => false,
        };
    }

    void CheckGenDelay(float dt)
    {
        var waiting = genDelayList.Count;
        var spawned = false;
        for (var i = 0; i < waiting; i++)
        {
            var wave = genDelayList[i];
            wave.Delay -= dt;
            if (wave.Delay > 0) continue;
            GenerateMonsters(wave.Count);
            spawned = true;
        }
        if (!spawned) return;
        curDungeon?.SetBattleStage(Model.BattleStage);
        // A wave ordered by the birth of these monsters has not been counted down yet.
        for (var i = Math.Min(waiting, genDelayList.Count) - 1; i >= 0; i--)
            if (genDelayList[i].Delay <= 0) genDelayList.RemoveAt(i);
    }

    void GenerateMonsters(int count, Vec2? position = null)
    {
        Generated = true;
        AnnounceWalk();
        for (var i = 0; i < count; i++)
        {
            var place = position ?? CalcGenPos();
            if (Model.ModelType == MonsterModelType.Monster) curMap?.CreateMonster(Model.MonsterId, place, this, 0);
        }
    }

    void AnnounceWalk()
    {
        if (Model.WalkStraightVec.magnitudePower != 0)
            curDungeon?.BroadCastMonsterGen2Hero(
                Id, Model.WalkStraightVec, MonsterLibrary.GetMonsterModel(Model.MonsterId)?.BornTime ?? 0);
    }
}
