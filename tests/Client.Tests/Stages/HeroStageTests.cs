/*
 * Exercises the hero stage panel through its ActorPreviewTool: choosing heroes, turning them by
 * finger, poses, soul rings and statues. The constructor loads the tables, registers listeners
 * that stand in for the surrounding UI, and then copies the panel, so rings are answered from the
 * rings field and their end is counted in told. A test then calls the tool or dispatches an event,
 * lets frames pass with Frames.Run, and reads the result back from the objects under the panel.
 * xUnit makes a new instance for each test case, so both fields start fresh, and Dispose takes the
 * world down.
 */
using System.Linq;
using CustomEventSystem;
using Engine;
using Scripting;

namespace Client.Tests;

public sealed class HeroStageTests : IDisposable
{
    const int BladeDancer = 1002, Scribe = 1004;

    readonly EmptyWorld world = new();
    readonly SceneObject panel;
    readonly ActorPreviewTool tool;
    string rings = "";
    int told;

    public HeroStageTests()
    {
        ResManager.Inst.InitResData();
        SettingConfig.InitConfig();
        AnimDic.Init();
        _ = GameObjectPoolManager.Inst;
        // The lambda reads the field when the query comes, so a test may set rings after
        // construction as long as it does so before the pose that asks for them.
        EventManager.AddListener(EventConst.UI_PREVIEW_GET_HERO_SOULRING, _ => EventManager.Dispatch(EventConst.UI_PREVIEW_SHOW_HERO_SOULRING, rings));
        EventManager.AddListener(EventConst.UI_PREVIEW_SOULRING_ANIM_COMPLETE, _ => told++);
        panel = Objects.Copy(Resources.Load<SceneObject>("UI/Stage/Hero")!);
        tool = panel.Get<ActorPreviewTool>()!;
    }

    /// <summary>
    /// Single throws unless exactly one match is found, so each use also checks that one hero is on
    /// stage. Inactive objects are skipped, which is why a replaced hero doesn't count while he
    /// still exists.
    /// </summary>
    ActorPreview Hero => panel.AllInChildren<ActorPreview>().Single(static hero => hero.GetHeroId() != 0);
    /// <summary>
    /// Brings the angle into -180 to 180, so 350 reads as -10. Differences of two turns need the
    /// same treatment again, as they can leave that range.
    /// </summary>
    float Turn => MathF.IEEERemainder(Hero.GetModelRoot()!.Transform.EulerAngles.Y, 360);
    int Rings => panel.AllInChildren<EffectFade>().Count;

    public void Dispose() => world.Dispose();

    [Fact]
    public void Another_hero_takes_the_stage_at_once_and_the_same_one_stays()
    {
        tool.CreateHeroActor(BladeDancer, 0);
        var first = Hero;
        tool.CreateHeroActor(BladeDancer, 0);
        Assert.Same(first, Hero);
        tool.CreateHeroActor(BladeDancer, 2);
        // The old hero is hidden in the same call but destroyed later. Until then he can still be
        // asked for ActiveSelf; after 0.6 s the kept reference compares equal to null.
        Assert.True(Hero != first && !first.Object.ActiveSelf);
        Frames.Run(0.6f);
        Assert.True(first == null);
    }

