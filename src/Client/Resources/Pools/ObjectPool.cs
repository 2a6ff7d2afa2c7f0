/// <summary>Keeps up to so many idle objects; the last that came goes first.</summary>
/// <param name="disposeAction">Gets the objects that aren't kept.</param>
public class ObjectPool<T>(int maxCount, Action<T>? disposeAction = null) where T : class
{
    readonly Stack<T> objectStack = [];

    public int MaxCount { get; set; } = maxCount;
    public int CurrentCount => objectStack.Count;

    public virtual T? Get() => objectStack.TryPop(out var top) ? top : null;

    public virtual void Recycle(T? obj)
    {
        if (obj == null) EngineLog.Error("Recycle object to pool error: Null object is not allowed to recycle.");
        else if (!objectStack.Contains(obj))
        {
            if (CurrentCount < MaxCount) objectStack.Push(obj);
            else disposeAction?.Invoke(obj);
        }
    }

    public virtual void Clear()
    {
        if (disposeAction != null)
            foreach (var obj in objectStack) disposeAction(obj);
        objectStack.Clear();
    }
}
