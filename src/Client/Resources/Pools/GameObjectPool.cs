/// <summary>Idle scene objects by the path of their resource.</summary>
public class GameObjectPool
{
    const int CopiesOfOnePath = 10;
    // Seconds until a copy goes that nobody can get any more.
    const float SurplusLife = 60;

    readonly Transform parentNode;
    readonly PoolType poolType;
    readonly int maxCount;
    readonly Dictionary<string, ObjectPool<RecycleObjectComponent>> pool = [];
    Transform poolNode;

    public GameObjectPool(Transform parentNode, PoolType poolType, int maxCount)
    {
        this.parentNode = parentNode;
        this.poolType = poolType;
        this.maxCount = maxCount;
        poolNode = NewNode();
    }

    public Transform GetPoolNode() => poolNode;

    /// <summary>An idle object of the resource, else a new one; none if there is no such resource.</summary>
    public RecycleObjectComponent? GetObject(string path)
    {
        var found = pool.GetValueOrDefault(path)?.Get();
        if (found == null) return PushObject(path);
        found.OnRefreshData(path);
        return found;
    }

    /// <summary>Always a new object.</summary>
    public RecycleObjectComponent? PushObject(string path)
    {
        var template = ResManager.Inst.ResLoad(path, typeof(SceneObject)) as SceneObject;
        if (template == null) return null;
        var copy = Objects.Copy(template);
        var made = poolType == PoolType.EFFECT_POOL ? copy.Add<EffectRecycleObject>() : copy.Add<RecycleObjectComponent>();
        made.SetPool(this);
        made.OnRefreshData(path);
        return made;
    }

    public void RecycleObject(string path, RecycleObjectComponent? obj)
    {
        if (obj == null) return;
        if (!pool.TryGetValue(path, out var idle))
        {
            if (pool.Count >= maxCount)
            {
                Objects.Destroy(obj.Object);
                return;
            }
            pool.Add(path, idle = new(CopiesOfOnePath, static surplus => Objects.Destroy(surplus.Object, SurplusLife)));
        }
        idle.Recycle(obj);
    }

    /// <summary>Destroys what is idle; what is in use comes back later.</summary>
    public void ClearAllObject()
    {
        pool.Clear();
        if (poolNode == null) return;
        Objects.Destroy(poolNode.Object);
        poolNode = NewNode();
    }

    Transform NewNode() => new SceneObject(GameObjectPoolManager.GetNodeNameByPoolType(poolType), parentNode).Transform;
}
