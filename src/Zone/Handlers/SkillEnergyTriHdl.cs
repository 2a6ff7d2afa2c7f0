namespace ZoneServerLib;

/// <summary>Base of the kinds that feed one type of skill: "type:energy".</summary>
public abstract class SkillEnergyTriHdl : BaseTriHdl
{
    protected readonly SkillType skillType;
    protected readonly int energy;

    protected SkillEnergyTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param) : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2);
        skillType = (SkillType)fields.Int();
        energy = fields.Int();
        fields.Finish("in add skill energy tri hdl: invalid param {0}");
    }
}
