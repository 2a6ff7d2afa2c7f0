/*
 * Turns one skill row into the values that a battle reads, nearly all fixed at construction.
 * SkillLibrary.Build calls the constructor and then AddCalcModel for each effect it finds, so a
 * model is complete only after both. The looks come apart from the numbers: animation names from
 * the SkillClientEffect table, and a SkillEffectData for each god form, made on request and kept
 * here. The Is methods sort skills by Type alone, and SetSkillPositionFilterType can replace a
 * configured value afterwards.
 */
using System.Collections.Generic;
using CommonUtility;
using DataProperty;
using Engine;

namespace ServerModels;

/// <summary>One configured action of a fighter; all its owners share it. Times are in seconds.</summary>
public class SkillModel
{
    public int Id { get; }
    public SkillType Type { get; }
    public int SoulRingPos { get; }
    public int Priority { get; }
    public string? StartAnim { get; }
    public string? LoopAnim { get; }
    public string? EndAnim { get; }
    public bool CastedByOwner { get; }
    public float DuringTime { get; }
    public float DelayTime { get; }
    public float EffectTime { get; }
    public int EffectCount { get; }
    public float EndAnimTime { get; }

    /// <summary>When each repeat takes effect, for skills that apply their effects more than once.</summary>
    public List<float> MultipleTime { get; }

    public int Energy { get; }
    public int InitEnergy { get; }

    /// <summary>What a cast gives to each first skill of the caster.</summary>
    public int AddEnergy { get; }

    public float CastRange { get; }
    public float SkillPosRange { get; }
    public SkillPositionType PositionType { get; }
    public SkillPositionFilterType PositionFilterType { get; private set; }
    public List<SkillEffectModel> SkillEffectModelList { get; } = [];
    public bool Alarm { get; }

    /// <summary>The skill's looks without a god form.</summary>
    public readonly SkillEffectData defaultEff;
    public Dictionary<string, SkillEffectData>? SkillClientEff { get; private set; }

    /// <summary>
    /// A missing integer cell arrives as -2147483648 and is kept, so Energy without a cell is far
    /// below 0, not 0.
    /// </summary>
    public SkillModel(Data data)
    {
        Id = data.ID;
        Type = (SkillType)data.GetInt("Type");
        SoulRingPos = data.GetInt("SoulRingPos");
        Priority = data.GetInt("Priority");
        CastedByOwner = data.GetBoolean("CastedByOwner");
        DuringTime = data.GetFloat("DuringTime");
        DelayTime = data.GetFloat("DelayTime");
        EffectTime = data.GetFloat("EffectTime");
        EffectCount = data.GetInt("EffectCount");
        EndAnimTime = data.GetFloat("EndAnimTime");
        Energy = data.GetInt("Energy");
        InitEnergy = data.GetInt("InitEnergy");
        AddEnergy = data.GetInt("AddEnergy");
        CastRange = data.GetFloat("CastRange");
        SkillPosRange = data.GetFloat("SkillPosRange");
        PositionType = (SkillPositionType)data.GetInt("PositionType");
        PositionFilterType = (SkillPositionFilterType)data.GetInt("PositionFilterType");
        Alarm = data.GetBoolean("Alarm");
        MultipleTime = data.GetFloatList("MultipleTime");

        // Without a row for this Id, or with a count of names other than one to three, all three
        // animations stay null.
        if (DataListManager.Inst.GetData("SkillClientEffect", Id) is { } looks)
            (StartAnim, LoopAnim, EndAnim) = DataWrapper.ParseArray(looks.GetString("Anim")) switch
            {
                [var start] => (start, null, null),
                [var start, var loop] => (start, loop, null),
                [var start, var loop, var end] => (start, loop, end),
                _ => default((string?, string?, string?)),
            };
        defaultEff = new SkillEffectData(Id, 0);
    }

    public bool IsPassive() => Type == SkillType.Common_Passive_Skill;

    /// <summary>
    /// Relies on the order of SkillType: a member placed between the bounds would count too.
    /// </summary>
    public bool IsNormalAttack() => Type is >= SkillType.Normal_Attack_1 and <= SkillType.Normal_Attack_3;

    /// <summary>
    /// The plain complement of IsNormalAttack, so even a Type that the enum does not define counts.
    /// </summary>
    public bool IsSkill() => !IsNormalAttack();

    public bool IsNormalSkill() =>
        Type is >= SkillType.Normal_Skill_1 and <= SkillType.Normal_Skill_4 or SkillType.Common_Normal_Skill;

    /// <summary>
    /// Differs from IsNormalSkill in two types: it leaves out Normal_Skill_4 and takes in Body.
    /// </summary>
    public bool IsCanReleaseSkill() =>
        Type is >= SkillType.Normal_Skill_1 and <= SkillType.Normal_Skill_3 or SkillType.Common_Normal_Skill or SkillType.Body;

    public bool IsRealBodySkill() => Type is >= SkillType.Body_Attack_1 and <= SkillType.Body_Attack_3;

    /// <summary>
    /// The last stage that has a name wins: with start and loop names but no end, the result is the
    /// loop. Null or empty when no stage has one.
    /// </summary>
    public string? GetSkillEffectAnim() =>
        !string.IsNullOrEmpty(EndAnim) ? EndAnim : !string.IsNullOrEmpty(LoopAnim) ? LoopAnim : StartAnim;

    /// <summary>The skill's looks in a god form; below 1 means without one.</summary>
    public SkillEffectData GetSkillClientEff(int godId)
    {
        if (godId < 1) return defaultEff;
        SkillClientEff ??= [];
        // Skill 12 in god form 3 gets the key "12_3"; later calls return that same object.
        var key = $"{Id}_{godId}";
        if (!SkillClientEff.TryGetValue(key, out var looks))
            SkillClientEff.Add(key, looks = new SkillEffectData(Id, godId));
        return looks;
    }

    /// <summary>Changes the model for all fighters, and for later battles too.</summary>
    public void SetSkillPositionFilterType(SkillPositionFilterType skillPositionFilterType)
    {
        // Zero and negative values leave the current filter in place.
        if (skillPositionFilterType > 0) PositionFilterType = skillPositionFilterType;
    }

    public void AddCalcModel(SkillEffectModel skillEffectModel) => SkillEffectModelList.Add(skillEffectModel);
}
