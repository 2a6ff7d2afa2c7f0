/*
 * Feeds the client random server records mixed with frames and zone changes, then checks that no
 * exception was logged and nothing remains. One Tell makes up a record, and the generic one turns
 * it into bytes and hands it to NET.ParseServerMsg. After the last record the ids are removed and
 * frames run on until effects have ended, so what Left and Listeners then find was forgotten.
 */
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using CustomEventSystem;
using Google.Protobuf;
using Message;
using Message.Gate.Protocol.GateC;

namespace Client.Tests;

/// <summary>Whatever a server says, and however long the frames are: nothing fails, and nobody stays behind.</summary>
public sealed class SoakTests
{
    const int Records = 300;

    // Own character, others, heroes, monsters, and one whom nobody knows.
    static readonly int[] ids = [1, 2, 3, 1000, 1001, 1002, 10000, 10001, 10002, 10003, 777];
    /// <summary>
    /// Two values that spoil arithmetic and two that are finite but far outside the usual 0 to 20.
    /// </summary>
    static readonly float[] senseless = [float.NaN, float.PositiveInfinity, -1e30f, 1e9f];

    [Theory]
    [InlineData(Field.Dungeon)]
    [InlineData(Field.Town)]
    public void Nobody_stays_behind(int zone)
    {
        for (var seed = 0; seed < 6; seed++)
        {
            using var field = new Field(zone);
            using var log = new Logged();
            NET.Init();
            // The same seed repeats the same records and frames. A draw that is added or moved
            // changes what follows it, so an old failing seed then no longer shows the same run.
            var random = new Random(seed);
            for (var i = 0; i < Records; i++)
            {
                Tell(random);
                // About one record in three is followed by a frame, so several often arrive within
                // one. The product of two draws stays below 1 and leans toward short frames.
                if (random.Next(3) == 0) Frame(random.NextSingle() * random.NextSingle());
                if (random.Next(100) == 0) ChangeZone(zone);
            }
            // Names every id that Tell can pick, whether it entered or not, with 777 and the own
            // character among them.
            Tell(new MSG_GC_INSTANCES_REMOVE { InstanceIdList = { ids } });
            // Longer than any effect lasts.
            for (var i = 0; i < 100; i++) Frame(0.2f);
            Assert.DoesNotContain(log.Lines, static line => line.Contains("Exception"));
            // The seed stands on both sides, so equality rests on Left alone, while the message of
            // a failure names the seed and the leftovers.
            Assert.Equal($"seed {seed}: ", $"seed {seed}: {string.Join(", ", Left())}");
            Assert.Empty(Listeners());
        }
    }

    static IEnumerable<string> Left()
    {
        foreach (var node in (Transform[])[Field.Registry.ActorsNode, TitleManager.ActorTitleNode, UGUIRoot.Inst.RootContainer])
            for (var i = 0; i < node.ChildCount; i++) yield return $"{node.Name}/{node.Child(i).Name}";
        // An enabled component marks a pooled object that was not given back.
        foreach (var pooled in Objects.FindComponents<RecycleObjectComponent>(true))
            if (pooled.Enabled) yield return pooled.Object.Path;
    }

    static void Frame(float seconds)
    {
        // The registry comes first, so what it builds or removes is in place when the engine's
        // frame runs.
        Field.Registry.OnProcess(seconds);
        FrameLoop.Step(seconds);
    }

    static void ChangeZone(int zone)
    {
        // The old zone is emptied before the map changes. Leaving drops the own character too, so
        // it is bound again before OnEnterZone.
        Field.Registry.OnLeaveZone();
        Field.Registry.ClearQueue();
        UI.ClearTitle();
        GameObjectPoolManager.Inst.ClearPool(PoolType.EFFECT_POOL);
        MapManager.Inst.LoadMap(zone);
        Field.Registry.BindPlayer(PLAYER.CurrentActorInfo);
        Field.Registry.OnEnterZone();
    }

