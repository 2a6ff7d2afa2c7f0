/*
 * Adds energy to the owner's skills of one type, in proportion to the length of the noted target
 * list.
 */
namespace ZoneServerLib;

/// <summary>So much energy for each fighter that was hurt.</summary>
public sealed class AnySkillDoDamageAddTypeSkillEnergyTargetCountTriHdl : BaseTriHdl
{
    readonly SkillType skillType;
    readonly int energy;

    public AnySkillDoDamageAddTypeSkillEnergyTargetCountTriHdl(BaseTrigger trigger, TriggerHandlerType type, string param)
        : base(trigger, type, param)
    {
        var fields = new ParamReader(param, 2, strict: true);
        skillType = (SkillType)fields.Int();
        energy = fields.Int();
        fields.Finish("init AnySkillDoDamageAddTypeSkillEnergyTargetCountTriHdl failed, invalid handler param {0}");
    }

    public override void Handle()
    {
        // With 30 energy and 4 entries the skills get 120; an empty list gives 0. No guard is
        // asked, so a second call in the same frame pays again.
        if (GetParam<DoDamageTargetListTriMsg>(TriggerParamKey.AnySkillDoDamageTargetList) is { } hit)
            Owner?.SkillManager?.AddEnergy(skillType, energy * hit.TargetList.Count, true, false);
    }
}
