using Google.Protobuf;
using ServerShared.Map;

namespace ZoneServerLib;

/// <summary>A map with the fighters in it, its generators and its services.</summary>
/// <remarks>
/// The tables are walked in their own order, which decides battles: plain dictionaries, where a later entry
/// takes a freed place. The constructor calls virtual members before a derived one has run.
/// </remarks>
public partial class FieldMap : BaseMap, IFieldObjectContainer
{
    /// <summary>The kind of everybody in the three tables below.</summary>
    protected readonly Dictionary<int, ObjectSimpleInfo> allObjectList = [];

    public Dictionary<int, PlayerChar> PcList { get; } = [];
    public Dictionary<int, Hero> HeroList { get; } = [];

    /// <summary>Without those created since the last monster update.</summary>
    public Dictionary<int, Monster> MonsterList { get; } = [];
    public RegionManager RegionMgr { get; protected set; } = new();
    public List<int> NeighborMap { get; } = [];

    /// <summary>Factor on the attributes of new monsters.</summary>
    public float MonsterGrowth { get; private set; } = 1;

    public int PlayerCount => PcList.Count;
    public bool IsDungeon => Model?.IsDungeon() ?? false;

    public FieldMap(int mapId, int channel) : base(mapId, channel)
    {
        DomainManager = new(this);
        RegionMgr.Init(this, MaxX - MinX, MaxY - MinY, MinX, MinY);
        InitMonsterGens();
        InitDynamicGrid();
    }

    public ServerModels.Map.MapType GetMapType() => Model?.MapType ?? default;

    public virtual Dictionary<int, PlayerChar> GetPlayers() => PcList;

    public virtual Dictionary<int, Monster> GetMonsters() => MonsterList;

    public virtual Dictionary<int, Hero> GetHeros() => HeroList;

    /// <summary>None in a map without events of its own.</summary>
    public virtual MessageDispatcher? GetMessageDispatcher() => null;

    public void SetMonsterGrowth(float value) => MonsterGrowth = value;

    public PlayerChar? GetPlayer(int instanceId) => PcList.GetValueOrDefault(instanceId);

    public Hero? GetHero(int instanceId) => HeroList.GetValueOrDefault(instanceId);

    public Monster? GetMonster(int instanceId) => MonsterList.GetValueOrDefault(instanceId);

    public FieldObject? GetFieldObject(int instanceId) =>
        instanceId > 0 && allObjectList.TryGetValue(instanceId, out var info)
            ? GetFieldObject(info.FieldObjectType, instanceId)
            : null;

    public FieldObject? GetFieldObject(TYPE kind, int instanceId) => kind switch
    {
        TYPE.PC => GetPlayer(instanceId),
        TYPE.MONSTER => GetMonster(instanceId),
        TYPE.HERO => GetHero(instanceId),
        _ => null,
    };

    public void AddObjectSimpleInfo(int instanceId, TYPE kind) =>
        allObjectList[instanceId] = new() { InstanceId = instanceId, FieldObjectType = kind };

    public void RemoveObjectSimpleInfo(int instanceId) => allObjectList.Remove(instanceId);

    public ObjectSimpleInfo? GetObjectSimpleInfo(int instanceId) => allObjectList.GetValueOrDefault(instanceId);

    /// <summary>Writes the record to every player at once.</summary>
    public void BroadCast<T>(T msg) where T : class, IMessage<T>
    {
        foreach (var player in PcList.Values)
            try
            {
                player.Write(msg);
            }
            catch (Exception error)
            {
                Log.Warn("field map broadcast error: {0}", error);
                ReportOnce(error);
            }
    }
}
