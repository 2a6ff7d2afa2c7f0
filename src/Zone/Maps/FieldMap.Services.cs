namespace ZoneServerLib;

public partial class FieldMap
{
    public DomainManager DomainManager { get; protected set; } = null!;

    /// <summary>None in a map that is no dungeon.</summary>
    public BattleDataManager? BattleDataManager { get; protected set; }

    public void GetPlayerInRange(Vec2 center, float range, List<FieldObject> targets, int withoutId, int limit, bool alive) => throw new NotImplementedException();

    public void TargetAdd(List<FieldObject> targets, FieldObject target, int limit) => throw new NotImplementedException();

    public void InitBattleDataManaget() => throw new NotImplementedException();

    /// <summary>Ignores what a fighter does to itself.</summary>
    public void RecordBattleDataHurt(FieldObject? caster, FieldObject target, BattleDataType type, long amount) => throw new NotImplementedException();

    public void RecordBattleDataCure(FieldObject? caster, FieldObject target, BattleDataType type, long amount) => throw new NotImplementedException();

    public BattleData? GetBattleDataByInstanceIdAndId(int instanceId, int id) => throw new NotImplementedException();

    public void DomainEffect(FieldObject caster, int domainId, int skillLevel, int skillLevelGrowth) => throw new NotImplementedException();

    public void RemoveDomain(FieldObject fieldObject) => throw new NotImplementedException();
}
