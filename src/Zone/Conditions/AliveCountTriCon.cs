namespace ZoneServerLib;

/// <summary>Base of the kinds that count the living allies or the enemies in the map.</summary>
public class AliveCountTriCon(BaseTrigger trigger, TriggerCondition conditionType, string conditionParam)
    : BaseTriCon(trigger, conditionType, conditionParam)
{
    readonly List<FieldObject> found = [];

    /// <returns>None without owner or map: no comparison holds then.</returns>
    protected int? CountAlive(bool isAlly)
    {
        if (owner == null || CurMap == null) return null;
        found.Clear();
        if (isAlly) SkillSplashChecker.GetAllyInMap(owner, CurMap, found);
        else
            SkillSplashChecker.GetEnemyInMap(owner, CurMap, found);
        return found.Count;
    }
}
