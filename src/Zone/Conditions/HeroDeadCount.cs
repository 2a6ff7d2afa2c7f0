namespace ZoneServerLib;

/// <summary>At most so many heroes died: it holds before the first death.</summary>
public sealed class HeroDeadCount(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    readonly int deadCount = Parse.Int(param);

    public override bool Check() => CurMap != null && trigger.GetParam_HeroDeadCount() <= deadCount;
}
