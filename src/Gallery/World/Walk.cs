using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using CustomEventSystem;
using EnumerateUtility;
using Gallery.Basics;
using Looks;
using Message.Gate.Protocol.GateC;
using Platform.Animation;
using Platform.Collisions;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Interface;

namespace Gallery.World;

/// <summary>The town as the player knows it: one walks by stick, mouse and keys, taps on people and statues, and zooms.</summary>
public sealed class Walk : GalleryScene
{
    const int Town = 1001;
    static readonly string[] bodies = ["Guardian", "BladeDancer", "Lancer", "Scribe", "Archer"];
    static readonly Key[][] ways = [[Key.W], [Key.A], [Key.S], [Key.D], [Key.W, Key.A], [Key.W, Key.D], [Key.S, Key.A], [Key.S, Key.D]];

    readonly List<Actor> people = [];
    Walker walker = null!;
    object? statue;

    public override string Title => "行走 · a walk through the town";

    static Vector2 Middle => new Vector2(Screen.Width, Screen.Height) / 2;

    protected override void Build()
    {
        _ = new SceneObject("Managers", new SceneObject("GameManager").Transform);
        foreach (var path in (string[])["UI/Root", "UI/RootOverlay", "Scene/Common/Cameras"]) Objects.Copy(Resources.Load<SceneObject>(path)!);
        ResManager.Inst.InitResData();
        SettingConfig.InitConfig();
        UI.InitScene();
        UIManager.Inst.Init();
        EventManager.AddListener(EventConst.UI_SELECT_CAMP_LEADER_STATUE, chosen => statue = chosen);
        var town = Scenes.Load("Zone/town", add: true);
        WaitUntil("the town is there", () => town.Done);
        Do("enter it", Enter);
        Steer();
        Choose();
        Do("let the player walk on", () => PLAYER.SetJoyStickEnable(true));
    }

    void Steer()
    {
        for (var i = 0; i < 24; i++)
        {
            var turn = i;
            if (i % 3 < 2) Do("walk by keys", () => Hand.Hold(20 + (int)(Noise.Chance(turn, 1) * 60), ways[(int)(Noise.Chance(turn, 2) * ways.Length)]));
            else
            {
                Do("walk by mouse", () =>
                {
                    var (sin, cos) = MathF.SinCos(Noise.Chance(turn, 3) * 2 * MathF.PI);
                    var from = Middle - new Vector2(0, 100);
                    Hand.Pull(from, from + new Vector2(cos, sin) * 120, 30);
                });
            }
        }
        Check("it went far", () => walker.Way > 20);
        Check("nobody ended up on a blocked cell", () => walker.Strayed == 0);
        Check("the server heard of it at least every 0.3 s", () => walker.LongestSilence <= .3f);
    }

    void Choose()
    {
        var eye = CameraController.Inst.zoneCamera.mainCamera;
        Do("stand before the gate", () =>
        {
            NET.GAME_REQ.ResetPoint();
            walker.Stand(new(18, 0, 12));
            people[0].Transform.Position = new(20, 0, 13);
        });
        WaitUntil("the camera has followed", () => Vector3.Distance(eye.Transform.Parent!.Position, walker.Transform.Position) < 3);
        Do("tap on somebody", () => Hand.Click(Pixel(people[0].Transform.Position + Vector3.UnitY)));
        Check("he is chosen", () => PLAYER.inputTargetActor == people[0]);
        Do("tap on a statue", () => Hand.Click(Pixel(Statue().Transform.Position + Vector3.UnitY)));
        Check("it is chosen", () => statue is WorshipShowData);

        Vector2 Pixel(Vector3 point) => eye.WorldToScreen(point) is var p ? new(p.X, p.Y) : default;
        CampLeaderStatue Statue() => Objects.FindComponents<CampLeaderStatue>().MinBy(s => Vector2.Distance(Pixel(s.Transform.Position), Middle))!;
    }

    void Enter()
    {
        MapManager.Inst.LoadMap(Town);
        MapManager.Inst.LoadMapGrid();
        MapManager.Inst.OnEnterZone();
        CameraController.Inst.UsePVECamera();
        PLAYER.InitPlayer(new ActorInfo { id = 1, uid = 1, name = "你", type = ActorType.PC });
        PLAYER.CurrentActorInfo.speed = 3.4f;
        walker = Add<Walker>(PLAYER.CurrentActorInfo, 0, new(15, 0, 18));
        walker.Stand(new(15, 0, 18));
        CameraController.Inst.zoneCamera.Init(walker.Transform);
        for (var i = 0; i < 14; i++)
        {
            Vector3 place = new(8 + i % 4 * 4.3f + Noise.Chance(i, 5), 0, 8 + i / 4 * 4.4f + Noise.Chance(i, 6));
            if (MapManager.Inst.IsWalkable(place)) people.Add(Add<PCActor>(new PlayerInfo(new ActorInfo { id = 10 + i, uid = 10 + i, name = $"行人{i + 1}", type = ActorType.PC }), i, place));
        }
        CampWorshipManager.SetCampWorshipShowData([.. Enumerable.Range(0, 6).Select(static i => new WORSHIP_SHOW_MODEL { PcUid = 100 + i, Name = "榜首", Rank = i % 3 + 1, Camp = i / 3 + 1, HeroId = 1001 + i % 3 })]);
        EventManager.Dispatch(EventConst.PANEL_LOADING_FINISHED);
        _ = InputManager.Inst;
        PLAYER.SetJoyStickEnable(true);
        new SceneObject("Reports").Add<EachFrame>().Show = () =>
        {
            NET.GAME_REQ.Process(Time.Delta);
            walker.mTitleManager!.BindPosition(walker.Transform.Position);
        };
        TownMap.Add(walker, people);
    }

    static T Add<T>(ActorInfo info, int body, Vector3 place) where T : PCActor
    {
        var root = new SceneObject(info.name);
        var actor = root.Add<T>();
        actor.Info = info;
        root.Transform.Position = place;
        root.Transform.EulerAngles = new(0, info.id * 70, 0);
        var path = $"Character/Hero/{bodies[body % bodies.Length]}/{bodies[body % bodies.Length]}";
        var model = Objects.Copy(Resources.Load<SceneObject>(path)!, root.Transform);
        FarShape.Add(model, Resources.Load<SceneObject>(path + "_Far"));
        model.Get<AnimController>()!.Play("std", 0, Noise.Chance(info.id, 4));
        actor.mObject = model;
        var touched = new SceneObject("collider", root.Transform) { Layer = CameraLayer.ACTOR_LAYER }.Add<BoxCollider>();
        (touched.Center, touched.Size) = (Vector3.UnitY, new(1, 2, .9f));
        var title = OBJ.CreateUIObject("UI/Widget/PlayerHud/TitleManager", TitleManager.ActorTitleNode, true)!.Get<TitleManager>()!;
        actor.mTitleManager = title;
        title.Init(actor, 0, 2.4f);
        title.BindPosition(place);
        title.CreateTitle(TitleType.Title_PC);
        CharacterManager.Inst.ActorList[info.id] = actor;
        return actor;
    }
}
