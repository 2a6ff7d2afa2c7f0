namespace ZoneServerLib;

/// <summary>One buff of a weighted list: "3000:101|7000:102".</summary>
public sealed class RandomGetBuffTriHdl : BaseTriHdl
{
    static readonly string firstSkillStart = TriggerParamKey.BuildSkillTypeStartKey((int)SkillType.Normal_Skill_1);

    /// <summary>The total of the weights up to each buff.</summary>
    readonly List<(int Total, int BuffId)> buffIds = [];
    readonly int count;

    public RandomGetBuffTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var entries = param.Split('|');
        if (entries.Length < 2) return;
        foreach (var entry in entries)
        {
            var fields = new ParamReader(entry, 2);
            var weight = fields.Int();
            var buffId = fields.Int();
            if (fields.Failed) return;
            if (weight <= 0 || weight > int.MaxValue - count || buffIds.Exists(known => known.BuffId == buffId))
                continue;
            count += weight;
            buffIds.Add((count, buffId));
        }
    }

    public override void Handle()
    {
        if (!FirstThisFps() || buffIds.Count == 0 || !FindFighters(out var receiver, out var caster)) return;
        var drawn = RAND.Range(0, count);
        GiveBuff(receiver, buffIds.Find(buff => buff.Total >= drawn).BuffId, caster);
    }

    /// <summary>The owner is both, but for the one who hurt it with its real body, or whom its critical hit struck.</summary>
    bool FindFighters(out FieldObject? receiver, out FieldObject? caster)
    {
        receiver = caster = Owner;
        if (trigger.TryGetParam(TriggerParamKey.BodyDamage, out var damage))
            return (caster = (damage as BodyDamageMsg)?.Caster) != null;
        if (trigger.TryGetParam(TriggerParamKey.Critical, out var hit))
            return (receiver = (hit as CriticalTriMsg)?.Target) != null;
        return !trigger.TryGetParam(firstSkillStart, out var skillType) || Boxed.TryInt(skillType, out _);
    }
}
