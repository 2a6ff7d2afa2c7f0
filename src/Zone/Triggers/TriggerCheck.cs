/*
 * Builds one trigger for each row of seven trigger tables and gathers the warnings logged on the
 * way. The constructors do the checking, as they parse the parameters; nothing is fired. A table
 * that isn't loaded adds no rows.
 */
using System.Linq;
using DataProperty;

namespace ZoneServerLib;

/// <summary>Makes every trigger that the tables describe: what their conditions and handlers can't read, they say.</summary>
public static class TriggerCheck
{
    /// <returns>The warnings, each with table and row.</returns>
    public static List<string> Run(DungeonMap map, FieldObject owner)
    {
        // Both settings are static, so they are kept here and put back in the finally block, even
        // when a constructor throws something that Init doesn't catch.
        var (sink, enabled) = (PlatformLog.WarnSink, Log.enable);
        List<string> faults = [];
        var place = "";
        // The lambda reads place when a warning comes, not when it is made, so each warning names
        // the row being built.
        PlatformLog.WarnSink = text => faults.Add($"{place}: {text}");
        Log.enable = true;
        try
        {
            TriggerCreatedBySoulBoneLibrary.Init();
            TriggerCreatedByGodLibrary.Init();
            foreach (var (table, make) in new (string, Func<int, BaseTrigger>)[]
            {
                ("TriggerInMap", id => new TriggerInMap(map, id)),
                ("TriggerInHero", id => new TriggerInHero(owner, id)),
                ("TriggerInMonster", id => new TriggerInMonster(owner, id)),
                ("TriggerCreatedBySkill", id => new TriggerCreatedBySkill(owner, id, 1, owner)),
                ("TriggerCreatedBySoulRing", id => new TriggerCreatedBySoulRing(owner, id, 1)),
                ("TriggerCreatedBySoulBone", id => new TriggerCreatedBySoulBone(owner, id)),
                ("TriggerCreatedByGod", id => new TriggerInGod(owner, id)),
            })
                foreach (var id in DataListManager.Inst.GetDataList(table)?.AllData.Keys.ToArray() ?? [])
                {
                    place = $"{table} {id}";
                    // Init leaves Model null for a broken row too, so such a row is listed here on
                    // top of its logged warning.
                    if (make(id).Model == null) faults.Add($"{place}: no trigger");
                }
        }
        finally
        {
            (PlatformLog.WarnSink, Log.enable) = (sink, enabled);
        }
        return faults;
    }
}
