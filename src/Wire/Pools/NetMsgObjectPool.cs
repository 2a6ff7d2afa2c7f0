using Message;

namespace NetWork;

public interface IObjectPool<T>
{
    T Get();
    void Recycle(T? t);
}

/// <summary>Records of one type, which their parser takes from here as well: whoever handles one gives it back.</summary>
public class NetMsgObjectPool<T> : IObjectPool<T> where T : class, IRecord<T>, new()
{
    readonly MsgPool<T> pool = new();
    MsgPool.CallbackAction<T>? mOnRecycle;

    public NetMsgObjectPool()
    {
        pool.SetCreateAction(static () => new T());
        RecordSource<T>.Set(Get);
    }

    public MsgPool.CallbackAction<T>? OnRecycle
    {
        get => mOnRecycle;
        set
        {
            mOnRecycle = value;
            pool.SetRecycleAction(value);
            pool.SetDisposeAction(value);
        }
    }

    public T Get() => pool.Get()!;

    public void Recycle(T? t) => pool.Recycle(t, true);

    public void ClearPool() => pool.ClearPool();
}