    [Fact]
    public void One_finger_turns_him_and_closing_lets_go()
    {
        tool.CreateHeroActor(BladeDancer, 0);
        tool.UseActorRotate();
        var surface = UIEventListener.Get(panel.Transform.Find("PreviewMask/TouchNode")!.Object);
        var start = Turn;
        surface.OnPointerDown(Finger(1, 100));
        surface.OnPointerDown(Finger(2, 500));
        surface.OnDrag(Finger(2, 900));
        surface.OnPointerUp(Finger(2, 900));
        surface.OnDrag(Finger(1, 140));
        Frames.Run(0.02f);
        // Finger 1 went from 100 to 140, and 40 units turn him by -20 degrees, half a degree per
        // unit against the movement. The 400 units of finger 2 add nothing, because the first
        // finger holds the surface.
        Assert.Equal(-20, MathF.IEEERemainder(Turn - start, 360), 0.01f);
        panel.SetActive(false);
        panel.SetActive(true);
        // Closing dropped finger 1, so its 160 further units, which would be another -80 degrees,
        // must not count.
        surface.OnDrag(Finger(1, 300));
        Frames.Run(0.02f);
        Assert.Equal(-20, MathF.IEEERemainder(Turn - start, 360), 0.01f);
        // The lost finger doesn't keep the next one away.
        surface.OnPointerDown(Finger(2, 0));
        // From 0 to -40 gives +20 degrees, which cancels the -20 from before.
        surface.OnDrag(Finger(2, -40));
        Frames.Run(0.02f);
        Assert.Equal(0, MathF.IEEERemainder(Turn - start, 360), 0.01f);
    }

    [Fact]
    public void The_soul_in_his_place_goes_on_from_where_it_looks()
    {
        tool.CreateHeroActor(Scribe, 4);
        tool.UseActorRotate();
        var surface = UIEventListener.Get(panel.Transform.Find("PreviewMask/TouchNode")!.Object);
        surface.OnPointerDown(Finger(1, 0));
        surface.OnDrag(Finger(1, 100));
        Frames.Run(0.02f);
        surface.OnPointerUp(Finger(1, 100));
        tool.PlayCultivationAnimASTD(false);
        Frames.Run(5, 0.05f);
        Assert.False(Hero.mObject!.ActiveSelf);
        // From here GetModelRoot gives the soul, as the hero's own body is hidden, so Turn now
        // measures another object than during the first drag.
        var before = Turn;
        surface.OnPointerDown(Finger(1, 0));
        surface.OnDrag(Finger(1, 2));
        Frames.Run(0.02f);
        // Two units make -1 degree from the soul's own direction. Had the -50 degrees of the first
        // drag been carried over, the soul would jump at the first touch.
        Assert.Equal(-1, MathF.IEEERemainder(Turn - before, 360), 0.01f);
    }

    [Theory]
    [InlineData("1,2|2,3|10,5|", 3)]
    [InlineData("4,1", 1)]
    // No such colour, no such place, no mount for so many: what is missing is left out.
    [InlineData("1,2|2,77|", 1)]
    [InlineData("1,2|12,3|", 1)]
    [InlineData("1,1|1,1|1,1|1,1|1,1|1,1|1,1|1,1|1,1|1,1|1,1|", 0)]
    // What is broken ends them.
    [InlineData("1,2|x|3,1|", 0)]
    public void Rings_are_shown_as_far_as_they_can_and_their_end_is_always_told(string text, int shown)
    {
        rings = text;
        tool.CreateHeroActor(Scribe, 0);
        Release();
        tool.PlayAbsorAniFinish();
        // Passing true counts hidden rings as well, so nothing may linger unseen. The end must be
        // told exactly once even when no ring could be shown, or whoever waits for it would hang.
        Assert.Equal((shown, 1), (panel.AllInChildren<EffectFade>(true).Count, told));
        tool.CreateHeroActor(BladeDancer, 0);
        Assert.Equal(0, Rings);
    }

    [Theory]
    [InlineData("1,2|2,3|", 2)]
    [InlineData("3,1|", 1)]
    public void Rings_that_are_told_again_replace_the_old_ones(string next, int shown)
    {
        rings = "1,2|2,3|";
        tool.CreateHeroActor(Scribe, 0);
        Release();
        tool.SetSoulRingAnim(true, false);
        // The second answer comes without a query. If it were added to the first, the cases would
        // give 4 and 3 rings instead of 2 and 1.
        EventManager.Dispatch(EventConst.UI_PREVIEW_SHOW_HERO_SOULRING, next);
        Assert.Equal(shown, Rings);
    }

