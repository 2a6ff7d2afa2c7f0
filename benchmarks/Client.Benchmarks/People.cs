using BenchmarkDotNet.Attributes;
using Message;
using Message.Gate.Protocol.GateC;

namespace Client.Benchmarks;

/// <summary>200 heroes who walk, with bars and shadows: below 2 ms a frame without drawing, no garbage. One birth with weapon, soul and rings: below 1 ms.</summary>
[MemoryDiagnoser, ShortRunJob]
public class People
{
    const int Count = 200, Side = 20, Dungeon = 9002;

    int frame;

    static CharacterManager Registry => CharacterManager.Inst;

    [GlobalSetup]
    public void Start()
    {
        ClientOnMap.Prepare();
        MapManager.Inst.LoadMap(Dungeon);
        ClientOnMap.Enter(0, 0);
        for (var i = 0; i < Count; i++) Registry.BindHero(Record(1000 + i));
        for (var i = 0; i < Count * 10; i++) Frame();
    }

    /// <summary>Everybody goes to and fro; whoever turns was told to by a record.</summary>
    [Benchmark]
    public void Frame()
    {
        if (frame++ % 600 == 0) Turn(frame / 600 % 2 == 0 ? 1 : -1);
        ClientOnMap.Step();
    }

    [Benchmark]
    public void Birth()
    {
        Registry.BindHero(Record(5000));
        Registry.GetActorById(5000)!.BuildActor();
        Registry.RemoveActorById(5000);
    }

    static void Turn(int way)
    {
        foreach (var actor in Registry.ActorList.Values)
        {
            actor.GetHpFromPool();
            actor.Info.speed = 1;
            actor.SetupMovement(actor.Position.x, actor.Position.y, actor.Position.x + way * 10, actor.Position.y);
        }
    }

    static MSG_ZGC_HERO_SIMPLE_INFO Record(int id) => new()
    {
        InstanceId = id, HeroId = 1001 + id % 5, OwnerUid = ClientOnMap.Player, PosX = id % Side * 2, PosY = id % Count / Side * 2,
        HP = Int64Type.Split(900), MaxHP = Int64Type.Split(1000), SoulRingYears = { 100, 1000, 10000, 100, 1000 },
    };
}
