namespace ZoneServerLib;

/// <summary>Whom a hero or monster goes for.</summary>
public class HateManager : AbstractHateManager
{
    protected readonly FieldObject owner;

    /// <summary>Map units; whoever is farther away is forgotten.</summary>
    protected readonly float hateRange;

    // Seconds.
    protected readonly float hateRefreshTime;
    protected readonly float forgiveTime;

    /// <summary>None when it is dead.</summary>
    public FieldObject? Target => throw new NotImplementedException();

    public HateManager(FieldObject owner, float hateRange, float hateRefreshTime, float forgiveTime)
    {
        this.owner = owner;
        this.hateRange = hateRange;
        this.hateRefreshTime = hateRefreshTime;
        this.forgiveTime = forgiveTime;
    }

    public void SetTarget(FieldObject? newTarget) => throw new NotImplementedException();

    public void AddHate(FieldObject target, int hate) { }

    public void EnsureHasHate(FieldObject target) { }

    public void ClearTargetHate(FieldObject? target) => throw new NotImplementedException();

    public void ClearTargetHateImmediately(FieldObject? target) => throw new NotImplementedException();

    public void ClearAllHates() => throw new NotImplementedException();

    public void BroadcastHateInfo(FieldObject? oldTarget, FieldObject? newTarget) => throw new NotImplementedException();

    public override void Update(float dt) => throw new NotImplementedException();
}