    [Fact]
    public void Rings_wait_for_the_soul_and_go_with_the_next_pose()
    {
        rings = "1,2|2,3|";
        tool.CreateHeroActor(Scribe, 0);
        tool.PlayCultivationAnimASTD(false);
        tool.SetSoulRingAnim(true, false);
        // The soul is still on its way, so the request is kept and carried out when the release
        // has ended.
        Assert.Equal(0, Rings);
        Frames.Run(5, 0.05f);
        Assert.Equal(2, Rings);
        tool.PlayCultivationAnimSTD(false);
        Assert.Equal(0, Rings);
    }

    [Fact]
    public void Whoever_gets_the_object_of_an_absorbed_ring_next_keeps_his_size()
    {
        tool.CreateHeroActor(Scribe, 0);
        tool.PlayAbsorbAnim(true, "1|3");
        // Stops in the middle of the absorbing, while the ring is still being moved and scaled.
        Frames.Run(0.1f);
        var ring = panel.GetInChildren<EffectFade>()!;
        EventManager.Dispatch(EventConst.UI_PREVIEW_SOULRING_CLEAR_EVENT);
        tool.CreateHeroActor(BladeDancer, 0);
        var next = EffectFactory.GetEffect("Eff_Hero_SoulRing_Preview_3", Hero);
        next.Start();
        // The pool must hand out the very object that was just cleared, otherwise the check below
        // would prove nothing.
        Assert.Same(ring.Object, next.Prefab!.Object);
        // A movement left over from the absorbing would have a whole second to change the size or
        // place of the new owner's effect.
        Frames.Run(1);
        Assert.Equal((Vector3.One, default), (ring.Transform.LocalScale, ring.Transform.LocalPosition));
    }

    [Fact]
    public void A_pose_that_was_broken_off_can_be_played_again()
    {
        tool.CreateHeroActor(Scribe, 0);
        Release();
        tool.PlayCultivationAnimASTD(false);
        // The release was played to its end in Release, so an unforced call goes straight to the
        // resting pose.
        Assert.Equal("astd", Hero.GetCurAnimId());
        tool.PlayAnim("preview_absorb");
        tool.BreakAnim();
        Hero.SetIsUseSoulActor(true);
        tool.PlayCultivationAnimASTD(false);
        // After the break the release counts as not yet shown, so the same unforced call starts
        // with it again.
        Assert.Equal("preview_release", Hero.GetCurAnimId());
    }

    [Fact]
    public void Statues_come_from_a_list_and_the_next_one_replaces_them()
    {
        using LuaState lua = new(null!);
        // The list is read in pairs of hero and god form. Strings holding numbers are converted,
        // "x" becomes hero 0 but keeps its place, and the 1001 without a partner makes no statue.
        Assert.Equal(["1003 1003 0 1", "1002 1002 2 2", "0 0 0 3"], Statues(1003, 0, "1002", "2", "x", 0, 1001));
        Assert.Equal(["1004 1004 0 1"], Statues(1004.0, 0));

        string[] Statues(params object[] ids)
        {
            var list = lua.NewTable();
            // Lua lists start at 1, while Index counts from 0.
            foreach (var (i, id) in ids.Index()) list.Set(i + 1, id);
            tool.CreateCampActor(list);
            // Gives name, hero, god form and place of each statue. The place follows from the
            // side: x of 0 is the first, left of it the second, right of it the third.
            return [.. panel.AllInChildren<ActorPreview>().Where(static statue => statue.Name != "Actor")
                .Select(statue => $"{statue.Name} {statue.GetHeroId()} {statue.GetHeroGodId()} {statue.Transform.LocalPosition.X switch { 0 => 1, < 0 => 2, _ => 3 }}")];
        }
    }

    static PointerEvent Finger(int id, float x) => new() { PointerId = id, Position = new(x, 0) };

    /// <summary>
    /// Forces the release and lets 5 seconds pass in coarse steps, so the caller starts with a hero
    /// whose release lies behind him.
    /// </summary>
    void Release()
    {
        tool.PlayCultivationAnimASTD(true);
        Frames.Run(5, 0.05f);
    }
}
