/*
 * Moves two actors along a recorded way so that the battle camera can be watched and checked
 * without a real battle. Build queues the loading, then Enter, which creates the actors and hangs
 * up a callback that runs Walk and Judge for each picture. Look, Shake and Shoot queue their steps
 * while this goes on. Judge gathers the widest turn of the view in one field, which is checked
 * before the battle is left; steps that may make the view leap go through Cut.
 */
using System;
using System.Numerics;
using CustomEventSystem;
using Engine;
using Gallery.Basics;
using Platform.Animation;
using Platform.Core;
using Platform.Devices;
using Platform.Files;
using Platform.Graphics;
using Platform.Interface;

namespace Gallery.World;

/// <summary>The camera of battles on the ways of a hero and his enemies as a battle has recorded them.</summary>
public sealed class BattleCamera : GalleryScene
{
    const int Dungeon = 9002, GreatSkill = 2, LastBlow = 3;
    /// <summary>Degrees from one picture to the next, unless there is a cut.</summary>
    const float MostTurn = 8;

    // Second, then x and z of the hero and of his enemy.
    static readonly (float Second, Vector2 Hero, Vector2 Foe)[] way =
    [
        (0, new(10.6f, 11.1f), new(6.8f, 11.6f)), (2, new(10.6f, 10.6f), new(6.9f, 11.2f)), (5, new(10.1f, 10.4f), new(7.2f, 11.2f)),
        (8, new(10.1f, 10.4f), new(6, 11.6f)), (13, new(10.2f, 10.2f), new(7.1f, 11.4f)), (15, new(10.2f, 10.2f), new(8.7f, 11)),
        (18, new(10, 10.3f), new(4.3f, 10.5f)), (24, new(9.9f, 10.3f), new(6.7f, 10.5f)), (27, new(9.4f, 10.3f), new(7.3f, 10.6f)),
        (30, new(9.4f, 10.3f), new(4, 8.5f)), (33, new(8, 9.4f), new(4, 8.5f)), (34, new(8.4f, 9.2f), new(5.1f, 8.7f)),
        (35, new(8.6f, 8.9f), new(5.2f, 8.7f)), (50, new(8.9f, 8.9f), new(5, 8.5f)),
    ];

    /// <summary>
    /// Null until the step Enter has run, so only steps queued after it may use them.
    /// </summary>
    PCActor hero = null!, foe = null!;
    /// <summary>
    /// Where the camera looked in the last picture; null means that the next picture is not
    /// compared with anything.
    /// </summary>
    Vector3? seen;
    float begun, widest;

    public override string Title => "战斗镜头 · the camera of battles";

    static BattleCameraController Eye => CameraController.Inst.battleCamera;

    protected override void Build()
    {
        ReadTables();
        SettingConfig.InitConfig();
        foreach (var path in (string[])["UI/Root", "UI/RootOverlay", "Scene/Common/Cameras"]) Objects.Copy(Resources.Load<SceneObject>(path)!);
        UI.InitScene();
        UIManager.Inst.Init();
        // The scene is not there yet when this returns, hence the wait for Done before Enter.
        var arena = Scenes.Load("Zone/arena", add: true);
        WaitUntil("the arena is there", () => arena.Done);
        Do("enter it", Enter);
        Rest(1);
        Do("begin to fight", () => Eye.OnBattleStart(true));
        Rest(3);
        Check("the hero is in the middle", () => IsSeen(hero, .25f));
        Look();
        Shake();
        Shoot();
        // Covers every picture since Enter. The two steps after it are no longer judged.
        Check("the view never jumped", () => widest <= MostTurn);
        Do("leave the battle", () => Cut(Eye.ResetCameraState));
        Do("enter it again", () => Cut(() => Eye.Init(hero.Transform)));
    }

    void Look()
    {
        Do("come nearer", () => Hand.Wheel(new Vector2(Screen.Width, Screen.Height) / 2, -1));
        Rest(1);
        // The limits 10 and 12 lie apart, so a distance that stays the same cannot pass both this
        // check and the next.
        Check("he is larger", () => Distance() < 10);
        Do("go back", () => Hand.Wheel(new Vector2(Screen.Width, Screen.Height) / 2, 1));
        Rest(1);
        Check("he is smaller", () => Distance() > 12);
        Do("turn the view", () => Hand.Pull(Hand.CenterOf(Eye.joystickRotate), Hand.CenterOf(Eye.joystickRotate) + new Vector2(150, -40), 40));
        Rest(1);
        Do("stay in one place", () => EventManager.Dispatch(EventConst.CHANGE_TO_FIXED_POSITION_CAMREA));
        Rest(4);
        // A wider border than for the hero alone: the fixed view has to hold both fighters, not to
        // centre one.
        Check("both are in view", () => IsSeen(hero, .45f) && IsSeen(foe, .45f));
        Do("follow again", () => EventManager.Dispatch(EventConst.CHANGE_TO_DEFAULT_CAMREA));
        Rest(4);
    }

    void Shake()
    {
        foreach (var kind in (CameraShakeType[])[CameraShakeType.RANDOM, CameraShakeType.FIXED])
        {
            Do($"shake: {kind}", () => Eye.BeginShake(kind, 2));
            Rest(1);
            // Local positions are compared, since the camera goes on following the hero and has no
            // fixed place in the world to come back to.
            Check("the camera is back at rest", () =>
                Vector3.Distance(Eye.mainCamera.Transform.LocalPosition, Eye.mainCameraRef.Transform.LocalPosition) < .001f);
        }
    }

