namespace ZoneServerLib;

public partial class FieldMap
{
    // By caster, then by buff. Buffs can raise events: walk copies.
    readonly Dictionary<int, Dictionary<int, HolaInfo>> fieldHolaList = [];

    /// <summary>Spreads a halo over the caster's side; a second time it does nothing.</summary>
    public void AddHola(FieldObject caster, int buffId, int skillLevel)
    {
        if (!fieldHolaList.TryGetValue(caster.InstanceId, out var halos))
            fieldHolaList.Add(caster.InstanceId, halos = []);
        var info = new HolaInfo { BuffId = buffId, SkillLevel = skillLevel };
        if (halos.TryAdd(buffId, info)) HolaEffect(caster, info);
    }

    public void HolaEffect(FieldObject caster, HolaInfo info)
    {
        foreach (var id in new List<int>(allObjectList.Keys))
            if (GetFieldObject(id) is { } target && target.IsAlly(caster))
                caster.HolaManager?.HolaEffect(target, info.BuffId, info.SkillLevel);
    }

    /// <summary>Gives a fighter the halos of its side that are there already.</summary>
    public void HolaEffect(FieldObject target)
    {
        if (fieldHolaList.Count == 0) return;
        foreach (var id in new List<int>(fieldHolaList.Keys))
            if (GetFieldObject(id) is not { IsDead: false } caster) RemoveFieldHola(id);
            else if (caster.IsAlly(target) && fieldHolaList.TryGetValue(id, out var halos))
                foreach (var info in new List<HolaInfo>(halos.Values))
                    caster.HolaManager?.HolaEffect(target, info.BuffId, info.SkillLevel);
    }

    public void RemoveFieldHola(int casterInstanceId) => fieldHolaList.Remove(casterInstanceId);
}
