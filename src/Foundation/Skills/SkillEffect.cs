namespace ServerModels;

/// <summary>An effect as one fighter has it: its levels, and an enhanced model that may stand in for the basic one.</summary>
public class SkillEffect(SkillEffectModel basic, int basicLevel)
{
    float fixT = basic.T;

    /// <summary>Weight of the attribute damage.</summary>
    public float FixT => fixT;

    public SkillEffectEnhancePolicy? EnhancePolicy { get; private set; }
    public SkillEffectModel BasicModel { get; } = basic;
    public SkillEffectModel? EnhanceModel { get; private set; }
    public int BasicLevel { get; private set; } = basicLevel;
    public int EnhanceLevel { get; private set; }

    /// <summary>Whether the enhancement counts in the current cast.</summary>
    public bool Enable { get; private set; }

    public void SetBasicLevel(int level) => BasicLevel = level;

    public void SetEnhanceModel(SkillEffectModel enhance) => EnhanceModel = enhance;

    public void SetEnhanceLevel(int level) => EnhanceLevel = level;

    public void SetEnhancePolicy(SkillEffectEnhancePolicy policy) => EnhancePolicy = policy;

    public void EnbaleEnhance(bool enable) => Enable = enable;

    public void AddFixT(float addV) => fixT += addV;

    /// <summary>The model that decides handler, area and targets.</summary>
    public SkillEffectModel GetModel() =>
        Enable && EnhanceModel != null && EnhancePolicy is { OnlyAfterEvent: false } ? EnhanceModel : BasicModel;

    public bool DoBasicAfterEvent() => !Enable || EnhancePolicy is not { ReplaceAfterEvent: true };
}
