using System.Collections.Generic;
using System.Linq;
using CommonUtility;
using DataProperty;
using EnumerateUtility;
using ServerModels;
using static Checks.Cells;

namespace Checks;

/// <summary>What the screens have room and words for: a hero's skills, and the rings that open them.</summary>
static class SkillCells
{
    const int MostCast = 3;

    public static readonly Cell RingPlace = (row, text) =>
        Int(row, text) ?? (int.Parse(text) is >= 0 and <= SoulRingModel.Places ? null : $"is no place for a ring: there are {SoulRingModel.Places}");

    public static readonly Cell WornPlace = (row, text) =>
        row.GetInt("HeroId") > 0 && !Of(row.GetInt("HeroId")).Any(skill => skill.GetInt("SoulRingPos") == Parse.ToInt(text))
            ? "puts a ring where the hero has no skill for it" : null;

    /// <summary>The book of heroes tells of all that the player casts or opens by a ring.</summary>
    public static readonly Cell Told = (row, text) =>
        DataListManager.Inst.GetData("Skill", Parse.ToInt(text)) is { } skill && (skill.GetBoolean("CastedByOwner") || skill.GetInt("SoulRingPos") > 0)
            ? All(In("Text_Heroes", "name {0}"), In("Text_Heroes", "skill {0}"))(row, text) : null;

    /// <summary>The last disc over a hero is his soul's.</summary>
    public static readonly Cell Discs = (row, _) =>
        Of(row.ID).Count(skill => skill.GetBoolean("CastedByOwner") && skill.GetInt("Type") != (int)SkillType.Body) is > MostCast and var number
            ? $"has {number} skills to cast, but there is room for {MostCast}" : null;

    static IEnumerable<Data> Of(int hero) =>
        StringSplit.GetInts(DataListManager.Inst.GetData("HeroCard", hero)?.GetString("Skills")).Select(id => DataListManager.Inst.GetData("Skill", id)).OfType<Data>();
}
