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

    // The same objects: two empty records are equal, and a search would take longer with each of them.
    readonly HashSet<T> free = new(30, ReferenceEqualityComparer.Instance);
    MsgPool.CreateAction<T>? createAction;
    MsgPool.CallbackAction<T>? onRecycle, disposeAction;

    public void SetCreateAction(MsgPool.CreateAction<T>? action) => createAction = action;

    /// <summary>Resets an object that has come back.</summary>
    public void SetRecycleAction(MsgPool.CallbackAction<T>? action) => onRecycle = action;

    public void SetDisposeAction(MsgPool.CallbackAction<T>? action) => disposeAction = action;

    /// <returns>None when the pool is empty and can't make one.</returns>
    public T? Get()
    {
        lock (objectStack)
        {
            if (!objectStack.TryPop(out var t)) return createAction?.Invoke();
            free.Remove(t);
            return t;
        }
    }

    /// <param name="checkExist">Whether the object may have come back already.</param>
    public void Recycle(T? t, bool checkExist)
    {
        if (t == null) return;
        // Before it can be handed out again.
        onRecycle?.Invoke(t);
        lock (objectStack)
            if (free.Add(t) || !checkExist) objectStack.Push(t);
    }

    public void ClearPool()
    {
        lock (objectStack)
        {
            if (disposeAction != null)
                foreach (var t in objectStack) disposeAction(t);
            objectStack.Clear();
            free.Clear();
        }
    }
}
