using System;
using System.Linq;
using CommonUtility;
using DataProperty;
using EnumerateUtility;

namespace Checks;

/// <summary>Triggers can call monsters only from a generator of their own map that waits for it: from others nobody comes.</summary>
static class Calls
{
    /// <summary>The triggers of a map, by its row.</summary>
    public static readonly Cell OfMap = (row, text) => Find("TriggerInMap", text, row.ID);

    /// <summary>The triggers of the monster that a generator's row names.</summary>
    public static readonly Cell OfMonster = (row, text) =>
        Find("TriggerInMonster", DataListManager.Inst.GetData("Monster", Parse.Int(text))?.GetString("Triggers") ?? "", row.GetInt("MapId"));

    static string? Find(string table, string triggers, int map)
    {
        foreach (var id in StringSplit.GetArray("|", triggers))
            if (DataListManager.Inst.GetData(table, Parse.Int(id)) is { } trigger)
                for (var slot = 1; slot <= 3; slot++)
                {
                    var generator = trigger.GetString("HandlerParam_" + slot);
                    if (IsCall(trigger.GetInt("HandlerType_" + slot)) && !IsWaiting(generator, map))
                        return $"has trigger {id}, which calls \"{generator}\": no generator of {map} that waits for calls";
                }
        return null;
    }

    static bool IsCall(int handler) => (TriggerHandlerType)handler is TriggerHandlerType.MonsterGen or TriggerHandlerType.MonsterGenCountEqualPlayerCount
        or TriggerHandlerType.MonsterGenWithOtherPosition or TriggerHandlerType.MonsterGenWithKillPosition or TriggerHandlerType.ReplaceMonster;

    static bool IsWaiting(string generator, int map) =>
        Parse.TryInt(generator, out var id) && DataListManager.Inst.GetData("ZoneMonster", id) is { } row
        && row.GetInt("MapId") == map && (MonsterGenType)row.GetInt("GenType") == MonsterGenType.Mannual;
}
