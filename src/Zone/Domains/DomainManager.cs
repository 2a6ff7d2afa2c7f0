/*
 * Raises domains, applies their effect to the fighters found and ends them when the caster dies.
 * The first Effect looks up the model, lets FindTargetes fill the shared targetList, records the
 * domain and then runs the second Effect for each target. OnFieldObjectDead finds the dead
 * fighter's domains by instance id and passes them to RemoveDomain. The key is the domain id
 * alone, so while a domain is up no other caster can raise it either.
 */
namespace ZoneServerLib;

/// <summary>The domains of a map: each id once, until its caster dies.</summary>
public class DomainManager
{
    /// <summary>
    /// Scratch space of FindTargetes: it holds the last search only.
    /// </summary>
    readonly List<FieldObject> targetList = [];
    readonly Dictionary<int, DomainInfo> domainList = [];

    public FieldMap CurrMap { get; }

    public DomainManager(FieldMap map) => CurrMap = map;

    public bool HaveDomain(int domainId) => domainList.ContainsKey(domainId);

    public void Effect(FieldObject caster, int domainId, int skillLevel, int skillLevelGrowth)
    {
        // This check also keeps the Add below from throwing on a duplicate id.
        if (HaveDomain(domainId) || DomainLibrary.GetDomain(domainId) is not { } model) return;
        FindTargetes(caster, model.TargetType);
        // The domain's own list: what it gives may raise another domain, which searches again.
        var targets = new List<FieldObject>(targetList);
        // Known before it acts, or what it gives could raise it again without end.
        domainList.Add(domainId, new(domainId, caster.InstanceId, model, targets));
        foreach (var target in targets)
            Effect(caster, target, model, skillLevel, skillLevelGrowth);
    }

    /// <summary>
    /// The caster's kinds run once per target as well: with three targets the caster gets three
    /// AddBuff calls, with none it gets nothing. Buffs take the growth value, triggers and
    /// enhancements the level itself.
    /// </summary>
    public void Effect(FieldObject caster, FieldObject target, DomainModel model, int skillLevel, int skillLevelGrowth)
    {
        switch (model.EventType)
        {
            case DomainEventType.TargetAddBuff:
                target.AddBuff(caster, model.EventParam, skillLevelGrowth, 1);
                break;
            case DomainEventType.TargetAddTrigger:
                target.AddTriggerCreatedBySkill(model.EventParam, skillLevel, caster);
                break;
            case DomainEventType.CasterAddBuff:
                caster.AddBuff(caster, model.EventParam, skillLevelGrowth, 1);
                break;
            case DomainEventType.CasterAddTrigger:
                caster.AddTriggerCreatedBySkill(model.EventParam, skillLevel, caster);
                break;
            case DomainEventType.EnhanceSkillEffect:
                caster.EnhanceSkillEffect(model.EventParam, skillLevel);
                break;
        }
    }

    public void FindTargetes(FieldObject caster, DomainTargetType targetType)
    {
        // Cleared first, so a target type without a case finds nobody; the domain is then still
        // recorded and blocks its id.
        targetList.Clear();
        switch (targetType)
        {
            case DomainTargetType.Self:
                targetList.Add(caster);
                break;
            case DomainTargetType.AllAlly:
                SkillSplashChecker.GetAllyInMap(caster, CurrMap, targetList);
                break;
            case DomainTargetType.AllEnemy:
                SkillSplashChecker.GetEnemyInMap(caster, CurrMap, targetList);
                break;
        }
    }

    public void OnFieldObjectDead(FieldObject fieldObject)
    {
        if (domainList.Count == 0) return;
        // Loops over a copy, because RemoveDomain changes the dictionary.
        foreach (var domain in new List<DomainInfo>(domainList.Values))
            if (domain.CasterInstenceId == fieldObject.InstanceId) RemoveDomain(domain);
    }

    /// <summary>Takes its buffs back from whom it reached, whoever gave them; triggers stay.</summary>
    public void RemoveDomain(DomainInfo domain)
    {
        domainList.Remove(domain.Id);
        if (domain.Model.EventType is DomainEventType.TargetAddBuff or DomainEventType.CasterAddBuff)
            foreach (var target in domain.EffectFields)
                target.BuffManager?.RemoveBuffsById(domain.Model.EventParam);
    }
}
