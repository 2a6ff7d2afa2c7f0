/*
 * Looks up one table row at construction and splits its columns into arrays of effect names. A
 * positive godId selects the god table with a joined key, such as 12_3 for skill 12 and god 3;
 * otherwise the skill's id alone is the key.
 */
using DataProperty;
using Engine;

namespace ServerModels;

/// <summary>Names of the effects that a skill shows; none where the table has an empty cell.</summary>
public class SkillEffectData
{
    public string[]? SelfEffect { get; }
    public string[]? SkillLoopEffect { get; }
    public string[]? SkillEndEffect { get; }
    public string[]? TargetEffect { get; }
    public string[]? TargetHitEffect { get; }
    public string[]? SoulEffect { get; }

    public SkillEffectData(int skillId, int godId)
    {
        var row = godId > 0
            ? DataListManager.Inst.GetData("GodSkillClientEffect", $"{skillId}_{godId}")
            : DataListManager.Inst.GetData("SkillClientEffect", skillId);
        SelfEffect = Names(row, "Effect");
        SkillLoopEffect = Names(row, "SkillLoopEffect");
        SkillEndEffect = Names(row, "SkillEndEffect");
        TargetHitEffect = Names(row, "TargetHitEffect");
        TargetEffect = Names(row, "TargetEffect");
        SoulEffect = Names(row, "SoulEffect");
    }

    /// <summary>
    /// A missing row and a missing cell both give null, so readers must check before they loop.
    /// </summary>
    static string[]? Names(Data? row, string column) => row?.Get(column) is { } text ? DataWrapper.ParseArray(text) : null;
}
