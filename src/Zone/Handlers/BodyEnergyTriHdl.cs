namespace ZoneServerLib;

/// <summary>Base of the kinds that feed the skill of the real body. Without such a skill their trigger rests for good.</summary>
public abstract class BodyEnergyTriHdl : BaseTriHdl
{
    readonly int energy;

    protected BodyEnergyTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param) =>
        energy = (int)trigger.CalcParam(
            TriggerHandlerType.AddBodyEnergy, StringSplit.ParseToFloatPair(param), trigger.GetFixedParam_SkillLevel());

    protected void Give(bool fromOtherSkill, Action<string, object?[]> log)
    {
        log("hero instanceId {0} AddBodyEnergyTrlHdl done!", [Owner?.InstanceId]);
        if (Owner?.SkillManager is not { HasBodySkill: true } skills) trigger.Stop();
        else if (Owner is { IsDead: false, InRealBody: false }) skills.AddBodyEnergy(energy, fromOtherSkill);
    }
}
