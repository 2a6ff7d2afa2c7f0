using System.Linq;

namespace NetWork;

public static class MsgPool
{
    public delegate T CreateAction<T>();
    public delegate void CallbackAction<T>(T t);
}

/// <summary>Free objects; the one that came back last goes out first.</summary>
public class MsgPool<T> where T : class
{
    readonly Stack<T> objectStack = new(30);
    MsgPool.CreateAction<T>? createAction;
    MsgPool.CallbackAction<T>? onRecycle, disposeAction;

    public void SetCreateAction(MsgPool.CreateAction<T>? action) => createAction = action;

    /// <summary>Resets an object that has come back.</summary>
    public void SetRecycleAction(MsgPool.CallbackAction<T>? action) => onRecycle = action;

    public void SetDisposeAction(MsgPool.CallbackAction<T>? action) => disposeAction = action;

    /// <returns>None when the pool is empty and can't make one.</returns>
    public T? Get()
    {
        lock (objectStack) return objectStack.TryPop(out var t) ? t : createAction?.Invoke();
    }

    public void Recycle(T? t, bool checkExist)
    {
        if (t == null) return;
        lock (objectStack)
            if (!checkExist || !objectStack.Contains(t, ReferenceEqualityComparer.Instance)) objectStack.Push(t);
        onRecycle?.Invoke(t);
    }

    public void ClearPool()
    {
        lock (objectStack)
        {
            if (disposeAction != null)
                foreach (var t in objectStack) disposeAction(t);
            objectStack.Clear();
        }
    }
}
