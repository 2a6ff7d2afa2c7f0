/*
 * Counts the owner's living allies on its map at the start and then in updates, with more than 200
 * milliseconds between two of those counts, and hands each result to OnAllyCount.
 */
namespace ZoneServerLib;

/// <summary>Follows the number of the owner's living allies, the owner among them.</summary>
public abstract class AllyCountBuff(FieldObject by, FieldObject on, int level, BuffModel row) : BaseBuff(by, on, level, row)
{
    static readonly TimeSpan Period = TimeSpan.FromMilliseconds(200);

    readonly List<FieldObject> allies = [];
    DateTime nextCheckTime = BaseApi.now;

    /// <summary>
    /// Also called when the count hasn't changed, so an implementation has to compare for itself.
    /// </summary>
    protected abstract void OnAllyCount(int count);

    protected override void Start() => Check();

    protected override void Update(float dt)
    {
        if (BaseApi.now <= nextCheckTime) return;
        Check();
        nextCheckTime = BaseApi.now + Period;
    }

    void Check()
    {
        allies.Clear();
        SkillSplashChecker.GetAllyInMap(owner, owner.CurrentMap, allies);
        OnAllyCount(allies.Count);
    }
}
