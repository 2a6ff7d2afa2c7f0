using System;
using System.Collections.Generic;
using System.Linq;
using Battle;
using CommonUtility;
using Google.Protobuf;
using Message.Gate.Protocol.GateC;
using ServerShared;

namespace Runner;

/// <summary>One way in which people play: how soon they cast what is charged, and whether souls wait for a combined skill.</summary>
/// <param name="Every">Seconds between two looks at the heroes.</param>
public sealed record BattleHand(string Name, float Every, bool SavesSouls = false)
{
    const float Step = 1f / 30;
    /// <summary>Seconds until a soul that was called has lit its sign.</summary>
    const float SoulTime = 3;

    public static BattleHand[] All { get; } = [new("at once", 0), new("every 2 s", 2), new("every 5 s", 5), new("never", float.MaxValue), new("saves souls", 0, true)];

    /// <returns>How many battles with different dice are won, and what they come to on average.</returns>
    public string Try(int dungeonId, int seed, int battles)
    {
        var won = 0;
        var (trees, alive, time) = (0f, 0f, 0f);
        for (var i = 0; i < battles; i++)
        {
            var battle = Fight(dungeonId, seed + i);
            if (battle.Result == DungeonResult.Success) won++;
            trees += battle.Trees;
            alive += battle.Alive;
            time += battle.Time;
        }
        return $"{Name,-12}{won,3} of {battles} won, {time / battles:0} s, {alive / battles:0.0} heroes alive, {trees / battles:0.0} combined skills";
    }

    (DungeonResult? Result, int Trees, int Alive, float Time) Fight(int dungeonId, int seed)
    {
        // By hero and skill.
        HashSet<(int Hero, int Skill)> charged = [];
        MSG_ZGC_MIX_SKILL? tree = null;
        var (completed, offers) = (0, 0);
        using BareBattle battle = new(dungeonId, seed)
        {
            Auto = false, HasPlot = false,
            Written = (_, record) =>
            {
                if (record is MSG_ZGC_HERO_SKILL_READY ready) charged.Add((ready.HeroId, ready.SkillId));
                else if (record is MSG_ZGC_MIX_SKILL_EFFECT) completed++;
                else if (record is MSG_ZGC_MIX_SKILL mix)
                {
                    if (tree == null && mix.Tree.Count > 0) offers++;
                    tree = mix.Tree.Count > 0 ? mix.Clone() : null;
                }
            },
        };
        battle.Start();
        var most = MixSkillLibrary.GetMixSkillModel(battle.Dungeon!.DungeonModel.MixSkillPolicy)?.L ?? 0;
        var (next, called) = (Every, -SoulTime);
        while (battle.Result == null)
        {
            if (battle.Time >= next)
            {
                next = battle.Time + Every;
                foreach (var one in charged.Where(one => !IsSaved(one)).ToList()) Cast(one);
            }
            // A soul fights for a few seconds only: between two waves it stays.
            if (SavesSouls && tree != null && battle.Time >= called + SoulTime && battle.Dungeon.MonsterList.Values.Any(monster => !monster.IsDead))
            {
                var soul = charged.FirstOrDefault(one => IsSoul(one.Skill) && Fits(tree, JobOf(one.Hero)));
                if (soul.Hero > 0)
                {
                    called = battle.Time;
                    Cast(soul);
                }
            }
            battle.Step(Step);
        }
        return (battle.Result, completed, battle.Dungeon.HeroList.Values.Count(hero => !hero.IsDead), battle.Time);

        // No sign of a tree stands for the job of group attackers.
        bool IsSaved((int Hero, int Skill) one) =>
            SavesSouls && IsSoul(one.Skill) && JobOf(one.Hero) != (int)JobType.GroupAttack && (tree != null || offers < most);

        void Cast((int Hero, int Skill) one)
        {
            charged.Remove(one);
            FixedBattle.Cast(one.Hero, one.Skill);
        }
    }

    static bool IsSoul(int skill) => SkillLibrary.GetSkillModel(skill)?.Type == SkillType.Body;

    static int JobOf(int hero) => HeroLibrary.GetHeroModel(hero)?.Job ?? 0;

    /// <summary>Whether a soul of that job lights the next sign. The signs come as root, left one with its two, right one with its two.</summary>
    static bool Fits(MSG_ZGC_MIX_SKILL mix, int job)
    {
        var tree = mix.Tree;
        if (!tree[0].Enabled) return tree[0].Job == job;
        var branch = tree[1].Enabled ? 1 : tree[4].Enabled ? 4 : 0;
        return branch == 0 ? tree[1].Job == job || tree[4].Job == job : tree[branch + 1].Job == job || tree[branch + 2].Job == job;
    }
}
