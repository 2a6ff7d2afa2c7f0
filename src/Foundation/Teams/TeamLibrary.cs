/*
 * Holds settings in static properties that Init copies from row 1 of the tables TeamConfig and
 * BattleConfig, and a list of waiting times for revival. Init has to run before the settings are
 * read; until then they are 0 and GetReviveCD gives its default. A missing row ends Init with an
 * exception: if it is the one of BattleConfig, the team values are already replaced while the
 * energy values are still the former ones.
 */
using System.Collections.Generic;
using System.IO;
using CommonUtility;
using DataProperty;

namespace ServerShared;

/// <summary>Settings of teams, revival and battle energy.</summary>
public static class TeamLibrary
{
    /// <summary>
    /// Seconds, for a count below the smallest listed one or when nothing is listed.
    /// </summary>
    const int DefaultReviveCD = 30;

    // Largest count first.
    static readonly SortedDictionary<int, int> reviveCD = new(Comparer<int>.Create((a, b) => b.CompareTo(a)));

    public static int EnergyCanMaxNum { get; set; }
    public static int EnergyMaxNum { get; set; }
    public static int EnergyAddNum { get; set; }
    public static int HelpCount { get; set; }
    public static int HelpLevelRange { get; set; }
    public static int RepeatLevelRange { get; set; }
    public static int RepeatSendTime { get; set; }
    public static int RobortTime { get; set; }
    public static int HelpCDTime { get; set; }
    public static float EnergyMaxAdd { get; set; }

    /// <summary>Energy for healing; like the next two, 0 or less turns this source off.</summary>
    public static float EnergyCureRatio { get; set; }

    /// <summary>Energy for damage dealt.</summary>
    public static float EnergyHitRatio { get; set; }

    /// <summary>Energy for damage taken.</summary>
    public static float EnergyOnHitRatio { get; set; }

    public static void Init()
    {
        var team = FirstRow("TeamConfig");
        EnergyCanMaxNum = team.GetInt("EnergyCanMaxNum");
        EnergyMaxNum = team.GetInt("EnergyMaxNum");
        EnergyAddNum = team.GetInt("EnergyAddNum");
        HelpLevelRange = team.GetInt("HelpLevelRange");
        HelpCount = team.GetInt("HelpCount");
        RepeatLevelRange = team.GetInt("RepeatLevelRange");
        RepeatSendTime = team.GetInt("RepeatSendTime");
        RobortTime = team.GetInt("RobortTime");
        HelpCDTime = team.GetInt("HelpCDTime");
        Rows.Read("TeamConfig", team, row => BuildReviveCD(row.GetString("ReviveTime")));

        var battle = FirstRow("BattleConfig");
        EnergyMaxAdd = battle.GetFloat("EnergyMaxAdd");
        EnergyCureRatio = battle.GetFloat("EnergyCureRatio");
        EnergyHitRatio = battle.GetFloat("EnergyHitRatio");
        EnergyOnHitRatio = battle.GetFloat("EnergyOnHitRatio");
    }

    /// <summary>Reads "count:seconds|count:seconds". Items that are no pair are skipped.</summary>
    public static void BuildReviveCD(string? cdStr)
    {
        // Cleared before the test for an empty text, so that an empty cell removes the former
        // steps and leaves only the default.
        reviveCD.Clear();
        if (string.IsNullOrEmpty(cdStr)) return;
        // "1:10|3:20|x" gives two steps, as "x" has no colon. Each count may occur only once,
        // because Add throws on a key it already holds.
        foreach (var item in cdStr.Split('|'))
            if (item.Split(':') is [var count, var seconds]) reviveCD.Add(Parse.Int(count), Parse.Int(seconds));
    }

    /// <summary>Seconds that a fighter waits who was revived so many times already.</summary>
    public static int GetReviveCD(int reviveCount)
    {
        // The order is descending, so the first count that is not above reviveCount is the highest
        // step reached. With "1:10|3:20|5:60", 4 revivals pass over 5 and give 20, 9 give 60, and
        // 0 finds no step and gives 30.
        foreach (var (count, seconds) in reviveCD)
            if (count <= reviveCount) return seconds;
        return DefaultReviveCD;
    }

    /// <summary>
    /// Fails with the name of the table, where a null row would only show up later in Init.
    /// </summary>
    static Data FirstRow(string table) =>
        DataListManager.Inst.GetData(table, 1) ?? throw new InvalidDataException($"Table {table} has no row 1");
}
