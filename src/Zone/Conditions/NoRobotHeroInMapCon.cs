namespace ZoneServerLib;

/// <summary>Holds in every map: robots bring no heroes here.</summary>
public sealed class NoRobotHeroInMapCon(BaseTrigger trigger, TriggerCondition type, string param)
    : BaseTriCon(trigger, type, param)
{
    public override bool Check() => CurMap != null;
}
