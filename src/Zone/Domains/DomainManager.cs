namespace ZoneServerLib;

/// <summary>The domains of a map: each id once, until its caster dies.</summary>
public class DomainManager
{
    public FieldMap CurrMap { get; }

    public DomainManager(FieldMap map) => CurrMap = map;

    public bool HaveDomain(int domainId) => throw new NotImplementedException();

    public void Effect(FieldObject caster, int domainId, int skillLevel, int skillLevelGrowth) => throw new NotImplementedException();

    public void Effect(
        FieldObject caster, FieldObject target, DomainModel model, int skillLevel, int skillLevelGrowth) => throw new NotImplementedException();

    public void FindTargetes(FieldObject caster, DomainTargetType targetType) => throw new NotImplementedException();

    public void OnFieldObjectDead(FieldObject fieldObject) => throw new NotImplementedException();

    public void RemoveDomain(DomainInfo domain) => throw new NotImplementedException();
}
