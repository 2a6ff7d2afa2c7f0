namespace ZoneServerLib;

public partial class FieldObject
{
    public void DoCure(FieldObject caster, long cure, bool dispatchCureMsg) => throw new NotImplementedException();

    /// <summary>Marks the object dead when it has no hit points left; never the other way.</summary>
    public void CheckDead() => throw new NotImplementedException();

    public void SetKiller(int instanceId) => KillerId = instanceId;

    /// <summary>Runs once, when the dead state has waited long enough.</summary>
    public virtual void OnDead() => throw new NotImplementedException();

    public virtual void Revive() { }

    public virtual bool CanBeRevived() => IsReviving;

    public virtual void OnRevived() => throw new NotImplementedException();

    public void BroadCastRevived() => throw new NotImplementedException();
}
