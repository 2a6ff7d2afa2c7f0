namespace ZoneServerLib;

public partial class FieldObject
{
    /// <summary>Marks the object dead when it has no hit points left; never the other way.</summary>
    public void CheckDead()
    {
        if (GetHp() <= 0) isDead = true;
    }

    public void SetKiller(int instanceId) => KillerId = instanceId;

    /// <summary>Runs once, when the dead state has waited long enough.</summary>
    public virtual void OnDead()
    {
        if (CurDungeon is not { State: DungeonState.Started } dungeon) return;
        // Everybody may still look at the buffs and marks of the dead: the fight stops only afterwards.
        DispatchMessage(TriggerMessageType.Dead, this);
        dungeon.DispatchFieldObjectDeadMsg(this);
        StopFighting();
        dungeon.OnFieldObjectDead(this);
        dungeon.DomainManager.OnFieldObjectDead(this);
        Log.Debug("{0} instance {1} dead", FieldObjectType, instanceId);
    }

    public virtual void Revive() { }

    public virtual bool CanBeRevived() => IsReviving;

    public virtual void OnRevived()
    {
        IsReviving = false;
        isDead = false;
    }

    public void BroadCastRevived() => BroadCast(new MSG_ZGC_FIELDOBJECT_REVIVE { InstanceId = instanceId });
}
