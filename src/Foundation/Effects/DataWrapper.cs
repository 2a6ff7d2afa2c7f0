/*
 * Turns rows of the tables BattleEffect and Animation into EffectInfo and AnimInfo objects. A Load
 * method looks up the row, has the matching Parse method build the object, and puts it into
 * dictionaries that the caller passes in; the class itself keeps no state. A missing row is logged
 * and gives null, with the dictionaries untouched. The split helpers cut cells that hold several
 * values, and the Parse methods rely on them for shakes, effect names and free parameters.
 */
using System;
using System.Collections.Generic;
using CommonUtility;
using DataProperty;
using Logger;

namespace Engine;

/// <summary>Reads effects and animations from their tables, and the lists that many table cells hold.</summary>
public static class DataWrapper
{
    /// <summary>
    /// Seconds that stand for no end: ParseBattleEffect puts them where the life cell is exactly
    /// -1. It is still a finite time, a little under 28 hours.
    /// </summary>
    const float Endless = 99999;

    /// <summary>Splits at "||" and keeps empty pieces, so an empty text gives one.</summary>
    public static string[] ParseArray(string str) => str.Split("||");

    /// <summary>Like <see cref="ParseArray"/>, but an empty text gives an empty list.</summary>
    public static List<string> ParseArrayString(string str) => str.Length == 0 ? [] : [.. ParseArray(str)];

    /// <summary>
    /// The text "3||5" gives 3 and 5, and an empty one no numbers; but "3||" still sends an empty
    /// piece to Parse.ToInt.
    /// </summary>
    public static List<int> ParseArrayInt(string str) => ParseArrayString(str).ConvertAll(Parse.ToInt);

    public static List<float> ParseArrayFloat(string str) => ParseArrayString(str).ConvertAll(Parse.ToFloat);

    /// <summary>
    /// Drops empty pieces, so "a::b" cut at ':' gives two, and an empty text gives none.
    /// </summary>
    public static string[] GetSplitString(string source, char split) =>
        source.Split(split, StringSplitOptions.RemoveEmptyEntries);

    public static EffectInfo ParseBattleEffect(Data item)
    {
        var life = item.GetFloat("life");
        var info = new EffectInfo
        {
            ID = item.ID,
            Name = item.GetString("name"),
            Path = item.GetString("path"),
            Dummy = item.GetString("dummy"),
            TargetDummy = item.GetString("target_dummy"),
            Life = life == -1 ? Endless : life,
            Attach = item.GetInt("attach"),
            ForwardCaster = item.GetBoolean("forward_caster"),
            Delay = Math.Max(0, item.GetFloat("delay")),
            Force = item.GetInt("force") == 1,
            GotoTarget = item.GetInt("goto_target") == 1,
            DeadExist = item.GetInt("dead_exist") == 1,
            DissyExist = item.GetInt("dissy_exist") == 1,
            PlayAudio = item.GetBoolean("PlayAudio"),
        };
        ReadFreeParameters(item, info.mVals);
        return info;
    }

    public static EffectInfo? LoadEffectData(Dictionary<int, EffectInfo> dic, Dictionary<string, int> dicName, int id)
    {
        if (DataListManager.Inst.GetData("BattleEffect", id) is { } row) return Keep(row, dic, dicName);
        PlatformLog.Error($"[LoadEffectData] BattleEffect.xml中不包含id：{id}");
        return null;
    }

    public static EffectInfo? LoadEffectData(Dictionary<int, EffectInfo> dic, Dictionary<string, int> dicName, string name)
    {
        if (DataListManager.Inst.GetData("BattleEffect", name) is { } row) return Keep(row, dic, dicName);
        PlatformLog.Error($"[LoadEffectData] BattleEffect.xml中不包含name：{name}");
        return null;
    }

    /// <summary>
    /// An empty effect cell becomes null, while an empty camera_shake cell becomes an empty list.
    /// </summary>
    public static AnimInfo ParseAnimData(Data item)
    {
        string effect = item.GetString("effect"), targetEffect = item.GetString("target_effect");
        var shakes = ParseArrayString(item.GetString("camera_shake")).ConvertAll(piece => new SkillShakeCameraData(piece));
        // A piece that is not made of three parts still yields an entry, with delay -1, which the
        // sort puts ahead of shakes with a delay of 0 or more.
        shakes.Sort((a, b) => a.delay.CompareTo(b.delay));
        var info = new AnimInfo
        {
            ID = item.ID,
            Name = item.GetString("anim"),
            ModelName = item.GetString("model_name"),
            During = Math.Max(0, item.GetFloat("len")),
            Effect = effect == "" ? null : ParseArrayString(effect),
            TargetEffect = targetEffect == "" ? null : ParseArrayString(targetEffect),
            Shakes = shakes,
        };
        ReadFreeParameters(item, info.mVals);
        return info;
    }

    public static AnimInfo? LoadAnimData(Dictionary<int, AnimInfo> dic, Dictionary<string, Dictionary<string, int>> id2Name, int id)
    {
        if (DataListManager.Inst.GetData("Animation", id) is not { } row)
        {
            PlatformLog.Error($"[LoadingAnimData] Animation.xml中不包含id：{id}");
            return null;
        }
        var info = ParseAnimData(row);
        dic.TryAdd(info.ID, info);
        return info;
    }

    /// <summary>Fills the index from model name and animation name to row id; the first row of a pair counts.</summary>
    public static void InitAnimation(Dictionary<string, Dictionary<string, int>> id2Name)
    {
        if (DataListManager.Inst.GetDataList("Animation") is not { } table) return;
        foreach (var (id, row) in table)
        {
            var model = row.GetString("model_name");
            // Rows without a model name stay out of this index.
            if (model == "") continue;
            if (!id2Name.TryGetValue(model, out var animations)) id2Name.Add(model, animations = []);
            animations.TryAdd(row.GetString("anim"), id);
        }
    }

    static EffectInfo Keep(Data row, Dictionary<int, EffectInfo> dic, Dictionary<string, int> dicName)
    {
        var info = ParseBattleEffect(row);
        // TryAdd leaves an earlier entry for the id or name in place; the caller still gets the
        // object parsed just now.
        dic.TryAdd(info.ID, info);
        dicName.TryAdd(info.Name, info.ID);
        return info;
    }

    static void ReadFreeParameters(Data item, Dictionary<string, string> values)
    {
        // A piece counts only with exactly two non-empty parts: "Parabdla:1||position" stores
        // Parabdla alone. When a key comes twice, the later value stays.
        foreach (var piece in ParseArrayString(item.GetString("param")))
            if (GetSplitString(piece, ':') is [var key, var value]) values[key] = value;
    }
}