    void Shoot()
    {
        // Only the start of the shot may leap. Its course and the way back to the hero are judged
        // like everything else.
        Do("a great skill", () => Cut(() => Eye.StartCameraAnim(hero.Object, GreatSkill, null, false)));
        WaitUntil("its shot is over", () => !Eye.IsPlayingCameraAnim());
        Rest(2.5f);
        Check("the hero is in the middle", () => IsSeen(hero, .25f));
        Do("the last blow", () => Cut(() =>
        {
            Eye.StartCameraAnim(foe.Object, LastBlow, null, false);
            // Keeps the camera from going back to the hero by itself, which the check on the foe
            // below relies on.
            Eye.SetAutoTransition(false);
        }));
        WaitUntil("its shot is over", () => !Eye.IsPlayingCameraAnim());
        Rest(.5f);
        Check("the camera stays with the fallen", () => IsSeen(foe, .25f));
    }

    void Enter()
    {
        MapManager.Inst.LoadMap(Dungeon);
        MapManager.Inst.OnEnterZone();
        CameraController.Inst.UsePVPCamera();
        Eye.joystickRotate = Objects.FindComponents<JoystickRotate>(true)[0];
        Eye.joystickRotate.SetJoyStickActive(true);
        hero = Add(1, "Character/Hero/Guardian/Guardian");
        foe = Add(2, "Character/Monster/InkWolf/InkWolf");
        // The key is the id that he was given above.
        CharacterManager.Inst.GetMyHeroActors()[1] = hero;
        begun = Time.Now;
        // Needs begun, and comes before Init so that the camera starts with both actors on their
        // way and not at the origin.
        Walk();
        Eye.Init(hero.Transform);
        new SceneObject("Ways").Add<EachFrame>().Show = () =>
        {
            Walk();
            Judge();
        };
    }

    void Walk()
    {
        // Starts over after 50 seconds. The result is below the last second and not below the
        // first, 0, so the search finds a row and its index is at least 1. For this the seconds in
        // the table must rise.
        var second = (Time.Now - begun) % way[^1].Second;
        var next = Array.FindIndex(way, w => w.Second > second);
        // At 53 seconds, second is 3 and next is the row of 5, so share is (3 - 2) / (5 - 2) = 1/3
        // and the hero's x is 10.6 - 0.5 / 3, about 10.43.
        var share = (second - way[next - 1].Second) / (way[next].Second - way[next - 1].Second);
        var (h, f) = (Vector2.Lerp(way[next - 1].Hero, way[next].Hero, share), Vector2.Lerp(way[next - 1].Foe, way[next].Foe, share));
        (hero.Transform.Position, foe.Transform.Position) = (new(h.X, 0, h.Y), new(f.X, 0, f.Y));
        // Both places are set before either actor turns, so each looks at where the other stands
        // now and not one picture ago.
        hero.Transform.LookAt(foe.Transform.Position);
        foe.Transform.LookAt(hero.Transform.Position);
        hero.lookAngle = hero.Transform.EulerAngles.Y;
        Eye.SetCameraForward(foe.Transform.Position);
    }

    void Judge()
    {
        // The picture is levelled last, so only the direction counts.
        var now = Camera.Main!.Transform.Forward;
        // Only the largest turn is kept: after turns of 2, 9 and 3 degrees it is 9, and the check
        // against MostTurn fails.
        if (seen is { } before) widest = Math.Max(widest, Angles.Between(before, now));
        seen = now;
    }

    // What it does may change the view at once.
    void Cut(Action act)
    {
        act();
        // Forgotten after the act, so the next Judge only notes the new direction. The widest turn
        // so far stays.
        seen = null;
    }

    void Rest(float seconds)
    {
        // Set when the step runs. A time worked out while the steps are being queued would have
        // passed long before its turn came.
        var until = 0f;
        Do("watch", () => until = Time.Now + seconds);
        WaitUntil("some time has passed", () => Time.Now >= until, 60);
    }

    float Distance() => Vector3.Distance(Eye.mainCamera.Transform.Position, hero.Transform.Position);

    /// <summary>
    /// Looks at a point 1 above the actor's origin. The viewport runs from 0 to 1, so a border of
    /// .25 allows .25 to .75 in both directions, and .45 nearly the whole picture. A Z of 0 or less
    /// is not in front of the camera, where X and Y could still seem to fit.
    /// </summary>
    static bool IsSeen(Actor actor, float border)
    {
        var at = Eye.mainCamera.WorldToViewport(actor.Transform.Position + Vector3.UnitY);
        return at.Z > 0 && Math.Abs(at.X - .5f) < border && Math.Abs(at.Y - .5f) < border;
    }

    /// <summary>
    /// The model hangs below the object with the PCActor, so Walk moves and turns it through the
    /// actor's transform. The foe gets the type PC too.
    /// </summary>
    static PCActor Add(int id, string path)
    {
        var actor = new SceneObject(path).Add<PCActor>();
        actor.Info = new ActorInfo { id = id, hp = 1, type = ActorType.PC };
        Objects.Copy(Resources.Load<SceneObject>(path)!, actor.Transform).Get<AnimController>()!.Play("std", 0, 0);
        return actor;
    }
}
