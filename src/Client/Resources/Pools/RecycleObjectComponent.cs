/// <summary>Brings an object back to its pool, at once or after a while. Enabled while the object is in use.</summary>
public class RecycleObjectComponent : Script
{
    /// <summary>The path of the resource.</summary>
    public string key = "";
    /// <summary>The seconds left until it goes back by itself; -1 for never.</summary>
    public float delay = -1;

    // The frame in which the wait began. It doesn't count: on a slow machine it alone may last longer.
    int begun;
    protected Action? recycleCallback;
    protected GameObjectPool? pool;

    public void SetPool(GameObjectPool pool) => this.pool = pool;

    /// <summary>Is called at each return, until another takes its place.</summary>
    public void SetRecycleCallback(Action? callback) => recycleCallback = callback;

    public void Recycle()
    {
        delay = -1;
        PutInPool();
    }

    public void Recycle(float delay) => (this.delay, begun) = (delay, Time.FrameCount);

    public void OnRefreshData(string key)
    {
        this.key = key;
        delay = -1;
        Enabled = true;
    }

    public virtual void SetActive(bool isActive)
    {
        if (Object.ActiveSelf != isActive) Object.SetActive(isActive);
    }

    public virtual bool IsEnabled() => Enabled;

    protected virtual void OnAwake() { }
    /// <summary>Each time the object is taken out of its pool, too.</summary>
    protected virtual void OnCallEnabled() { }
    protected virtual void OnCallDestory() { }

    protected sealed override void OnCreate() => OnAwake();
    protected sealed override void OnEnable() => OnCallEnabled();
    protected sealed override void OnDestroy() => OnCallDestory();

    // Not in the update, which belongs to whoever derives from this.
    protected sealed override void OnLateUpdate()
    {
        if (delay <= 0 || begun == Time.FrameCount) return;
        delay -= Time.Delta;
        if (delay <= 0) PutInPool();
    }

    protected void PutInPool()
    {
        if (!Enabled) return;
        if (pool == null)
        {
            EngineLog.Error("找不到对象池，直接销毁：" + Name);
            Objects.Destroy(Object);
            return;
        }
        pool.RecycleObject(key, this);
        Enabled = false;
        Transform.SetParent(pool.GetPoolNode());
        Transform.LocalPosition = default;
        SetActive(false);
        recycleCallback?.Invoke();
    }
}
