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

    public Mark(MarkModel model)
    {
        Model = model;
        TimeToLive = model.TimeToLive;
    }

    public static Mark CreateMark(MarkModel model) => throw new NotImplementedException();

    /// <param name="instanceId">Who adds.</param>
    public virtual bool Add(int instanceId, int count) => throw new NotImplementedException();

    /// <summary>May leave less than nothing.</summary>
    public virtual bool Reduce(int count) => throw new NotImplementedException();

    public virtual void Update(float dt) => throw new NotImplementedException();

    public void Reset() => throw new NotImplementedException();

    public bool Enough() => CurCount >= Model.MaxCount;

    public void Lock() => Locked = true;
}
