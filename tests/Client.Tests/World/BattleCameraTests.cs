using CustomEventSystem;
using Engine;
using Platform.Devices;
using Platform.Files;

namespace Client.Tests.World;

/// <summary>
/// Drives the battle camera through fixed steps of .02 seconds and checks where it stands, where it
/// looks and which animation callbacks have run. Each case gets its own world, a hero at (10, 0,
/// 10) and a fresh set of cameras, from which the constructor takes the battle camera as eye. Tests
/// call eye.Init with the actor to follow, trigger something, let steps pass and then compare. The
/// position of eye itself tells whom it follows, while Lens, the main camera, also carries
/// distance, glide and shake. Tests of a fight with a boss build on Face and Fight, which keep the
/// hero registered and the view framed.
/// </summary>
public sealed class BattleCameraTests : IDisposable
{
    /// <summary>
    /// Arena is the id of the dungeon row that a test writes itself. The other two are animation
    /// ids for StartCameraAnim.
    /// </summary>
    const int Arena = 9002, BossBirth = 1, GreatSkill = 2;

    readonly EmptyWorld world = new();
    readonly BattleCameraController eye;
    /// <summary>
    /// Initializers run in the order of the fields, so the world exists before the hero is put into
    /// it.
    /// </summary>
    readonly Fighter hero = Stand(1, new(10, 0, 10));

    public BattleCameraTests()
    {
        ResManager.Inst.InitResData();
        var cameras = Objects.Copy(Resources.Load<SceneObject>("Scene/Common/Cameras")!).Get<CameraController>()!;
        FrameLoop.Step(.02f);
        cameras.UsePVPCamera();
        eye = cameras.battleCamera;
    }

