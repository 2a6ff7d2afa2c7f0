/*
 * Plays the server's part for the gallery scenes. Its methods build protobuf records, and Tell
 * serialises them and feeds the bytes to NET.ParseServerMsg, so actors change along the same path
 * as with a real connection; Login is the exception and sets the player directly. Middle must be
 * set before Login or any arrival, as positions are counted from it. Actions on several actors go
 * through Broadcast, which packs them into one record.
 */
using System.Collections.Generic;
using System.Numerics;
using EnumerateUtility;
using Google.Protobuf;
using Message;
using Message.Gate.Protocol.GateC;
using Message.IdGenerator;
using NetWork;

namespace Gallery.Actors;

/// <summary>Says what a server would say, at the door where the network's records arrive.</summary>
sealed class Server
{
    /// <summary>
    /// Instance ids, by which later records and the registry refer to an actor. They are not the
    /// ids of hero or monster rows.
    /// </summary>
    public const int OwnId = 1, OtherId = 2, HeroId = 1000, Wolf = 10000, Boss = 10001;
    /// <summary>
    /// Uid is the player's own; the hero carries it as owner, while Other comes with 8.
    /// </summary>
    const int Uid = 7, Dizzy = 9, Blow = 5001;

    /// <summary>Where everybody stands around.</summary>
    public Vector2 Middle;

    /// <summary>
    /// Counts walks; its parity gives the direction.
    /// </summary>
    int turn;

    public void Login(int hero = 1002) => PLAYER.InitPlayer(new MSG_GC_CHARACTER_INFO
    {
        Uid = Uid, InstanceId = OwnId, HeroId = hero, Name = "裴惊鸿", Level = 10, Speed = 3.6f,
        PosX = Middle.X, PosY = Middle.Y, HP = Int64Type.Split(1000), MaxHP = Int64Type.Split(1000),
    });

    /// <summary>
    /// Same hero and name as Login has by default, so player and actor agree.
    /// </summary>
    public void Own() => Own(1002, "裴惊鸿");
    public void Own(int hero, string name) => Enter(OwnId, Uid, hero, name, Middle);

    public void Other() => Enter(OtherId, 8, 1005, "燕疏", Middle + new Vector2(2, 0));

    public void Hero() => Tell(new MSG_GC_HERO_ENTER_LIST
    {
        HeroList =
        {
            new MSG_ZGC_HERO_SIMPLE_INFO
            {
                InstanceId = HeroId, HeroId = 1003, OwnerUid = Uid, PosX = Middle.X - 2, PosY = Middle.Y - 1.4f, HP = Int64Type.Split(900), MaxHP = Int64Type.Split(1000),
                SoulRingYears = { 100, 1000, 10000 },
            },
        },
    });

    /// <summary>
    /// The boss stands apart from other monsters: with Middle at (15, 18) it comes to (20, 13), a
    /// wolf to (15, 15).
    /// </summary>
    public void Monster(int id, int row, bool isBorning = true) => Tell(new MSG_GC_MONSTER_ENTER_LIST
    {
        MonList =
        {
            new MSG_ZGC_MONSTER_SIMPLE_INFO
            {
                MonsterInfo = new()
                {
                    InstanceId = id, MonsterId = row, PosX = Middle.X + (id == Boss ? 5 : 0), PosY = Middle.Y - (id == Boss ? 5 : 3),
                    Angle = 180, Hp = 1000, MaxHp = 1000,
                },
                Borning = isBorning, BornTime = 1,
            },
        },
    });

    /// <summary>Those of the zone that come from the server.</summary>
    public void Villagers()
    {
        // Without the table an empty list is sent.
        var list = new MSG_ZGC_NPC_APPEAR();
        if (DataProperty.DataListManager.Inst.GetDataList("ZoneNPC") is { } table)
            foreach (var (id, row) in table)
                if (row.GetInt("ZoneId") == MapManager.Inst.ZoneID) list.NPCList.Add(new MSG_ZGC_NPC_INFO { InstanceId = 500 + id, ZoneNpcId = id });
        Tell(list);
    }

    /// <summary>There and back.</summary>
    public void Walk(IEnumerable<Actor> actors)
    {
        // The first call goes 3 up, the second 3 down, and so on. The counter is shared, so actors
        // that join between two calls start with whichever way is next.
        var way = turn++ % 2 == 0 ? 3 : -3;
        Broadcast(actors, actor => new() { Move = new()
        {
            InstanceId = actor.GetId(), PoxX = actor.Position.x, PoxY = actor.Position.y, DestPosX = actor.Position.x, DestPosY = actor.Position.y + way, Speed = 3.6f,
        } });
    }

