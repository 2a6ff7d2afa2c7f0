using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using CustomEventSystem;
using Gallery.Actors;
using Gallery.Basics;
using Looks;
using Message.Gate.Protocol.GateC;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Interface;

namespace Gallery.World;

/// <summary>The town as the player knows it: one walks by stick, mouse and keys, taps on people and statues, and zooms.</summary>
public sealed class Walk : GalleryScene
{
    const int Town = 1001;
    /// <summary>
    /// Eight ways, four straight and four diagonal; Steer picks one by its index.
    /// </summary>
    static readonly Key[][] ways = [[Key.W], [Key.A], [Key.S], [Key.D], [Key.W, Key.A], [Key.W, Key.D], [Key.S, Key.A], [Key.S, Key.D]];

    readonly Server server = new() { Middle = new(15, 18) };
    readonly List<Actor> people = [];
    WalkWatch watch = null!;
    object? statue;

    public override string Title => "行走 · a walk through the town";

    static Vector2 Middle => new Vector2(Screen.Width, Screen.Height) / 2;

    protected override void Build()
    {
        ReadTables();
        foreach (var path in (string[])["UI/Root", "UI/RootOverlay", "Scene/Common/Cameras"]) Objects.Copy(Resources.Load<SceneObject>(path)!);
        SettingConfig.InitConfig();
        UI.InitScene();
        UIManager.Inst.Init();
        NET.Init();
        Engine.AnimDic.Init();
        // Keeps whatever the event carries, for the last check in Choose to look at.
        EventManager.AddListener(EventConst.UI_SELECT_CAMP_LEADER_STATUE, chosen => statue = chosen);
        var town = Scenes.Load("Zone/town", add: true);
        WaitUntil("the town is there", () => town.Done);
        Do("enter it", Enter);
        // Enter asks for 14 passers-by at most and leaves out those on blocked cells, so the count
        // is a lower bound. Meet copies the list only once and must not run before this.
        WaitUntil("all have come", static () => CharacterManager.Inst.ActorList.Count > 10 && CharacterManager.Inst.ActorList.Values.All(static actor => actor.IsCreatedModel()));
        Do("meet them", Meet);
        Steer();
        Choose();
        Do("let the player walk on", () => PLAYER.SetJoyStickEnable(true));
    }

    void Steer()
    {
        for (var i = 0; i < 24; i++)
        {
            // All lambdas of a for loop share its variable and would see 24 when they run; the
            // copy keeps the number of this turn.
            var turn = i;
            // Two turns of three use keys. A chance of .5 gives a hold of 20 + 30 = 50 and index
            // 4, which is W with A.
            if (i % 3 < 2) Do("walk by keys", () => Hand.Hold(20 + (int)(Noise.Chance(turn, 1) * 60), ways[(int)(Noise.Chance(turn, 2) * ways.Length)]));
            else
            {
                Do("walk by mouse", () =>
                {
                    // Any direction of the full circle. A chance of .25 gives cosine 0 and sine 1,
                    // so the pull goes from 100 below the middle to 20 above it.
                    var (sin, cos) = MathF.SinCos(Noise.Chance(turn, 3) * 2 * MathF.PI);
                    var from = Middle - new Vector2(0, 100);
                    Hand.Pull(from, from + new Vector2(cos, sin) * 120, 30);
                });
            }
        }
        Check("it went far", () => watch.Way > 20);
        // WalkWatch counts only frames in which the player stands still, so crossing a blocked
        // cell is not noticed here.
        Check("nobody ended up on a blocked cell", () => watch.Strayed == 0);
        Check("the server heard of it at least every 0.3 s", () => watch.LongestSilence <= .3f);
    }