    static void Tell(Random random)
    {
        // Ids are picked without regard to the kind of record: a hero may enter under a monster's
        // id, and a move may come for someone absent.
        int id = Pick(random, ids), other = Pick(random, ids);
        float x = Number(random), y = Number(random), speed = random.Next(4) == 0 ? 0 : Number(random) / 4;
        long hp = random.Next(-5, 100);
        // The bound is exclusive, so 17 has to grow with a new case. Moves hold two numbers, 6 and
        // 7, and come up twice as often as the others.
        switch (random.Next(17))
        {
            // Id 1 carries uid 7 and the others 100 + id, so player 2 has 102. The heroes below
            // pick their owner from 7, 102 and 0: the own character, player 2 or neither.
            case 0: Tell(new MSG_GC_CHARACTER_ENTER_LIST { CharacterList = { new MSG_GC_CHAR_SIMPLE_INFO { Uid = id == 1 ? 7 : 100 + id, InstanceId = id, HeroId = Pick(random, 1001, 1004, 5), PosX = x, PosY = y, DestX = y, DestY = x, Speed = speed, Hp = hp, MaxHp = 100, IsVisable = random.Next(5) > 0, GodType = random.Next(10) == 0 ? 9 : 0 } } }); break;
            case 1: Tell(new MSG_GC_HERO_ENTER_LIST { HeroList = { new MSG_ZGC_HERO_SIMPLE_INFO { InstanceId = id, HeroId = Pick(random, 1001, 1002, 1003, 1005, 5), OwnerUid = Pick(random, 7, 102, 0), PosX = x, PosY = y, DestX = y, DestY = x, Speed = speed, HP = Int64Type.Split(hp), MaxHP = Int64Type.Split(100), SoulRingYears = { 100, 100000 } } } }); break;
            case 2: Tell(new MSG_GC_MONSTER_ENTER_LIST { MonList = { new MSG_ZGC_MONSTER_SIMPLE_INFO { MonsterInfo = new() { InstanceId = id, MonsterId = Pick(random, 101, 102, 111, 5), PosX = x, PosY = y, Hp = hp, MaxHp = 100 }, DestX = y, DestY = x, Speed = speed, Borning = random.Next(2) == 0 } } }); break;
            case 3: Broadcast(new() { CharLeave = new() { InstanceIdList = { id } } }); break;
            case 4: Broadcast(new() { HeroLeave = new() { InstanceIdList = { id } } }); break;
            case 5: Broadcast(new() { MonsterLeave = new() { InstanceIdList = { [id] = random.Next(2) == 0 } } }); break;
            case 6 or 7: Tell(new MSG_GC_FieldObject_MOVE { InstanceId = id, PoxX = x, PoxY = y, DestPosX = y, DestPosY = x, Speed = speed }); break;
            case 8: Broadcast(new() { Stop = new() { InstanceId = id, PoxX = x, PoxY = y } }); break;
            case 9: Broadcast(new() { AddBuff = new() { InstanceId = id, BuffId = Buff(random) }, RemoveBuff = new() { InstanceId = other, BuffId = Buff(random) } }); break;
            case 10: Tell(new MSG_ZGC_MARK { InstanceId = id, MarkId = random.Next(6), Count = random.Next(-1, 4) }); break;
            case 11: Tell(new MSG_ZGC_DAMAGE { TargetId = id, Damage = hp, Critical = random.Next(3) == 0, Dodge = random.Next(5) == 0, DamageType = random.Next(8), ExtraDamage = random.Next(-3, 9) }); break;
            case 12: Broadcast(new() { Hp = new() { InstanceId = id, Hp = hp, MaxHp = 100, ShieldHp = random.Next(9), ShieldMaxHp = 9 } }); break;
            case 13: Tell(new MSG_ZGC_HATE_INFO { OwnerInstanceId = id, OldTargetInstanceId = other, NewTargetInstanceId = Pick(random, ids) }); break;
            case 14: Tell(new MSG_ZGC_REALBODY_TIME { InstanceId = id, OriginShapeTime = Number(random) / 9, DuringTime = Number(random) / 9 }); break;
            case 15: Tell(new MSG_ZGC_SKILL_ALARM { CasterId = id, SkillId = Skill(random), TargetId = other }); break;
            // Start and effect travel in one broadcast but draw their skills apart, so an effect
            // may belong to a skill that didn't start.
            case 16: Broadcast(new()
            {
                SkillStart = new() { CasterId = id, SkillId = Skill(random), TargetId = other, Success = (int)ErrorCode.Success, AngleX = x, AngleY = y },
                SkillEff = new() { CasterId = id, SkillId = Skill(random), DamageList = { new MSG_ZGC_DAMAGE { TargetId = other, Damage = hp } } },
            }); break;
        }
        // Written straight into the record, with no message to announce it; ids without a record
        // are skipped.
        if (Field.Registry.GetActorInfo(id) is { } info) info.inRealBody = random.Next(4) == 0;
    }

    static void Broadcast(MSG_GC_BROADCAST_INFO info) => Tell(new MSG_GC_BROADCAST_LIST { List = { info } });

    static void Tell<T>(T record) where T : class, IRecord<T>
    {
        // The record goes through bytes and the parser, as network data does. The message id comes
        // from the static type T, so callers must pass the concrete record type.
        var stream = NetWork.NetMsgInStream.Get();
        var body = record.ToByteArray();
        stream.Reset(body, 0, body.Length);
        Assert.True(NET.ParseServerMsg(Message.IdGenerator.Id<T>.Value, stream));
    }

    /// <summary>
    /// Takes the ids of the loaded table, so a Field must exist first; 5 is added whether the table
    /// has it or not.
    /// </summary>
    static int Buff(Random random) => Pick(random, [.. DataListManager.Inst.GetDataList("Buff")!.AllData.Keys, 5]);
    static int Skill(Random random) => Pick(random, [.. DataListManager.Inst.GetDataList("Skill")!.AllData.Keys, 5]);
    static float Number(Random random) => random.Next(50) == 0 ? senseless[random.Next(senseless.Length)] : random.NextSingle() * 20;
    /// <summary>
    /// The list must not be empty: Next(0) gives 0, and the index would fail.
    /// </summary>
    static int Pick(Random random, params int[] from) => from[random.Next(from.Length)];

    // Those of objects that are gone.
    static IEnumerable<string> Listeners()
    {
        // The private field is found by its name in a string, so renaming it breaks this at run
        // time and not when compiling.
        var all = (Dictionary<string, CustomEventListener>)typeof(EventManager).GetField("eventListenerDict", BindingFlags.Static | BindingFlags.NonPublic)!.GetValue(null)!;
        // An event without handlers has a null OnEvent, and a static handler has no target;
        // neither counts.
        return all.Where(entry => entry.Value.OnEvent?.GetInvocationList().Any(static call => call.Target is EngineObject { IsDestroyed: true }) == true).Select(static entry => entry.Key);
    }
}
