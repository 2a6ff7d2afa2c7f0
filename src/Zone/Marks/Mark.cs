namespace ZoneServerLib;

/// <summary>A counter on a fighter: others raise it, it decays one by one, and a full one locks.</summary>
public class Mark
{
    public MarkModel Model { get; }
    public int CurCount { get; protected set; }
    public bool Locked { get; protected set; }

    /// <summary>Seconds until the next one decays.</summary>
    public float TimeToLive { get; set; }
    public int Id => Model.Id;
    public MarkType Type => Model.Type;

    public Mark(MarkModel model)
    {
        Model = model;
        TimeToLive = model.TimeToLive;
    }

    public static Mark CreateMark(MarkModel model) => model.DivMark ? new DivMark(model) : new Mark(model);

    /// <param name="instanceId">Who adds.</param>
    public virtual bool Add(int instanceId, int count)
    {
        if (Locked) return false;
        CurCount = Math.Min(CurCount + count, Model.MaxCount);
        TimeToLive = Model.TimeToLive;
        return true;
    }

    /// <summary>May leave less than nothing.</summary>
    public virtual bool Reduce(int count)
    {
        if (Locked) return false;
        CurCount -= count;
        return true;
    }

    public virtual void Update(float dt) => Decay(dt);

    public void Reset()
    {
        Locked = false;
        CurCount = 0;
        TimeToLive = Model.TimeToLive;
    }

    public bool Enough() => CurCount >= Model.MaxCount;

    public void Lock() => Locked = true;

    /// <returns>Whether one went.</returns>
    protected bool Decay(float dt)
    {
        if (Locked || CurCount < 1) return false;
        TimeToLive -= dt;
        if (TimeToLive > 0) return false;
        CurCount--;
        TimeToLive = Model.TimeToLive;
        return true;
    }
}
