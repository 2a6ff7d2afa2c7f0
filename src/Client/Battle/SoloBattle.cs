using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using CommonUtility;
using DataProperty;
using Google.Protobuf;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using ServerFrame;
using ServerModels;
using ServerShared;
using ServerShared.Map;
using ZoneServerLib;
using Position = CShapeCustomExtend.Tuple<int, int, int>;

namespace Battle;

/// <summary>A dungeon that plays by itself, with the heroes that the tables give to it and no scene around it.</summary>
public sealed class SoloBattle : HeadlessHost, IDisposable
{
    static readonly NatureType[] ownNatures =
    [
        NatureType.PRO_MAX_HP, NatureType.PRO_ATK, NatureType.PRO_DEF, NatureType.PRO_HIT, NatureType.PRO_FLEE,
        NatureType.PRO_CRI, NatureType.PRO_RES, NatureType.PRO_IMP, NatureType.PRO_ARM,
    ];

    static readonly DateTime start = new(2026, 1, 1);

    readonly int dungeonId, seed;
    readonly Queue<(int Hero, int Skill)> offers = [];

    /// <summary>Whoever wants every record sets <see cref="HeadlessHost.Written"/> before <see cref="Start"/>.</summary>
    /// <param name="seed">The same one gives the same battle.</param>
    public SoloBattle(int dungeonId, int seed)
    {
        (this.dungeonId, this.seed) = (dungeonId, seed);
        Dispatched = (name, value) =>
        {
            if (name == "REQ_SOLO_DUNGEON_RESULT") Result ??= (DungeonResult)value;
        };
    }

    public DungeonResult? Result { get; private set; }

    /// <summary>Casts every skill as soon as it is offered.</summary>
    public bool Auto { get; set; } = true;

    /// <summary>Seconds since the start.</summary>
    public float Time { get; private set; }

    /// <exception cref="InvalidDataException">The tables do not describe such a battle.</exception>
    public void Start()
    {
        Repeatable.Reset(seed, start);
        ZoneHost.Inst = this;
        Tables.InitBattleLibraries();
        Player = new PlayerChar(1) { Name = "墨", Level = 1 };
        var (heroes, positions) = GuideHeroes(dungeonId);
        if (heroes.Count == 0) throw new InvalidDataException($"GuideBattleHero gives no heroes to dungeon {dungeonId}");
        Player.HeroId = heroes[0].Id;
        Player.InitHero(heroes);
        foreach (var hero in heroes)
            foreach (var (id, ring) in hero.GetSoulRingInfo())
                Player.SoulRingManager.AddSoulRing(hero.Id, id, ring.Item1, ring.Item2, ring.Item3);
        Player.HeroMng.InitHeroPos(positions);
        LocalGateServer.Inst.SetPlayer(Player);
        LocalGateServer.Inst.OnMapLoadingDone(new MSG_CG_MAP_LOADING_DONE { MapId = dungeonId });
        if (Dungeon == null) throw new InvalidDataException($"the tables Zone and Dungeon do not describe dungeon {dungeonId}");
    }

    public void Step(float dt)
    {
        if (Paused) return;
        while (Auto && offers.TryDequeue(out var offer)) Cast(offer.Hero, offer.Skill);
        Repeatable.Tick(dt);
        TimerManager.Instance.Update();
        Dungeon!.Update(dt);
        Time += dt;
    }

    /// <summary>As the player would.</summary>
    public static void Cast(int heroId, int skillId) => LocalGateServer.Inst.OnCastHeroSkill(new MSG_CG_CAST_HERO_SKILL { HeroId = heroId, SkillId = skillId });

    public override void Write(uint id, IMessage record)
    {
        base.Write(id, record);
        if (record is MSG_ZGC_HERO_SKILL_READY offer) offers.Enqueue((offer.HeroId, offer.SkillId));
    }

    public override Vec2[]? GetPath(Vec2 from, Vec2 to) => Dungeon?.GetPath(from, to);

    public void Dispose()
    {
        Player?.LeaveWorld(false);
        Dungeon?.Dispose();
        LocalGateServer.Inst.SetPlayer(null);
        if (ZoneHost.Inst == this) ZoneHost.Inst = new HeadlessHost();
        Repeatable.End();
    }

    static (List<HeroInfo>, List<Position>) GuideHeroes(int dungeonId)
    {
        var heroes = new List<HeroInfo>();
        var positions = new List<Position>();
        foreach (var row in (IEnumerable<Data>?)DataListManager.Inst.GetDataList("GuideBattleHero")?.AllData.Values ?? [])
        {
            if (row.GetInt("DungeonId") != dungeonId) continue;
            var hero = new HeroInfo { Id = row.GetInt("HeroId"), GroVal = 1, SoulSkillLevel = row.GetInt("SoulSkillLevel"), Pos = row.GetInt("FormationPos"), EquipIndex = heroes.Count + 1 };
            foreach (var nature in ownNatures) hero.Nature.SetNatureBaseValue(nature, row.GetInt(nature.ToString()));
            var card = DataListManager.Inst.GetData("HeroCard", hero.Id);
            hero.Nature.SetNatureBaseValue(NatureType.PRO_SPD, card?.GetInt("PRO_RUN_OUT_BATTLE") ?? 0);
            hero.Nature.SetNatureBaseValue(NatureType.PRO_RUN_IN_BATTLE, card?.GetInt("PRO_RUN_IN_BATTLE") ?? 0);
            hero.Nature.SetNatureBaseValue(NatureType.PRO_RUN_OUT_BATTLE, card?.GetInt("PRO_RUN_OUT_BATTLE") ?? 0);
            AddRings(hero, row.GetString("SoulRing"));
            foreach (var bone in Split(row.GetString("SoulBone"))) hero.AddSoulBoneInfo(Parse.ToInt(bone));
            heroes.Add(hero);
            positions.Add(new Position(0, hero.Id, hero.Pos));
        }
        return (heroes, positions);
    }

    // Each ring as id:level:position:year.
    static void AddRings(HeroInfo hero, string? rings)
    {
        foreach (var text in Split(rings))
        {
            var parts = text.Split(':');
            if (parts.Length != 4) Logger.PlatformLog.Error($"伙伴魂环配置错误：{text}");
            else hero.AddSoulRingInfo(long.Parse(parts[0], CultureInfo.InvariantCulture), Parse.ToInt(parts[1]), Parse.ToInt(parts[2]), Parse.ToInt(parts[3]));
        }
    }

    static string[] Split(string? list) => string.IsNullOrEmpty(list) ? [] : list.Split("||");
}
