/*
 * Parses a table of jobs and values once, then adds the values to the owner's damage natures
 * against those jobs each time it acts.
 */
namespace ZoneServerLib;

/// <summary>"job:value|...": more damage to those jobs, once more each time and for good.</summary>
public sealed class DoExtraDamageRatio2JobTypesTriHdl : BaseTriHdl
{
    readonly Dictionary<JobType, int> jobTypes = [];

    public DoExtraDamageRatio2JobTypesTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        // An entry without exactly two parts is skipped, but a job listed twice makes Add throw.
        foreach (var pair in param.Split('|'))
            if (pair.Split(':') is [var job, var value]) jobTypes.Add((JobType)Parse.Int(job), Parse.Int(value));
    }

    public override void Handle()
    {
        // One mark for the whole frame, as the values add up: 500 for a job is 1000 after two
        // frames that act.
        if (Owner == null || !FirstThisFps()) return;
        foreach (var (job, value) in jobTypes)
            if (NatureAgainst(job) is { } nature) Owner.AddNatureAddedValue(nature, value, false);
    }

    /// <summary>
    /// Jobs without a nature give null, and the caller passes over them.
    /// </summary>
    static NatureType? NatureAgainst(JobType job) => job switch
    {
        JobType.SingleAttack => NatureType.PRO_DO_JOB_DAMAGE_SINGLEATTACK,
        JobType.Tank => NatureType.PRO_DO_JOB_DAMAGE_TANK,
        JobType.Support => NatureType.PRO_DO_JOB_DAMAGE_SUPPORT,
        JobType.Control => NatureType.PRO_DO_JOB_DAMAGE_CONTROL,
        JobType.GroupAttack => NatureType.PRO_DO_JOB_DAMAGE_GROUPATTACK,
        _ => null,
    };
}
