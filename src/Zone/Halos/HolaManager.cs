using System.Linq;

namespace ZoneServerLib;

/// <summary>The halo buffs that a fighter gave its allies; they go when it dies.</summary>
public class HolaManager
{
    /// <summary>The ids of the buffs, by instance id of who got them.</summary>
    readonly Dictionary<int, List<int>> fieldHolaList = [];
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
        if (subscribed || Owner.GetDispatcher() is not { } dispatcher) return;
        subscribed = true;
        dispatcher.AddListener(TriggerMessageType.Dead, OnDead);
    }

    /// <summary>Gives each buff at most once to each fighter.</summary>
    public void HolaEffect(FieldObject target, int buffId, int skillLevel)
    {
        if (!fieldHolaList.TryGetValue(target.InstanceId, out var buffs))
            fieldHolaList.Add(target.InstanceId, buffs = []);
        if (buffs.Contains(buffId)) return;
        buffs.Add(buffId);
        AddBuff(target, buffId, skillLevel);
    }

    public void AddBuff(FieldObject target, int buffId, int skillLevel) => target.AddBuff(Owner, buffId, skillLevel, 1);

    public bool HadAddedHold(FieldObject target, int holaId) =>
        fieldHolaList.TryGetValue(target.InstanceId, out var buffs) && buffs.Contains(holaId);

    public void OnDead(object? param)
    {
        if (param is not FieldObject dead || dead.InstanceId != Owner.InstanceId || Owner.CurDungeon is not { } dungeon)
            return;
        dungeon.RemoveFieldHola(Owner.InstanceId);
        // A buff that ends can raise events that bring new halos.
        var given = fieldHolaList.ToArray();
        fieldHolaList.Clear();
        foreach (var (instanceId, buffs) in given)
            if (dungeon.GetFieldObject(instanceId)?.BuffManager is { } manager)
                foreach (var id in buffs)
                    manager.RemoveBuffsById(id);
    }
}
