namespace ZoneServerLib;

/// <summary>Whom a hero or monster goes for.</summary>
/// <remarks>Nothing adds to the table: the target is the one that the searches set.</remarks>
public class HateManager : AbstractHateManager
{
    protected readonly FieldObject owner;

    /// <summary>Map units; whoever is farther away is forgotten.</summary>
    protected readonly float hateRange;

    // Seconds.
    protected readonly float hateRefreshTime;
    protected readonly float forgiveTime;
    protected float elapsedTime;

    protected readonly Dictionary<int, HateInfo> hateList = [];

    /// <summary>The most hated first, the nearer of two equals before the other.</summary>
    protected readonly List<HateInfo> hateOrderList = [];
    protected readonly List<int> removeList = [];
    protected FieldObject? target;

    /// <summary>None when it is dead.</summary>
    public FieldObject? Target => target is { IsDead: false } ? target : null;

    public HateManager(FieldObject owner, float hateRange, float hateRefreshTime, float forgiveTime)
    {
        this.owner = owner;
        this.hateRange = hateRange;
        this.hateRefreshTime = hateRefreshTime;
        this.forgiveTime = forgiveTime;
    }

    public void SetTarget(FieldObject? newTarget)
    {
        if (newTarget != target && (owner.IsMonster || owner.IsRobot || owner.IsHero))
            BroadcastHateInfo(target, newTarget);
        target = newTarget;
    }

    public void AddHate(FieldObject target, int hate) { }

    public void EnsureHasHate(FieldObject target) { }

    public void ClearTargetHate(FieldObject? target)
    {
        if (target != null) hateList.Remove(target.InstanceId);
    }

    /// <summary>Tells nobody.</summary>
    public void ClearTargetHateImmediately(FieldObject? target)
    {
        if (target != null && target == this.target) this.target = null;
        ClearTargetHate(target);
    }

    public void ClearAllHates()
    {
        hateList.Clear();
        SetTarget(null);
    }

    public void BroadcastHateInfo(FieldObject? oldTarget, FieldObject? newTarget) => owner.BroadCast(new MSG_ZGC_HATE_INFO
    {
        OwnerInstanceId = owner.InstanceId,
        OldTargetInstanceId = oldTarget?.InstanceId ?? 0,
        NewTargetInstanceId = newTarget?.InstanceId ?? 0,
    });

    public override void Update(float dt)
    {
        elapsedTime += dt;
        if (elapsedTime <= hateRefreshTime) return;
        elapsedTime = 0;
        if (hateList.Count > 0) Refresh(dt);
    }

    protected virtual bool IsForgiven(HateInfo info) => info.IdleTime >= forgiveTime;

    /// <param name="dt">One frame, not the time since the last refresh: that is how slowly hate grows old.</param>
    void Refresh(float dt)
    {
        removeList.Clear();
        hateOrderList.Clear();
        foreach (var (id, info) in hateList)
        {
            info.AddIdleTime(dt);
            if (IsForgiven(info) || info.Target.IsDead || Distance(info) > hateRange * hateRange) removeList.Add(id);
            else
                hateOrderList.Add(info);
        }
        foreach (var id in removeList)
            hateList.Remove(id);
        hateOrderList.Sort((a, b) => a.Hate != b.Hate ? b.Hate.CompareTo(a.Hate) : Distance(a).CompareTo(Distance(b)));
        if (hateOrderList.Count == 0) return;
        var first = hateOrderList[0].Target;
        SetTarget(first);
        Log.Debug("{0} instance {1} hate target {2} instance {3}",
            owner.FieldObjectType, owner.InstanceId, first.FieldObjectType, first.InstanceId);
    }

    /// <summary>Squared.</summary>
    double Distance(HateInfo info) => Vec2.GetRangePower(owner.Position, info.Target.Position);
}
