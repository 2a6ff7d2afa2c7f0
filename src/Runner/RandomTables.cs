/*
 * Fills the loaded game tables with random but repeatable nonsense. On creation it copies the
 * tables it is going to change, so they must be loaded by then. Write builds new rows from these
 * copies with a seed, and Put hands them to DataListManager as XML. As it starts from the copies
 * each time, the changes of one seed don't carry over to the next. New buffs and triggers get ids
 * in ranges of their own, from which the changed skills, heroes, monsters and soul tables pick.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text;
using CommonUtility;
using DataProperty;

using Row = System.Collections.Generic.Dictionary<string, string>;

namespace Runner;

/// <summary>Tables as somebody without sense or scruples might write them: every kind of buff, condition and handler, with whatever parameters.</summary>
public sealed class RandomTables
{
    /// <summary>
    /// First ids of the new rows: a buff gets 2000 plus the number of its type, and the triggers
    /// 3000 to 3023.
    /// </summary>
    const int Buffs = 2000, Triggers = 3000, TriggersEach = 24;

    static readonly string[] triggerTables =
        ["TriggerInHero", "TriggerInMonster", "TriggerCreatedBySkill", "TriggerCreatedBySoulRing", "TriggerCreatedBySoulBone", "TriggerCreatedByGod"];
    /// <summary>
    /// Must stand below triggerTables, since static fields are set in the order of the text. A
    /// table that Write changes has to be listed here, or its lookup in sane fails.
    /// </summary>
    static readonly string[] changed = [.. triggerTables, "Buff", "SkillEffect", "HeroCard", "Monster", "ZoneMonster", "GuideBattleHero", "SoulRingSpec", "SoulBoneSpec"];
    /// <summary>
    /// Drawn without regard to what a condition or handler expects, so wrong shapes, nothing at all
    /// and "x" are part of it. Put writes values unescaped, so an entry must not hold a quote,
    /// "&lt;" or "&amp;".
    /// </summary>
    static readonly string[] parameters =
    [
        "", "0", "1", "2", "5", "9", "101", "102", "1000", "3000", "10000",
        "5001", "5101", "1|2", "1:2", "1:1000", "2009:3", "1:5001", "5001:1", "101:50", "2013|3", "16:1000", "3.5:2013", "6:2009",
        "1:2:3", "4:0:300", "5101:10:1", "101:2003", "3000:2001|7000:2013", "9|10|11:1000", "1000|3000|500", "911:1", "915", "16:13:500", "1:1:1000", "-500", "x",
    ];
    static readonly TriggerMessageType[] messages = Enum.GetValues<TriggerMessageType>();
    static readonly TriggerCondition[] conditions = Enum.GetValues<TriggerCondition>();
    // A battle that is over at once shows nothing.
    static readonly TriggerHandlerType[] handlers = [.. Enum.GetValues<TriggerHandlerType>()
        .Where(h => h is not (TriggerHandlerType.DungeonSuccess or TriggerHandlerType.DungeonFailed))];
    static readonly SkillAfterEventType[] afterEvents = Enum.GetValues<SkillAfterEventType>();
    static readonly BuffType[] buffTypes = Enum.GetValues<BuffType>();

    /// <summary>
    /// Taken once when the object is made. Each hands out copies of these rows, so that they stay
    /// as they were loaded.
    /// </summary>
    readonly Dictionary<string, List<Row>> sane = changed.ToDictionary(name => name, Rows);
    Random random = new(0);

    /// <summary>
    /// The draws come from one random in a fixed order, so the same seed over the same tables gives
    /// the same result. One draw more or less changes what comes after it.
    /// </summary>
    public void Write(int seed)
    {
        random = new(seed);
        Put("Buff", [.. sane["Buff"], .. buffTypes.Select(Buff)]);
        // The trigger tables use the same new ids with different content, so whoever names 3005
        // finds a trigger whichever of these tables is searched.
        foreach (var table in triggerTables)
            Put(table, [.. sane[table], .. Enumerable.Range(Triggers, TriggersEach).Select(Trigger)]);
        Put("SkillEffect", Each("SkillEffect", SpoilEffect));
        Put("HeroCard", Each("HeroCard", AddTriggers));
        Put("Monster", Each("Monster", AddTriggers));
        Put("ZoneMonster", Each("ZoneMonster", row => row["GenCount"] = Text(Number(row["GenCount"]) + random.Next(4))));
        Put("SoulRingSpec", Each("SoulRingSpec", SpoilSpecial));
        Put("SoulBoneSpec", Each("SoulBoneSpec", SpoilSpecial));
        Put("GuideBattleHero", Each("GuideBattleHero", SpoilHero));
    }

    /// <summary>
    /// One buff for each type, with random values. Upper bounds aren't reached: Whole(1, 8) gives 1
    /// to 7.
    /// </summary>
    Row Buff(BuffType type) => new()
    {
        ["id"] = Text(Buffs + (int)type), ["name"] = type.ToString(), ["BuffType"] = Text((int)type), ["OverlayType"] = Whole(1, 8),
        ["RefuseReplaceType"] = Whole(0, 3), ["SpecConType"] = Whole(0, 3), ["SpecParam"] = Whole(0, 10000), ["Debuff"] = Flag(), ["CleanUp"] = Flag(), ["Dispel"] = Flag(),
        ["MessageType"] = "0", ["m"] = Pair(3000), ["r"] = Whole(0, 10), ["s"] = Pair(12), ["x"] = Pair(10000), ["d"] = Whole(0, 10), ["n"] = Pair(3000), ["c"] = Pair(10000),
        ["DeltaTime"] = Text(random.Next(4) * 0.5f), ["Notify"] = Flag(), ["DispatchCureSKillMsg"] = Flag(), ["MaxPileNum"] = Whole(-1, 6),
    };

    Row Trigger(int id)
    {
        var row = new Row
        {
            ["id"] = Text(id), ["name"] = "random", ["MessageType"] = Text((int)Any(messages)), ["ConditionCombine"] = Whole(1, 3), ["Probability"] = Whole(0, 10001),
            ["HandleFrequence"] = Whole(1, 3), ["EffectiveTime"] = Whole(0, 20), ["CoolDowns"] = Whole(0, 4),
        };
        // A slot has a condition in one case of three. The first handler is always set and the
        // other two in one case of three each. Parameters are drawn even for slots that stay "0".
        for (var i = 1; i <= 3; i++)
        {
            // Most rows have one condition or none and one handler or two.
            row["TriggerCondition_" + i] = random.Next(3) == 0 ? Text((int)Any(conditions)) : "0";
            row["HandlerType_" + i] = i == 1 || random.Next(3) == 0 ? Text((int)Any(handlers)) : "0";
            row["ConditionParam_" + i] = Any(parameters);
            row["HandlerParam_" + i] = Any(parameters);
        }
        return row;
    }

    void SpoilEffect(Row row)
    {
        // Half of the effects keep their own values.
        if (random.Next(2) == 0) return;
        var happens = Any(afterEvents);
        row["AfterProbability"] = "10000";
        row["AfterEventType"] = Text((int)happens);
        // The parameter has to suit the event: those that add a trigger get one of the new trigger
        // ids, and those without a case of their own get the id of a new buff.
        row["AfterEventParam"] = happens switch
        {
            SkillAfterEventType.TargetAddTrigger or SkillAfterEventType.CasterAddTrigger or SkillAfterEventType.HeroOwnerAddTrigger => Text(Triggers + random.Next(TriggersEach)),
            SkillAfterEventType.ReplaceSkill => "5101",
            SkillAfterEventType.TargetInMarkAddtionalDamage => "1",
            _ => Text(Buffs + (int)Any(buffTypes)),
        };
    }

    void AddTriggers(Row row)
    {
        // Adds up to three ids, perhaps the same one twice: "12" may become "12|3005|3017". The
        // column must be there, as += reads it first.
        for (var i = random.Next(4); i > 0; i--) row["Triggers"] += "|" + Text(Triggers + random.Next(TriggersEach));
    }

    void SpoilSpecial(Row row)
    {
        // Type and parameter go together: "5" comes with the id of a buff, "6" with that of a
        // trigger.
        var isBuff = random.Next(2) == 0;
        row["SpecType"] = isBuff ? "5" : "6";
        row["Param_1"] = Text(isBuff ? Buffs + (int)Any(buffTypes) : Triggers + random.Next(TriggersEach));
    }

    /// <summary>
    /// One factor from 0.3 to just under 2.8 goes for the whole hero, so his values keep their
    /// proportions apart from the cut fraction: 101 at 0.5 becomes 50. The keys are listed before
    /// the loop writes to the row. Position 1 keeps its dungeon, so a party isn't emptied.
    /// </summary>
    void SpoilHero(Row row)
    {
        var strength = 0.3f + 2.5f * random.NextSingle();
        foreach (var column in row.Keys.Where(key => key.StartsWith("PRO_", StringComparison.Ordinal)).ToList())
            row[column] = Text((int)(Number(row[column]) * strength));
        // Parties of one to five; a row for no dungeon is nobody's.
        if (row["FormationPos"] != "1" && random.Next(3) == 0) row["DungeonId"] = "0";
    }

    List<Row> Each(string table, Action<Row> change) => [.. sane[table].Select(row =>
    {
        var copy = new Row(row);
        change(copy);
        return copy;
    })];

    /// <summary>
    /// Cells without text are left out, so such a column is missing from the row and Put doesn't
    /// write it.
    /// </summary>
    static List<Row> Rows(string table)
    {
        var rows = new List<Row>();
        foreach (var (id, data) in DataListManager.Inst.GetDataList(table)!)
        {
            var row = new Row { ["id"] = Text(id) };
            data.Foreach((column, text) =>
            {
                if (text != null) row[column] = text;
            });
            rows.Add(row);
        }
        return rows;
    }

    /// <summary>
    /// Builds the same kind of XML that a table file holds and has it parsed, so the random rows go
    /// through the parser too.
    /// </summary>
    static void Put(string table, IEnumerable<Row> rows)
    {
        var text = new StringBuilder($"<idspace id=\"{table}\">");
        foreach (var row in rows)
        {
            text.Append("<row");
            foreach (var (column, value) in row) text.Append($" {column}=\"{value}\"");
            text.Append("/>");
        }
        DataListManager.Inst.Parse(null, text.Append("</idspace>").ToString());
    }

    T Any<T>(T[] values) => values[random.Next(values.Length)];
    /// <summary>
    /// The upper bound is left out, as with Random.Next.
    /// </summary>
    string Whole(int from, int to) => Text(random.Next(from, to));
    string Flag() => random.Next(2) == 0 ? "false" : "true";
    /// <summary>
    /// Either one number or two with a colon, the first of them small: Pair(3000) gives 0 to 2999,
    /// or 0 to 300 before the colon and 0 to 2999 behind it.
    /// </summary>
    string Pair(int most) => random.Next(2) == 0 ? Whole(0, most) : Whole(0, most / 10 + 1) + ":" + Whole(0, most);
    static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
    /// <summary>
    /// Takes whole numbers as well, which come out without a decimal point: 3005 gives "3005" and
    /// 0.5 gives "0.5", with a point in whatever language the machine runs.
    /// </summary>
    static string Text(float value) => value.ToString(CultureInfo.InvariantCulture);
}
