using System;
using System.Collections.Generic;
using CommonUtility;
using DataProperty;

namespace ServerModels;

/// <summary>One effect of a skill: the area it takes, whom it hits there, its damage and what may follow.</summary>
public class SkillEffectModel
{
    public int Id { get; }

    /// <summary>Chooses the handler that computes the effect.</summary>
    public string Name { get; }

    public StartType StartType { get; }
    public SplashType SplashType { get; }
    public TargetType TargetType { get; }
    public TargetFilterType TargetFilterType { get; }

    /// <summary>When false, an area that starts at the cast target leaves that target out.</summary>
    public bool ContainTarget { get; }

    /// <summary>Whether the area takes the living or the dead.</summary>
    public bool Alive { get; }

    public float Range { get; }
    public float SplashRange { get; }
    public float Width { get; }

    /// <summary>Opening angle of a sector in degrees.</summary>
    public int Pan { get; }

    public float HalfPanTangent { get; }
    public int TargetMaxCount { get; }

    /// <summary>A place on the map, as <see cref="Vec2"/> reads it.</summary>
    public string FixedPos { get; }

    /// <summary>In ten-thousandths: the key for each level, and the value.</summary>
    public KeyValuePair<float, float> AfterProbability { get; }

    public bool SkillAlarm { get; }
    public SkillAfterEventType AfterEventType { get; }
    public int AfterEventParam { get; }
    public List<int>? AfterEventParamList { get; }
    public int AfterEventParam_2 { get; }
    public bool DoDamage { get; }
    public bool MustHit { get; }

    // The damage formula: growth, constant, weight of the attribute damage, use count.
    public float K { get; }
    public float B { get; }
    public float T { get; }
    public float C { get; }

    /// <summary>Damage multipliers of the repeats in one cast; 1 beyond the end.</summary>
    public List<float> MultipleT { get; }

    // The list of parameters as the damage in a buff state wants it, made once because hits must not allocate.
    internal List<BuffType> AfterEventBuffTypes { get; }

    public SkillEffectModel(Data data)
    {
        Id = data.ID;
        Name = data.Name;
        TargetType = (TargetType)data.GetInt("TargetType");
        TargetFilterType = (TargetFilterType)data.GetInt("TargetFilterType");
        StartType = (StartType)data.GetInt("StartType");
        SplashType = (SplashType)data.GetInt("SplashType");
        SkillAlarm = data.GetInt("Alarm") == 1;
        ContainTarget = data.GetBoolean("ContainTarget");
        Alive = data.GetBoolean("Alive");
        Range = data.GetFloat("Range");
        SplashRange = data.GetFloat("SplashRange");
        Width = data.GetFloat("Width");
        Pan = data.GetInt("Pan");
        HalfPanTangent = HalfTangent(Pan);
        TargetMaxCount = data.GetInt("TargetMaxCount");
        FixedPos = data.GetString("FixedPos");
        DoDamage = data.GetBoolean("DoDamage");
        MustHit = data.GetBoolean("MustHit");
        K = data.GetFloat("K");
        B = data.GetFloat("B");
        T = data.GetFloat("T");
        C = data.GetFloat("C");
        AfterProbability = StringSplit.ParseToFloatPair(data.GetString("AfterProbability"));
        AfterEventType = (SkillAfterEventType)data.GetInt("AfterEventType");
        AfterEventParam = data.GetInt("AfterEventParam");
        AfterEventParam_2 = data.GetInt("AfterEventParam_2");
        AfterEventParamList = data.Get("AfterEventParam") == null ? null : data.GetIntList("AfterEventParam");
        AfterEventBuffTypes = AfterEventParamList?.ConvertAll(type => (BuffType)type) ?? [];
        MultipleT = data.GetFloatList("MultipleT");
    }

    static float HalfTangent(int pan) =>
        pan <= 0 ? 0 : pan % 180 == 0 ? float.MaxValue : (float)Math.Tan(pan * 0.5 / 180 * Math.PI);
}
