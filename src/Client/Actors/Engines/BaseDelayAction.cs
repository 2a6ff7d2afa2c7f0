namespace Engine;

/// <summary>A call that waits for its moment; whoever holds it may withdraw it.</summary>
public class BaseDelayAction(BaseDelayAction.DelayActionCallback? callback, float delay)
{
    public delegate void DelayActionCallback();

    public DelayActionCallback? callback = callback;
    public BaseActor? Caster;

    /// <summary>Seconds.</summary>
    public float delay = delay;

    /// <summary>Engine time at which it is due.</summary>
    public float startTime;
    public bool isStart;

    public void Start()
    {
        isStart = true;
        callback?.Invoke();
    }

    public void Clear() { }
}