    Transform Lens => eye.mainCamera.Transform;

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData("1:1", true, true)]
    // Only the second start, or the end of a birth, releases it.
    [InlineData("1:2", true, false)]
    [InlineData("1:3", false, false)]
    [InlineData("99:1", false, false)]
    public void A_dungeon_opens_on_its_view_until_that_is_released(string config, bool isHeld, bool firstStartEnds)
    {
        // The row must be there before the map is loaded, and the map before Init, which takes up
        // the opening view.
        DataListManager.Inst.Parse(null, $"<idspace id=\"Dungeon\"><row id=\"{Arena}\" SceneCameraConfig=\"{config}\"/></idspace>");
        MapManager.Inst.LoadMap(Arena);
        eye.Init(hero.Transform);
        var opening = eye.Transform.Position;
        // Above a hero on the ground the camera stands at 4.6, so any other height means that the
        // dungeon's own view is held.
        Assert.Equal(isHeld, opening.Y != 4.6f);
        if (!isHeld) return;
        eye.OnBattleStart(true);
        Steps(150);
        // 150 steps are 3 seconds. With "1:1" the camera has left the opening by then, with "1:2"
        // it has not moved and waits for the second call.
        Assert.Equal(firstStartEnds, eye.Transform.Position != opening);
        eye.OnBattleStart(false);
        Steps(150);
        Assert.Equal(new(10, 4.6f, 10), eye.Transform.Position);
        Same(eye.mainCameraRef.Transform.Position, Lens.Position);
    }

    [Theory]
    [InlineData(GreatSkill, true)]
    [InlineData(77, false)]
    public void A_forced_animation_ends_the_running_one_once_even_if_it_is_missing_itself(int next, bool isThere)
    {
        using Logged log = new();
        eye.Init(hero.Transform);
        List<string> ends = [];
        // The callback itself forces another animation. As it runs inside the forced start below,
        // that inner animation must not outlast the one which ended the birth.
        eye.StartCameraAnim(hero.Object, BossBirth, () =>
        {
            ends.Add("birth");
            eye.StartCameraAnim(hero.Object, GreatSkill, () => ends.Add("inner"), true);
        }, false);
        Steps(10);
        // Without force a start during a running animation is dropped: no callback runs and the
        // birth goes on.
        eye.StartCameraAnim(hero.Object, next, () => ends.Add("dropped"), false);
        Assert.True(eye.IsPlayingCameraAnim() && ends.Count == 0 && !eye.mainCamera.Object.ActiveSelf);
        eye.StartCameraAnim(hero.Object, next, () => ends.Add("second"), true);
        Assert.Equal("birth", ends[0]);
        // Id 77 has no animation. Forcing it still ends the birth, but then nothing plays and the
        // main camera is back at once.
        Assert.Equal((isThere, !isThere), (eye.IsPlayingCameraAnim(), eye.mainCamera.Object.ActiveSelf));
        Steps(200);
        // Single with a second argument counts only entries equal to it, so "second" may be in the
        // list as well.
        Assert.Single(ends, "birth");
        Assert.Equal(isThere, ends.Contains("second"));
        Assert.Empty(log.Lines);
        Assert.True(!eye.IsPlayingCameraAnim() && eye.mainCamera.Object.ActiveSelf);
    }

    [Fact]
    public void An_animation_that_the_end_of_another_starts_plays_to_its_own_end()
    {
        eye.Init(hero.Transform);
        var (isNext, isEnded) = (false, false);
        // Unlike a forced end, the birth runs out by itself here, so what its callback starts has
        // to stay and play.
        eye.StartCameraAnim(hero.Object, BossBirth, () =>
        {
            isNext = true;
            eye.StartCameraAnim(hero.Object, GreatSkill, () => isEnded = true, true);
        }, false);
        // Single steps stop right after the birth has ended, at most 4 seconds on, so that the
        // next check sees the handover itself.
        for (var i = 0; i < 200 && !isNext; i++) Steps(1);
        Assert.True(isNext && !isEnded && eye.IsPlayingCameraAnim() && !eye.mainCamera.Object.ActiveSelf);
        Steps(200);
        Assert.True(isEnded && !eye.IsPlayingCameraAnim() && eye.mainCamera.Object.ActiveSelf);
    }

    [Fact]
    public void Who_carries_a_camera_may_die_and_the_player_can_still_act()
    {
        eye.joystickRotate = new SceneObject("stick").Add<JoystickRotate>();
        eye.Init(hero.Transform);
        var monster = new SceneObject("monster");
        eye.StartCameraAnim(monster, BossBirth, null, true);
        Steps(5);
        Assert.False(eye.joystickRotate.Object.ActiveSelf);
        // The carrier is gone after only .1 seconds of the animation, so the stick and the main
        // camera must come back without the animation's regular end.
        Objects.DestroyNow(monster);
        Steps(2);
        Assert.True(eye.joystickRotate.Object.ActiveSelf && eye.mainCamera.Object.ActiveSelf);
    }

    [Fact]
    public void The_fixed_camera_comes_to_the_heroes_and_follows_the_fallen_only_nearby()
    {
        eye.Init(hero.Transform);
        eye.SetFixedPositionCamera();
        Steps(300);
        // No heroes are registered yet, and z then settles at -500.
        Assert.Equal(new(eye.fixedPosOffset.X, eye.fixedPosOffset.Y, -500), eye.Transform.Position);
        var heroes = CharacterManager.Inst.GetMyHeroActors();
        // All three are fallen at first, because Lives starts as false. They go straight into the
        // manager's collection, where the camera finds them.
        foreach (var (id, z) in (ReadOnlySpan<(int, float)>)[(1, 0), (2, 30), (3, 5)]) heroes[id] = Stand(id, new(10, 0, z));
        Steps(300);
        Assert.Equal(5, eye.Transform.Position.Z, .02f);
        ((Fighter)heroes[1]).Lives = ((Fighter)heroes[2]).Lives = true;
        Steps(300);
        // Only the living count now: 0 and 30 give 15. With the fallen one at 5 included, the mean
        // would be about 11.7.
        Assert.Equal(new(eye.fixedPosOffset.X, eye.fixedPosOffset.Y, 15), eye.Transform.Position);
        eye.ChangeToDefaultCamrea(null);
        Steps(300);
        Assert.Equal(new(10, 4.6f, 10), eye.Transform.Position);
    }

    [Theory]
    [InlineData(CameraShakeType.RANDOM)]
    [InlineData(CameraShakeType.FIXED)]
    public void A_shake_ends_where_the_present_distance_has_the_camera(CameraShakeType kind)
    {
        eye.Init(hero.Transform);
        // This first shake runs at the starting distance, so that a resting place remembered from
        // it would show up after the change to Near.
        eye.BeginShake(kind, 1);
        Steps(60);
        eye.InitCameraMode(BaseCamera.CameraMode.Near);
        Steps(60);
        eye.BeginShake(kind, 1);
        Steps(3);
        // More than zero proves that the shake is under way, and the upper bound that it swings
        // about the near position.
        Assert.True(Vector3.Distance(eye.nearCameraPos, Lens.LocalPosition) is > 0 and < .3f);
        Steps(60);
        Same(eye.nearCameraPos, Lens.LocalPosition);
        Assert.Equal(eye.mainCameraRef.FieldOfView, eye.mainCamera.FieldOfView, .001f);
        // Moving the reference camera shows that the next shake takes its resting place from there
        // anew.
        eye.mainCameraRef.Transform.LocalPosition = Vector3.One;
        eye.BeginShake(kind, 1);
        Steps(60);
        Same(Vector3.One, Lens.LocalPosition);
    }

    [Fact]
    public void Who_shakes_the_camera_by_event_during_another_shake_does_not_displace_it()
    {
        eye.Init(hero.Transform);
        eye.BeginShake(CameraShakeType.FIXED, 1);
        Steps(3);
        // The second shake starts while the first has the camera displaced. Were that position
        // taken as the resting place, the camera would stay off its reference for good.
        EventManager.Dispatch(EventConst.CAMERA_SHAKE, 1);
        Steps(60);
        Same(eye.mainCameraRef.Transform.LocalPosition, Lens.LocalPosition);
        Assert.Equal(eye.mainCameraRef.FieldOfView, eye.mainCamera.FieldOfView, .001f);
    }

    [Fact]
    public void A_shake_goes_on_with_the_camera_that_takes_over_and_leaves_it_in_its_place()
    {
        eye.Init(hero.Transform);
        // Lens has to be at rest before its place is noted, since the last check compares exactly.
        Steps(120);
        var place = Lens.LocalPosition;
        var zone = CameraController.Inst.zoneCamera.mainCamera.Transform;
        var own = zone.LocalPosition;
        EventManager.Dispatch(EventConst.CAMERA_SHAKE, 3);
        Steps(2);
        CameraController.Inst.UsePVECamera();
        Steps(1);
        // The zone camera's own place is more than 1 away from the battle camera's. Being within 1
        // of the latter shows that it has taken over the picture together with the shake.
        Assert.True(Vector3.Distance(place, zone.LocalPosition) < 1 && Vector3.Distance(own, place) > 1);
        Steps(120);
        Assert.Equal((own, place), (zone.LocalPosition, Lens.LocalPosition));
    }

    [Fact]
    public void A_change_of_distance_outlives_a_long_shake()
    {
        eye.Init(hero.Transform);
        eye.BeginShake(CameraShakeType.RANDOM, 3);
        // The distance changes in the same frame in which the shake begins, so the end of the
        // shake must not put the old distance back.
        eye.InitCameraMode(BaseCamera.CameraMode.Near);
        Steps(80);
        Same(eye.nearCameraPos, Lens.LocalPosition);
    }

    [Theory]
    [InlineData(CameraShakeType.RANDOM)]
    [InlineData(CameraShakeType.FIXED)]
    public void A_shake_comes_on_top_of_a_glide(CameraShakeType kind)
    {
        eye.Init(hero.Transform);
        Steps(120);
        // The whole path of the glide, taken before it starts; its direction and length are the
        // measure for each step below.
        var way = eye.nearCameraPos - Lens.LocalPosition;
        eye.InitCameraMode(BaseCamera.CameraMode.Near);
        Steps(4);
        var before = Lens.LocalPosition;
        eye.BeginShake(kind, 1);
        var isShaken = false;
        for (var i = 0; i < 12; i++)
        {
            Steps(1);
            var now = Lens.LocalPosition;
            // A glide alone never leaves the straight line, and takes no more than a tenth of it in one step.
            isShaken |= Vector3.Cross(Vector3.Normalize(way), now - eye.nearCameraPos).Length() > .002f;
            // A tenth of the path for the glide plus .3 for the shake; a larger step would be a
            // leap.
            Assert.True(Vector3.Distance(before, now) < way.Length() / 10 + .3f);
            before = now;
        }
        Assert.True(isShaken);
        Steps(100);
        Same(eye.nearCameraPos, Lens.LocalPosition);
    }

    [Fact]
    public void A_random_shake_without_row_or_duration_leaves_the_camera_alone()
    {
        using Logged log = new();
        DataListManager.Inst.Parse(null, "<idspace id=\"CameraRandomShakeConfig\"><row id=\"1\" MaxAngleZ=\"9\"/></idspace>");
        eye.Init(hero.Transform);
        var rest = Lens.LocalPosition;
        // Row 1 has an angle but no duration, and id 2 is not in the table given above. Together
        // they must leave two lines in the log and the camera exactly at rest.
        foreach (var id in (int[])[1, 2]) EventManager.Dispatch(EventConst.CAMERA_SHAKE, id);
        Steps(3);
        Assert.Equal((rest, 2), (Lens.LocalPosition, log.Lines.Count));
    }

    [Fact]
    public void A_lowered_view_does_not_lean_but_in_a_shake()
    {
        eye.Init(hero.Transform);
        eye.ResetCameraState();
        eye.Transform.EulerAngles = new(25, 40, 0);
        // ResetCameraState switches the main camera off, so it is switched on by hand.
        eye.mainCamera.Object.SetActive(true);
        Steps(120);
        // The right-hand vector of a camera that does not lean is level, whatever its pitch and
        // heading, so its Y is the sine of the lean.
        Assert.Equal(0, Lens.Right.Y, .001f);
        eye.BeginShake(CameraShakeType.RANDOM, 3);
        var most = 0f;
        for (var i = 0; i < 20; i++)
        {
            Steps(1);
            most = Math.Max(most, MathF.Abs(Lens.Right.Y));
        }
        Assert.True(most > .01f);
        Steps(60);
        Assert.Equal(0, Lens.Right.Y, .001f);
    }

    [Fact]
    public void Neither_another_hero_nor_one_who_turns_in_his_shot_makes_the_picture_leap()
    {
        eye.Init(hero.Transform);
        Steps(120);
        var before = Lens.Position;
        eye.ChangeFollowTarget(Stand(2, new(18, 0, 10)).Transform, true);
        Steps(1);
        Assert.Equal(new(18, 4.6f, 10), eye.Transform.Position);
        // The followed point jumps 8 units at once, but the picture may move less than .3 in that
        // step. It glides over the rest of the way.
        Assert.True(Vector3.Distance(before, Lens.Position) < .3f);
        Steps(120);
        Same(before + new Vector3(8, 0, 0), Lens.Position);
        eye.ChangeFollowTarget(hero.Transform, true);
        Steps(5);
        ((NullWindow)Screen.Window).Next = static input => input.Wheel = new(0, -1);
        Steps(1);
        ((NullWindow)Screen.Window).Next = null;
        Steps(120);
        Same(eye.nearCameraPos, Lens.LocalPosition);

        eye.StartCameraAnim(hero.Object, GreatSkill, null, false);
        Steps(5);
        var shot = Objects.Find("fighter/ActorCameraAnim")!.GetInChildren<Camera>()!.Transform;
        before = shot.Forward;
        hero.Transform.EulerAngles = new(0, 120, 0);
        Steps(2);
        // The shot belongs to the hero, but his turn of 120 degrees must not swing its direction.
        Assert.True(Vector3.Distance(before, shot.Forward) < .1f);
    }

    [Theory]
    [InlineData(14, 14, true, 45)]
    // Whoever turns back runs across the picture.
    [InlineData(10, 2, true, 0)]
    [InlineData(10, 2, false, 180)]
    public void The_view_turns_with_whom_it_follows_but_in_a_fight_never_round(float x, float y, bool isFramed, float expected)
    {
        eye.IsFramed = isFramed;
        BattleClientLib.HeroInfo info = new() { id = 5, type = ActorType.Hero, speed = 1 };
        info.UpdateInitialPos(10, 10);
        var runner = new SceneObject("runner").Add<HeroActor>();
        runner.SetActorInfo(info);
        eye.Init(runner.Transform);
        // The runner starts at (10, 10), and x and y become x and z in the world. (14, 14)
        // therefore lies at 45 degrees and (10, 2) at 180, which a framed view refuses and keeps
        // 0.
        runner.SetDestination(new(x, y));
        BattleClientLib.FSMRunBattleClient run = new(runner);
        run.Start(FsmStateType.IDLE);
        run.Update(.3f);
        Steps(200);
        Assert.Equal(expected, eye.Transform.EulerAngles.Y, 2f);

        var foe = Stand(6, new(x, 0, y));
        foe.Lives = true;
        // In the second half a living target stands in the same direction, and the expected angle
        // stays the same.
        runner.curTarget = foe;
        eye.IsFramed = isFramed;
        runner.SetMainCameraFollow(true);
        Steps(200);
        Assert.Equal(expected, eye.Transform.EulerAngles.Y, 2f);
    }

    [Theory]
    [InlineData(3, true)]
    [InlineData(1, false)]
    public void The_view_goes_slowly_after_heroes_who_walk_round_a_huge_foe(float radius, bool isFollowed)
    {
        var foe = Face(radius);
        // The foe stood 5 ahead of the hero; now the hero stands 5 beyond the foe, as if he had
        // walked round it, and the view would have to turn to have the foe ahead again.
        hero.Transform.Position = foe.Transform.Position + 5 * Ahead();
        var fastest = 0f;
        for (var i = 0; i < 300; i++)
        {
            var before = Ahead();
            Fight(1);
            // The angle of one step divided by its .02 seconds gives a speed per second, which may
            // not exceed 45 even at its peak.
            fastest = Math.Max(fastest, Angles.Between(before, Ahead()) / .02f);
        }
        Assert.Equal(isFollowed, Vector3.Dot(foe.Transform.Position - hero.Transform.Position, Ahead()) > 0);
        Assert.InRange(fastest, 0, 45);
    }

    /// <summary>
    /// Plays a whole touch on a new stick: down, ten steps of holding, one position per step
    /// counted from 1, then up. Face must come first, because the steps run as a fight.
    /// </summary>
    void Drag(int steps, Func<int, Vector2> place)
    {
        var stick = eye.joystickRotate = new SceneObject("stick").Add<JoystickRotate>();
        stick.OnBgTouchDown(stick.Object, new());
        Fight(10);
        for (var step = 1; step <= steps; step++)
        {
            stick.OnBgTouchDrag(stick.Object, new() { Position = place(step) });
            Fight(1);
        }
        stick.OnBgTouchUp(stick.Object, new());
    }

    [Fact]
    public void A_view_that_was_only_raised_still_goes_after_heroes_though_the_finger_slipped_aside()
    {
        var foe = Face(3);
        // The integer division moves x by only 4 in 20 steps while y goes up by 200, which must
        // not count as turning the view.
        Drag(20, static step => new(step / 5, 10 * step));
        hero.Transform.Position = foe.Transform.Position + 5 * Ahead();
        Fight(300);
        Assert.True(Vector3.Dot(foe.Transform.Position - hero.Transform.Position, Ahead()) > 0);
    }

    [Fact]
    public void A_view_that_the_player_has_turned_stays_until_the_camera_follows_another_hero()
    {
        var foe = Face(3);
        Drag(30, static step => new(10 * step, 0));
        Fight(200);
        var turned = Ahead();
        Assert.True(IsBehind());
        Fight(300);
        Assert.Equal(0, Angles.Between(turned, Ahead()), .5f);
        // It is the same hero as before, so the call alone, not a new target, lets the view follow
        // again.
        eye.ChangeFollowTarget(hero.Transform, true);
        Fight(300);
        Assert.False(IsBehind());

        bool IsBehind() => Vector3.Dot(foe.Transform.Position - hero.Transform.Position, Ahead()) < 0;
    }

    [Fact]
    public void Leaving_a_battle_forgets_its_animation_without_its_end()
    {
        eye.Init(hero.Transform);
        var isEnded = false;
        eye.StartCameraAnim(hero.Object, BossBirth, () => isEnded = true, false);
        eye.ResetCameraState();
        Steps(300);
        // The callback is dropped rather than run, and the main camera stays off until the next
        // Init.
        Assert.False(isEnded || eye.IsPlayingCameraAnim() || eye.mainCamera.Object.ActiveSelf);
        Assert.Null(Objects.Find("fighter/ActorCameraAnim"));
        eye.Init(hero.Transform);
        Assert.True(eye.mainCamera.Object.ActiveSelf);
    }

    /// <summary>
    /// The direction of view laid flat on the ground. It needs a lens that does not look straight
    /// down, since a zero vector cannot be normalized.
    /// </summary>
    Vector3 Ahead() => Vector3.Normalize(Lens.Forward with { Y = 0 });

    // The hero has him before himself.
    Fighter Face(float radius)
    {
        eye.Init(hero.Transform);
        // The foe is placed along the view, so the view has to settle first.
        Steps(120);
        CharacterManager.Inst.GetMyHeroActors()[1] = hero;
        hero.Lives = true;
        var foe = Stand(2, hero.Transform.Position + 5 * Ahead());
        (foe.Size, foe.Info.hp) = (radius, 1);
        eye.ChangeFollowBossTarget(foe.Transform);
        return foe;
    }

    void Fight(int count)
    {
        for (var i = 0; i < count; i++)
        {
            // Set before each step and not just once, so that a step that changes the flag cannot
            // leave the next one unframed.
            eye.IsFramed = true;
            Steps(1);
        }
    }

    static Fighter Stand(int id, Vector3 place)
    {
        // The object's name matters: tests look up "fighter/ActorCameraAnim" by it.
        var fighter = new SceneObject("fighter").Add<Fighter>();
        fighter.Info = new() { id = id };
        fighter.Transform.Position = place;
        return fighter;
    }

    /// <summary>
    /// Allows .002 because glides and shakes settle close to their goal, not always exactly on it.
    /// </summary>
    static void Same(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < .002f, $"{actual} instead of {expected}");

    /// <summary>
    /// 50 steps make one second.
    /// </summary>
    static void Steps(int count)
    {
        for (var i = 0; i < count; i++) FrameLoop.Step(.02f);
    }

    /// <summary>
    /// An actor whose life and size the tests set directly. The empty OnUpdate keeps the actor's
    /// own update from running, so it stays where a test puts it.
    /// </summary>
    sealed class Fighter : PCActor
    {
        public bool Lives;
        public float Size = .5f;

        public override float Radius => Size;
        public override bool IsAlive() => Lives;
        protected override void OnUpdate() { }
    }
}
