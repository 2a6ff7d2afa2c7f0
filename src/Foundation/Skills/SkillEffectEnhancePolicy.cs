using CommonUtility;
using DataProperty;

namespace ServerModels;

/// <summary>When an enhanced effect replaces or supplements the basic one.</summary>
public class SkillEffectEnhancePolicy(Data data)
{
    public int Id { get; } = data.ID;
    public int SkillId { get; } = data.GetInt("SkillId");
    public int BasicEffectId { get; } = data.GetInt("BasicEffectId");
    public int EnhanceEffectId { get; } = data.GetInt("EnhanceEffectId");
    public SkillEffectEnhanceCondition Condition { get; } = (SkillEffectEnhanceCondition)data.GetInt("Condition");

    /// <summary>Share of the maximum hit points in ten-thousandths.</summary>
    public int EnhanceParam { get; } = data.GetInt("EnhanceParam");

    /// <summary>The basic after-event is not tried first.</summary>
    public bool ReplaceAfterEvent { get; } = data.GetBoolean("ReplaceAfterEvent");

    /// <summary>Area and damage stay those of the basic effect.</summary>
    public bool OnlyAfterEvent { get; } = data.GetBoolean("OnlyAfterEvent");
}
