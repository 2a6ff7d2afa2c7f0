/*
 * Parses one soul bone row in its constructor: plain columns are copied, ReadSection splits the
 * range of the main attribute, and ReadSpecs fills SpecSkills. Malformed text is logged and then
 * replaced or skipped, but a special listed twice throws, so no object comes into being.
 */
using System;
using System.Collections.Generic;
using CommonUtility;
using DataProperty;
using Logger;

namespace ServerModels;

/// <summary>One kind of soul bone: where it is worn, what it adds, and which specials it has.</summary>
public class SoulBoneItemInfo
{
    /// <summary>Growth by special, in the order of the table: so they take effect.</summary>
    public Dictionary<int, float> SpecSkills = [];

    public SoulBoneItemInfo(Data data)
    {
        this.data = data;
        // Must be set before ReadSection runs, because its error message quotes Id.
        Id = data.ID;
        AnimalType = data.GetInt("animalType");
        PartType = data.GetInt("position");
        Quality = data.GetInt("Color");
        MainNatureType = data.GetInt("mainProperty");
        MainNatureSection = ReadSection(data.GetString("mainPropertyRange"));
        AddAttrType1 = data.GetInt("addiProperty1");
        AddAttrType2 = data.GetInt("addiProperty2");
        AddAttrType3 = data.GetInt("addiProperty3");
        TitleLimit = data.GetInt("titleLimit");
        Job = data.GetInt("jobLimit");
        ReadSpecs(data.GetString("SpecSkill"));
    }

    public int Id { get; }
    public Data data { get; }
    public int AnimalType { get; }
    public int PartType { get; }
    public int Quality { get; }
    public int MainNatureType { get; }
    public Section MainNatureSection { get; }
    public int AddAttrType1 { get; }
    public int AddAttrType2 { get; }
    public int AddAttrType3 { get; }
    public int TitleLimit { get; }
    public int Job { get; }

    /// <summary>
    /// "10:20" gives Begin 10 and End 20. Text with any other number of pieces, an empty cell
    /// included, is logged and gives a default section.
    /// </summary>
    Section ReadSection(string text)
    {
        if (text.Split(':') is [var begin, var end])
            return new Section { Begin = Parse.ToInt(begin), End = Parse.ToInt(end) };
        PlatformLog.Write($"InitItem With section error ,part id {Id},section {text}");
        return new Section();
    }

    void ReadSpecs(string text)
    {
        // Splitting an empty text would still give one empty piece, which would be logged as an
        // error.
        if (text == "") return;
        foreach (var piece in text.Split('|'))
        {
            // "7:0.5" gives special 7 a growth of 0.5, and anything after a second colon is
            // ignored. A piece without a colon is logged and skipped, and the rest are still read.
            if (piece.Split(':') is not [var spec, var growth, ..])
            {
                PlatformLog.Error($"soulboneitems specskill param {text} error");
                continue;
            }
            if (!SpecSkills.TryAdd(Parse.Int(spec), Parse.Float(growth))) throw new FormatException($"special {spec} stands there twice");
        }
    }
}
