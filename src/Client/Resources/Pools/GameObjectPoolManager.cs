/// <summary>The pools of scene objects that come and go often.</summary>
public class GameObjectPoolManager : Singleton<GameObjectPoolManager>
{
    // Far outside of every map.
    const float Away = 10000;

    /// <summary>
    /// By the number of the PoolType, so there is at most one pool of a type.
    /// </summary>
    readonly Dictionary<int, GameObjectPool> poolsInfo = [];

    /// <summary>
    /// These three are null until InitAwake has run.
    /// </summary>
    public GameObjectPool CommonPool { get; private set; } = null!;
    public GameObjectPool EffectPool { get; private set; } = null!;
    public GameObjectPool DamageTipsPool { get; private set; } = null!;
    public SceneObject RootPoolNode => Object;

    protected override void InitAwake()
    {
        base.InitAwake();
        Transform.Position = new(Away);
        Objects.KeepOverScenes(Object);
        // The number limits different paths, not objects: 150 paths with up to 10 idle copies each
        // make 1500 at most.
        CommonPool = CreatePool(PoolType.COMMON_POOL, 150);
        EffectPool = CreatePool(PoolType.EFFECT_POOL, 200);
        DamageTipsPool = CreatePool(PoolType.DAMAGE_TIPS_POOL, 100);
    }

    /// <summary>
    /// Names the node under which a pool keeps its idle objects; a type without its own line is
    /// called "CommonPool".
    /// </summary>
    public static string GetNodeNameByPoolType(PoolType poolType) => poolType switch
    {
        PoolType.EFFECT_POOL => "EffectPool",
        PoolType.DAMAGE_TIPS_POOL => "DamageTipsPool",
        _ => "CommonPool",
    };

    /// <summary>A new pool, or the one of that type that exists already.</summary>
    public GameObjectPool CreatePool(PoolType poolType, int maxCount)
    {
        // The pool that exists is returned with its own limit, and the given maxCount is ignored.
        if (poolsInfo.TryGetValue((int)poolType, out var pool))
            EngineLog.Error($"[GameObjectPoolManager CreatePool] The pool exists already, key:{poolType}");
        else
            poolsInfo.Add((int)poolType, pool = new(Transform, poolType, maxCount));
        return pool;
    }

    public void AddPool(PoolType poolType, GameObjectPool pool)
    {
        // The pool already there stays, and the given one isn't stored.
        if (!poolsInfo.TryAdd((int)poolType, pool))
            EngineLog.Error($"[GameObjectPoolManager AddPool] The pool exists already, key:{poolType}");
    }

    public GameObjectPool? GetPool(PoolType poolType) => Find(poolType, "FindPool");

    public void DeletePool(PoolType poolType)
    {
        if (Find(poolType, "DeletePool") is not { } pool) return;
        // PutInPool hangs idle objects below this node, so they are destroyed with it.
        Objects.Destroy(pool.GetPoolNode().Object);
        poolsInfo.Remove((int)poolType);
    }

    /// <summary>
    /// Unlike DeletePool, this keeps the pool registered, with a new empty node.
    /// </summary>
    public void ClearPool(PoolType poolType) => Find(poolType, "ClearPool")?.ClearAllObject();

    /// <summary>
    /// The caller's name serves only the warning.
    /// </summary>
    GameObjectPool? Find(PoolType poolType, string caller)
    {
        if (poolsInfo.TryGetValue((int)poolType, out var pool)) return pool;
        EngineLog.Warning($"[GameObjectPoolManager {caller}] There is no such pool, key:{poolType}");
        return null;
    }
}
