/*
 * Fills the town with 200 standing people and measures path finding, a tap on a person, and frames
 * with a still or a moving camera. Start prepares the client, loads map and scene, picks random
 * ways over walkable cells, adds the player and the people, and lets them settle. Then it looks
 * for a point on the screen where a tap hits somebody. The benchmarks share that state: both
 * searches use the same ways, and both frame measurements the same crowd.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using BenchmarkDotNet.Attributes;
using CommonUtility;
using Message;
using Message.Gate.Protocol.GateC;
using Platform.Core;
using Platform.Devices;
using Platform.Files;

namespace Client.Benchmarks;

/// <summary>
/// 200 people in town. A way: at most half the time of the plain search. A tap: below 20 µs, no garbage but its message.
/// A frame in which the camera moves takes below 0.5 ms more than one in which it stands: that is what the names cost.
/// </summary>
[MemoryDiagnoser, InProcess, WarmupCount(2), IterationCount(4)]
public class Town
{
    const int Zone = 1001, Count = 200, Size = 32, Ways = 50;

    readonly List<GridPos> path = [];
    readonly (Vec2 From, Vec2 To)[] ways = new (Vec2, Vec2)[Ways];
    PlainAStar plain = null!;
    Transform eye = null!;
    Vector3 place, finger;
    int frame;

    [GlobalSetup]
    public void Start()
    {
        ClientOnMap.Prepare();
        Objects.Copy(Resources.Load<SceneObject>("Scene/Common/Cameras")!);
        MapManager.Inst.LoadMap(Zone);
        MapManager.Inst.LoadMapGrid();
        Objects.Copy(Resources.Load<SceneObject>("Scene/Town/Town")!).Transform.Position = new(15, 0, 15);
        MapManager.Inst.OnEnterZone();
        FrameLoop.Step(ClientOnMap.Delta);
        CameraController.Inst.UsePVECamera();
        SettingConfig.InitConfig();
        // All three limits are raised to the size of the crowd, as the check below expects 200
        // visible people.
        SettingConfig.PlayerShownHigh = SettingConfig.PlayerShownMedium = SettingConfig.PlayerShownLow = Count;
        List<GridPos> cells = [];
        for (var x = 0; x < Size; x++)
            for (var y = 0; y < Size; y++)
                if (MapManager.Inst.IsWalkableAt(x, y)) cells.Add(new(x, y));
        plain = new(new(cells), Size);
        // The fixed seed gives the same ways and places in each run, as long as the order of the
        // Pick calls stays: first the ways, then the people.
        Random chance = new(7);
        for (var i = 0; i < Ways; i++) ways[i] = (Pick(), Pick());
        ClientOnMap.Enter(15, 18);
        for (var i = 1; i <= Count; i++)
        {
            var at = Pick();
            CharacterManager.Inst.BindCharacter(new MSG_GC_CHAR_SIMPLE_INFO
            {
                Uid = i, InstanceId = i, HeroId = 1001 + i % 5, Name = $"行人{i}", PosX = at.x, PosY = at.y, DestX = at.x, DestY = at.y, Hp = 1, MaxHp = 1, Speed = 3, IsVisable = true,
            });
            CharacterManager.Inst.CheckLimitToShowPC(i, false);
        }
        // 1000 steps, nearly 17 simulated seconds, before anything is looked up on the screen.
        for (var i = 0; i < Count * 5; i++) ClientOnMap.Step();
        eye = CameraController.Inst.zoneCamera.mainCamera.Transform;
        place = eye.LocalPosition;
        var lens = CameraController.Inst.zoneCamera.mainCamera;
        var people = CharacterManager.Inst.ActorList.Values.Where(static actor => actor.IsCreatedModel() && actor.Object.ActiveInHierarchy).ToList();
        // Aims one unit above each actor's position and takes the point nearest to the middle of
        // the screen. Points with Z of zero or less get the greatest distance, so they lose to any
        // in front of the lens.
        finger = people.Select(actor => lens.WorldToScreen(actor.Transform.Position + Vector3.UnitY))
            .MinBy(static at => at.Z <= 0 ? float.MaxValue : Vector2.Distance(new(at.X, at.Y), new Vector2(Screen.Width, Screen.Height) / 2));
        Tap();
        // The trial tap must have chosen a target; otherwise Tap would measure a touch that hits
        // nobody.
        if (people.Count < Count || PLAYER.inputTargetActor == null) throw new InvalidOperationException("The town isn't as it should be");

        // The pattern "is var" matches whatever it gets and only names the cell, so the null
        // branch is never taken.
        Vec2 Pick() => cells[chance.Next(cells.Count)] is var cell ? new(cell.x, cell.y) : null!;
    }

    /// <summary>
    /// One call searches all 50 ways; the library divides by that number and reports the time of
    /// one.
    /// </summary>
    [Benchmark(OperationsPerInvoke = Ways)]
    public int PlainWay()
    {
        var length = 0;
        // The ways hold whole cell coordinates, so the casts lose nothing. A way that isn't found
        // adds 0, and the one path list is used again for each search.
        foreach (var (from, to) in ways) length += plain.FindPath(new((int)from.x, (int)from.y), new((int)to.x, (int)to.y), path) ? path.Count : 0;
        return length;
    }

    [Benchmark(OperationsPerInvoke = Ways)]
    public int Way()
    {
        var length = 0;
        foreach (var (from, to) in ways) length += MapManager.Inst.GetPath(from, to)!.Length;
        return length;
    }

    [Benchmark]
    public void Tap() => InputManager.Inst.ProcessTouch(new() { Type = TouchType.Up, Position = finger });

    [Benchmark] public void Standing() => ClientOnMap.Step();

    [Benchmark]
    public void Moving()
    {
        // The sine keeps the camera within 0.01 of its first place, so it moves nearly every frame
        // and never drifts away from the crowd.
        eye.LocalPosition = place + new Vector3(MathF.Sin(frame++ * .1f) * .01f, 0, 0);
        ClientOnMap.Step();
    }
}
