namespace ZoneServerLib;

/// <summary>Base of the kinds that ask whether anybody whom a skill hit bears something.</summary>
public abstract class HitTargetTriCon : BaseTriCon
{
    readonly string key;

    /// <summary>Of a buff or a mark, or a type of buff.</summary>
    protected readonly int id;

    /// <summary>For hits of normal attacks; the parameter is the id.</summary>
    protected HitTargetTriCon(BaseTrigger trigger, TriggerCondition type, string param) : base(trigger, type, param)
    {
        key = TriggerParamKey.NormalAtkHit;
        id = ParamText.Int(param);
    }

    /// <summary>For hits of one type of skill: "type:id".</summary>
    protected HitTargetTriCon(BaseTrigger trigger, TriggerCondition type, string param, string warning)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        key = TriggerParamKey.BuildSkillTypeHitKey(fields.Int());
        id = fields.Int();
        fields.Finish(warning);
    }

    protected abstract bool Matches(FieldObject target);

    public override bool Check() => trigger.GetParam<SkillHitMsg>(key)?.TargetList.Exists(Matches) ?? false;
}
