/*
 * Counts the heroes of one job among the owner's allies in the constructor, and compares that
 * fixed number at each check. Later deaths or arrivals therefore change nothing.
 */
namespace ZoneServerLib;

/// <summary>"job:count": so many allies had that job when the trigger was made.</summary>
public sealed class AllyTypeJobCountEquTriCon : BaseTriCon
{
    readonly JobType jobType;
    readonly int countLimit;
    readonly int count;

    public AllyTypeJobCountEquTriCon(BaseTrigger trigger, TriggerCondition type, string param) : base(trigger, type, param)
    {
        // With "2:3", jobType becomes the JobType numbered 2, and the condition holds if exactly
        // three such heroes were found.
        var fields = new ParamReader(param, 2, strict: true);
        if (fields.Failed) return;
        jobType = (JobType)fields.Int();
        countLimit = fields.Int();
        if (owner == null) return;
        var allies = new List<FieldObject>();
        SkillSplashChecker.GetAllyInMap(owner, owner.CurrentMap, allies);
        foreach (var ally in allies)
            if (ally is Hero hero && hero.GetJobType() == jobType) count++;
    }

    public override bool Check() => count == countLimit;
}
