/*
 * Finds players within a circle and passes battle records and domain effects on to their managers.
 * The search takes its candidates from the whole map or from the regions around the centre,
 * depending on AoiType, and AddInRange filters both kinds in the same way. Battle records go
 * nowhere until InitBattleDataManaget has been called, while the DomainManager exists from the
 * constructor on.
 */
namespace ZoneServerLib;

public partial class FieldMap
{
    public DomainManager DomainManager { get; protected set; }

    /// <summary>None in a map that is no dungeon.</summary>
    public BattleDataManager? BattleDataManager { get; protected set; }

    /// <summary>Adds players whose body reaches into the circle, without observers.</summary>
    /// <param name="limit">The most that the list may hold, those it brings included.</param>
    /// <param name="alive">Whether to look for the living or for the dead.</param>
    public void GetPlayerInRange(Vec2 center, float range, List<FieldObject> targets, int withoutId, int limit, bool alive)
    {
        if (AoiType == AOIType.All)
        {
            AddInRange(PcList, center, range, targets, withoutId, limit, alive);
            return;
        }
        // A centre outside the regions leaves the list as it was.
        if (RegionMgr.GetRegion(center) is not { } region) return;
        AddInRange(region.PlayerList, center, range, targets, withoutId, limit, alive);
        // Only direct neighbours are searched, so a player beyond them isn't found, however large
        // the range is.
        foreach (var neighbor in region.NeighborList)
            if (neighbor != null) AddInRange(neighbor.PlayerList, center, range, targets, withoutId, limit, alive);
    }

    /// <summary>
    /// A full list drops the target without telling the caller.
    /// </summary>
    public void TargetAdd(List<FieldObject> targets, FieldObject target, int limit)
    {
        if (targets.Count < limit) targets.Add(target);
    }

    /// <summary>
    /// A second call replaces the manager, and with it the records it held.
    /// </summary>
    public void InitBattleDataManaget() => BattleDataManager = new(this);

    /// <summary>Ignores what a fighter does to itself.</summary>
    public void RecordBattleDataHurt(FieldObject? caster, FieldObject target, BattleDataType type, long amount)
    {
        // Damage without a known caster is left out as well.
        if (caster != null && caster.InstanceId != target.InstanceId)
            BattleDataManager?.AddBattleDataHurt(caster, target, type, amount);
    }

    /// <summary>
    /// Unlike damage, cures without a caster or on oneself are passed on too.
    /// </summary>
    public void RecordBattleDataCure(FieldObject? caster, FieldObject target, BattleDataType type, long amount) =>
        BattleDataManager?.AddBattleDataCure(caster, target, type, amount);

    public BattleData? GetBattleDataByInstanceIdAndId(int instanceId, int id) =>
        BattleDataManager?.GetBattleDataByInstanceIdAndId(instanceId, id);

    public void DomainEffect(FieldObject caster, int domainId, int skillLevel, int skillLevelGrowth) =>
        DomainManager.Effect(caster, domainId, skillLevel, skillLevelGrowth);

    public void RemoveDomain(FieldObject fieldObject) => DomainManager.OnFieldObjectDead(fieldObject);

    void AddInRange(Dictionary<int, PlayerChar> players, Vec2 center, float range, List<FieldObject> targets,
        int withoutId, int limit, bool alive)
    {
        foreach (var player in players.Values)
        {
            // The limit covers earlier entries: with a limit of 5 and 3 in the list, at most 2 are
            // added.
            if (targets.Count >= limit) return;
            // IsDead has to differ from alive, so true picks the living. A radius of 1 and a range
            // of 5 are tested as 6.
            if (!player.IsObserver && player.InstanceId != withoutId && player.IsDead != alive
                && MATH.IsInRange(center, player.Position, player.Radius + range))
                TargetAdd(targets, player, limit);
        }
    }
}
