using DataProperty;
using ServerModels;

namespace ServerShared;

public static class SkillLibrary
{
    static readonly ModelCache<SkillModel> skillList = new("Skill", Build, "[SkillLibrary] Skill.xml中不包含id：{0}");

    /// <summary>Nothing to prepare: models are built when they are first asked for.</summary>
    public static void Init() { }

    public static SkillModel? GetSkillModel(int skillId) => skillList.Get(skillId);

    static SkillModel Build(Data row)
    {
        var skill = new SkillModel(row);
        foreach (var effectId in row.GetIntList("EffectList"))
            if (SkillEffectLibrary.GetSkillEffectModel(effectId) is { } effect) skill.AddCalcModel(effect);
        return skill;
    }

    /// <summary>0 for a level that the table does not have.</summary>
    public static int GetSkillGrowth(int level) =>
        DataListManager.Inst.GetData("SkillGrowth", level)?.GetInt("Growth") ?? 0;
}
