namespace ZoneServerLib;

/// <summary>The halo buffs that a fighter gave its allies; they go when it dies.</summary>
public class HolaManager
{
    bool subscribed;

    public FieldObject Owner { get; set; }

    public HolaManager(FieldObject owner)
    {
        Owner = owner;
        Subscribe();
    }

    /// <summary>Starts to listen for the owner's death. Its events may come into being after this manager: call it then, once.</summary>
    public void Subscribe()
    {
        if (subscribed || Owner.GetDispatcher() is not { } dispatcher)
            return;
        subscribed = true;
        dispatcher.AddListener(TriggerMessageType.Dead, OnDead);
    }

    /// <summary>Gives each buff at most once to each fighter.</summary>
    public void HolaEffect(FieldObject target, int buffId, int skillLevel) => throw new NotImplementedException();

    public void AddBuff(FieldObject target, int buffId, int skillLevel) => throw new NotImplementedException();

    public bool HadAddedHold(FieldObject target, int holaId) => throw new NotImplementedException();

    public void OnDead(object? param) => throw new NotImplementedException();
}
