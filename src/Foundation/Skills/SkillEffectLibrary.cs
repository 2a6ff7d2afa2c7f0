using ServerModels;

namespace ServerShared;

public static class SkillEffectLibrary
{
    static readonly ModelCache<SkillEffectModel> skillEffectList =
        new("SkillEffect", row => new SkillEffectModel(row), "[SkillEffectLibrary] SkillEffect.xml中不包含id：{0}");

    /// <summary>Nothing to prepare: models are built when they are first asked for.</summary>
    public static void Init() { }

    public static SkillEffectModel? GetSkillEffectModel(int skillId) => skillEffectList.Get(skillId);
}
