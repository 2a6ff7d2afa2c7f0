namespace ZoneServerLib;

/// <summary>The halo buffs that a fighter gave its allies; they go when it dies.</summary>
public class HolaManager
{
    public FieldObject Owner { get; set; }

    public HolaManager(FieldObject owner) => throw new NotImplementedException();

    /// <summary>Starts to listen for the owner's death. Its events may come into being after this manager: call it then, once.</summary>
    public void Subscribe() => throw new NotImplementedException();

    /// <summary>Gives each buff at most once to each fighter.</summary>
    public void HolaEffect(FieldObject target, int buffId, int skillLevel) => throw new NotImplementedException();

    public void AddBuff(FieldObject target, int buffId, int skillLevel) => throw new NotImplementedException();

    public bool HadAddedHold(FieldObject target, int holaId) => throw new NotImplementedException();

    public void OnDead(object? param) => throw new NotImplementedException();
}