    /// <summary>
    /// Everybody aims at the wolf's id, whoever casts; the skill's spot is one unit further in y.
    /// </summary>
    public void Cast(IEnumerable<Actor> actors, int skill = Blow) => Broadcast(actors, actor => new() { SkillStart = new()
    {
        CasterId = actor.GetId(), SkillId = skill, TargetId = Wolf, Success = (int)ErrorCode.Success, AngleY = 1,
        SkillPosX = actor.Position.x, SkillPosY = actor.Position.y + 1,
    } });

    /// <summary>
    /// With the wolf as striker, life is set to 700 at every call, so repeated strikes don't bring
    /// anyone lower.
    /// </summary>
    public void Strike(IEnumerable<int> ids) => Strike(ids, Wolf, Blow, 700);
    /// <summary>
    /// The life sent is absolute and not worked out from the damage of 125. Where the caster is
    /// among those struck, the hero strikes him instead, so nobody hits himself. Even ids take a
    /// critical hit: 2 and 1000 do, 1 and 10001 don't.
    /// </summary>
    public void Strike(IEnumerable<int> ids, int caster, int skill, int hp) => Broadcast(ids, id => new()
    {
        SkillEff = new()
        {
            CasterId = id == caster ? HeroId : caster, SkillId = skill,
            DamageList = { new MSG_ZGC_DAMAGE { TargetId = id, Damage = 125, Critical = id % 2 == 0 } },
        },
        Hp = new() { InstanceId = id, Hp = hp, MaxHp = 1000 },
    });

    public void Stun(IEnumerable<int> ids, bool begins) => Broadcast(ids, id => begins
        ? new() { AddBuff = new() { InstanceId = id, BuffId = Dizzy } }
        : new() { RemoveBuff = new() { InstanceId = id, BuffId = Dizzy } });

    public void RealBody(int id)
    {
        // The record carries times alone, so the flag is set on the actor's info beforehand;
        // without such an actor just the record goes out.
        if (CharacterManager.Inst.GetActorInfo(id) is { } info) info.inRealBody = true;
        Tell(new MSG_ZGC_REALBODY_TIME { InstanceId = id, OriginShapeTime = 4, DuringTime = 5 });
    }

    /// <summary>
    /// Hp is left out, and an unset protobuf number reads as 0, which is what makes them fall.
    /// </summary>
    public void Fall(IEnumerable<int> ids) => Broadcast(ids, id => new() { Hp = new() { InstanceId = id, MaxHp = 1000 } });

    /// <summary>
    /// The ids are copied into the record before it is sent, so the registry's own keys may be
    /// passed although handling it removes entries.
    /// </summary>
    public void Leave(IEnumerable<int> ids) => Tell(new MSG_GC_INSTANCES_REMOVE { InstanceIdList = { ids } });

    public static void Enter(int id, int uid, int hero, string name, Vector2 place) => Tell(new MSG_GC_CHARACTER_ENTER_LIST
    {
        CharacterList =
        {
            new MSG_GC_CHAR_SIMPLE_INFO
            {
                // The destination equals the position, so the newcomer stands still.
                Uid = uid, InstanceId = id, HeroId = hero, Name = name, Level = 10, PosX = place.X, PosY = place.Y, DestX = place.X, DestY = place.Y,
                Hp = 1000, MaxHp = 1000, Speed = 3.6f, IsVisable = true,
            },
        },
    });

    static void Broadcast<T>(IEnumerable<T> about, System.Func<T, MSG_GC_BROADCAST_INFO> entry)
    {
        // The sequence is read to its end before anything is sent, so handling the record can't
        // disturb it.
        var list = new MSG_GC_BROADCAST_LIST();
        foreach (var one in about) list.List.Add(entry(one));
        Tell(list);
    }

    static void Tell<T>(T record) where T : class, IRecord<T>
    {
        var (stream, body) = (NetMsgInStream.Get(), record.ToByteArray());
        stream.Reset(body, 0, body.Length);
        // The record's type alone selects the message number, so the parser finds the matching
        // handler.
        NET.ParseServerMsg(Id<T>.Value, stream);
    }
}
