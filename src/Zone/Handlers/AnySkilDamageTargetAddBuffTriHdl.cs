namespace ZoneServerLib;

public sealed class AnySkilDamageTargetAddBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
    : BaseTriHdl(trigger, type, param)
{
    readonly int buffId = Parse.Int(param);

    public override void Handle()
    {
        var hit = GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamage)
            ?? GetParam<DoDamageTriMsg>(TriggerParamKey.AnySkillDoDamageBefore);
        if (Owner is { } owner)
            hit?.FieldObject?.AddBuff(owner, buffId, LevelGrowth, 1);
    }
}
