/*
 * Answers which two heroes can combine their skills and holds the policies for offering it. Init
 * must run before pairs are looked up, since it alone fills them; filling and lookup share
 * PairKey, which makes the order of the heroes irrelevant.
 */
using System;
using System.Collections.Generic;
using DataProperty;
using Logger;
using ServerModels;

namespace ServerShared;

/// <summary>Which pairs of heroes can combine their skills, and how dungeons offer it.</summary>
public static class MixSkillLibrary
{
    static readonly Dictionary<long, int> heroCompose = LibraryCaches.Track(new Dictionary<long, int>());
    static readonly FilledCache<MixSkillModel> policyList = new("MixSkillPolicy", row => new MixSkillModel(row));

    public static void Init()
    {
        // Without this, a repeated Init would keep old pairs and report each as a duplicate.
        heroCompose.Clear();
        if (DataListManager.Inst.GetDataList("MixSkillHero") is { } pairs)
            foreach (var (id, row) in pairs)
            {
                int first = row.GetInt("Hero_1"), second = row.GetInt("Hero_2");
                // The first row of a pair wins; later ones are only logged.
                if (!heroCompose.TryAdd(PairKey(first, second), id))
                    Log.Warn("hero {0} and {1} already exist!", first, second);
            }
        else
            PlatformLog.Error("Table MixSkillHero is missing");
        policyList.Fill();
    }

    /// <summary>Whether these two can combine, in either order, and by which row.</summary>
    public static bool TryGetHeroComposeId(long heroId_1, long heroId_2, out int id) =>
        heroCompose.TryGetValue(PairKey(heroId_1, heroId_2), out id);

    public static MixSkillModel? GetMixSkillModel(int id) => policyList.Get(id);

    /// <summary>
    /// The smaller id fills the upper 32 bits: 7 and 3 give 3 * 2^32 + 7 = 12884901895, as do 3 and
    /// 7.
    /// </summary>
    static long PairKey(long a, long b) => Math.Min(a, b) * (1L << 32) + Math.Max(a, b);
}
