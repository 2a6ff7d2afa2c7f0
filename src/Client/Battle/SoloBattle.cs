using System;
using System.Collections.Generic;
using System.IO;
using CommonUtility;
using Google.Protobuf;
using Message.Client.Protocol.CGate;
using Message.Gate.Protocol.GateC;
using ServerFrame;
using ServerShared;
using ServerShared.Map;
using ZoneServerLib;

namespace Battle;

/// <summary>A dungeon that plays by itself, with the heroes that the tables give to it and no scene around it.</summary>
public sealed class SoloBattle : HeadlessHost, IDisposable
{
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
        if (!GuideParty.Join(Player, dungeonId)) throw new InvalidDataException($"GuideBattleHero gives no heroes to dungeon {dungeonId}");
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
}
