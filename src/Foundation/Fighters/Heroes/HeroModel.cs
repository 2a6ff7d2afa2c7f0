/*
 * Copies one row into get-only properties when constructed. Most cells with lists go through
 * Numbers, which splits at '|', while StepSpecial is read by the row's own GetIntList.
 * ReadSoulRings takes two results from one cell: it fills the ring dictionary and returns the
 * state. The lists and the dictionary can still be changed by whoever gets them, and HeroDataModel
 * passes the same Skills and Triggers lists on.
 */
using System.Collections.Generic;
using CommonUtility;
using DataProperty;
using EnumerateUtility;

namespace ServerModels;

/// <summary>A hero as the table "HeroCard" describes it. Its attributes come with the <see cref="HeroInfo"/>.</summary>
public class HeroModel
{
    /// <summary>
    /// Its initializer runs before the constructor body, which needs it in ReadSoulRings.
    /// </summary>
    readonly Dictionary<int, int> defaultSoulRings = [];

    public HeroModel(Data data)
    {
        Id = data.ID;
        Job = data.GetInt("Job");
        Quality = data.GetInt("Quality");
        Radius = data.GetFloat("Radius");
        WalkRange = data.GetFloat("WalkRange");
        TransmitDistance = data.GetFloat("TransmitDistance");
        FollowDistance = data.GetFloat("FollowDistance");
        // The column is spelt like this.
        AttackRange = data.GetFloat("AttaclRange");
        HateRange = data.GetFloat("HateRange");
        HateRatio = data.GetFloat("HateRatio");
        HateRefreshTime = data.GetFloat("HateRefreshTime");
        ForgiveTime = data.GetFloat("ForgiveTime");
        Skills = Numbers(data.GetString("Skills"));
        Triggers = Numbers(data.GetString("Triggers"));
        PRO_RUN_IN_BATTLE = data.GetInt("PRO_RUN_IN_BATTLE");
        PRO_RUN_OUT_BATTLE = data.GetInt("PRO_RUN_OUT_BATTLE");
        CollisionPriority = data.GetInt("CollisionPriority");
        DefaultSoulRingState = ReadSoulRings(data.GetString("DefaultSoulRing"));
        DeadDelay = data.GetFloat("DeadDelay");
        HeroFragment = data.GetInt("HeroFragment");
        ResolveNum = data.GetInt("ResolveNum");
        InitLevel = data.GetInt("InitLevel");
        // The property and its column differ in name: the value comes from InitAwakenLevel.
        AwakenLevel = data.GetInt("InitAwakenLevel");
        UpSteps = Numbers(data.GetString("UpSteps"));
        StepSpecial = data.GetIntList("StepSpecial");
    }

    public int Id { get; }
    public int Job { get; }
    public int Quality { get; }
    public float Radius { get; }
    public float WalkRange { get; }
    public float TransmitDistance { get; }
    public float FollowDistance { get; }
    public float AttackRange { get; }
    public float HateRange { get; }
    public float HateRatio { get; }
    public float HateRefreshTime { get; }
    public float ForgiveTime { get; }
    public List<int> Skills { get; }
    public List<int> Triggers { get; }
    public int PRO_RUN_IN_BATTLE { get; }
    public int PRO_RUN_OUT_BATTLE { get; }
    public int CollisionPriority { get; }

    /// <summary>Ring ids by position.</summary>
    public Dictionary<int, int> DefaultSoulRings => defaultSoulRings;
    public WuhunState DefaultSoulRingState { get; }
    public float DeadDelay { get; }
    public int HeroFragment { get; }
    public int ResolveNum { get; }
    public int InitLevel { get; }
    public int AwakenLevel { get; }
    public List<int> UpSteps { get; }

    /// <summary>Ids of "HeroStepSpecial", in the order in which they are unlocked.</summary>
    public List<int> StepSpecial { get; }

    /// <summary>
    /// Pieces that Parse.TryInt refuses are dropped without a log entry and later numbers move up,
    /// so an index in the list need not match the place in the cell.
    /// </summary>
    static List<int> Numbers(string text)
    {
        var numbers = new List<int>();
        foreach (var piece in text.Split('|'))
            if (Parse.TryInt(piece, out var number)) numbers.Add(number);
        return numbers;
    }

    // "1:300|2:301-s:WaitAwaken"
    WuhunState ReadSoulRings(string text)
    {
        // The first '-' ends the rings, so numbers before it cannot be negative. The example gives
        // rings 300 and 301 at positions 1 and 2, and the state WaitAwaken.
        var parts = text.Split('-');
        foreach (var piece in parts[0].Split('|'))
            if (piece.Split(':') is [var position, var ring, ..] && Parse.TryInt(position, out var key) && Parse.TryInt(ring, out var id))
                defaultSoulRings[key] = id;
        // Without a second part, as in "1:300", or with another word after its ':', the state is
        // Normal; upper and lower case count.
        return parts.Length > 1 && parts[1].Split(':') is [_, "WaitAwaken", ..] ? WuhunState.WaitAwaken : WuhunState.Normal;
    }
}