    void Choose()
    {
        // Read while the steps are being queued, so the cameras must have been copied by then.
        var eye = CameraController.Inst.zoneCamera.mainCamera;
        Do("stand before the gate", () =>
        {
            NET.GAME_REQ.ResetPoint();
            Stand(PLAYER.CurrentActor!, 18, 12);
            Stand(people[0], 20, 13);
        });
        // Pixel depends on where the camera is, so the taps wait until it has come near.
        WaitUntil("the camera has followed", () => Vector3.Distance(eye.Transform.Parent!.Position, PLAYER.CurrentActor!.Transform.Position) < 3);
        for (var look = 0; look < 360; look += 45)
        {
            var angle = look;
            Do($"he looks towards {angle} degrees", () =>
            {
                // Cleared before each tap; otherwise the check would pass on the choice made in
                // the turn before.
                PLAYER.inputTargetActor = null;
                people[0].Transform.EulerAngles = new(0, angle, 0);
            });
            Do("tap on his head", () => Hand.Click(Pixel(people[0].Transform.Position + Vector3.UnitY * 1.65f)));
            Check("he is chosen", () => PLAYER.inputTargetActor == people[0]);
        }
        Do("tap on him behind a full screen", () =>
        {
            PLAYER.inputTargetActor = null;
            CameraController.Inst.zoneCamera.SetActiveCameras(false);
            Hand.Click(Pixel(people[0].Transform.Position + Vector3.UnitY));
        });
        Check("nobody is chosen", static () => PLAYER.inputTargetActor == null);
        Do("back to the town", static () => CameraController.Inst.zoneCamera.SetActiveCameras(true));
        Do("tap on a statue", () => Hand.Click(Pixel(Statue().Transform.Position + Vector3.UnitY)));
        Check("it is chosen", () => statue is WorshipShowData);

        Vector2 Pixel(Vector3 point)
        {
            var pixel = eye.WorldToScreen(point);
            return new(pixel.X, pixel.Y);
        }
        // Of all statues the one nearest to the middle of the screen, as seen when the step runs.
        CampLeaderStatue Statue() => Objects.FindComponents<CampLeaderStatue>().MinBy(s => Vector2.Distance(Pixel(s.Transform.Position), Middle))!;
    }

    void Enter()
    {
        MapManager.Inst.LoadMap(Town);
        // The test for blocked cells below needs this grid.
        MapManager.Inst.LoadMapGrid();
        MapManager.Inst.OnEnterZone();
        CameraController.Inst.UsePVECamera();
        server.Login();
        CharacterManager.Inst.SetWork(true);
        CharacterManager.Inst.OnEnterZone();
        server.Own();
        for (var i = 0; i < 14; i++)
        {
            // Rows of four, each place shifted by chance. Division is by whole numbers: i = 6 is
            // column 2 in row 1 and starts from (16.6, 12.4).
            Vector2 place = new(8 + i % 4 * 4.3f + Noise.Chance(i, 5), 8 + i / 4 * 4.4f + Noise.Chance(i, 6));
            if (MapManager.Inst.IsWalkable(new(place.X, 0, place.Y))) Server.Enter(10 + i, 10 + i, 1001 + i % 5, $"行人{i + 1}", place);
        }
        // Ranks 1 to 3 for each of two camps: i = 4 is rank 2 in camp 2 with hero 1002.
        CampWorshipManager.SetCampWorshipShowData([.. Enumerable.Range(0, 6).Select(static i => new WORSHIP_SHOW_MODEL
        {
            PcUid = 100 + i, Name = "榜首", Rank = i % 3 + 1, Camp = i / 3 + 1, HeroId = 1001 + i % 3,
        })]);
        EventManager.Dispatch(EventConst.PANEL_LOADING_FINISHED);
        _ = InputManager.Inst;
        PLAYER.SetJoyStickEnable(true);
        new SceneObject("Frames").Add<EachFrame>().Show = static () =>
        {
            NET.GAME_REQ.Process(Time.Delta);
            CharacterManager.Inst.OnProcess(Time.Delta);
        };
    }

    void Meet()
    {
        // The wait before this step lets through more than 10 actors, so people[0], which Choose
        // uses, exists.
        people.AddRange(CharacterManager.Inst.ActorList.Values.Where(static actor => !actor.IsMyActor));
        watch = new SceneObject("Watch").Add<WalkWatch>();
        TownMap.Add(PLAYER.CurrentActor!, people);
    }

    /// <summary>
    /// Here y is the world's z. Both cPos and dPos get the place before BindPosition, so that
    /// neither keeps an old one.
    /// </summary>
    static void Stand(Actor actor, float x, float y)
    {
        (actor.Info.cPos.x, actor.Info.cPos.y) = (actor.Info.dPos.x, actor.Info.dPos.y) = (x, y);
        actor.BindPosition(true, true);
    }
}
