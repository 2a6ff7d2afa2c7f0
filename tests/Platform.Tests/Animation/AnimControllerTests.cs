/*
 * Checks the animation player by running the frame loop by hand and then reading the height of an
 * arm or the name of the current state. The constructor resets the shared loop and builds an actor
 * with a child called Arm; Lift makes clips whose curve moves such a child, and Controller gathers
 * clips into an asset. A test assigns the asset, runs Steps and compares. The first step after a
 * state begins shows time 0, so n steps of 0.1 seconds advance a clip by n - 1 tenths.
 */
using System.Collections.Generic;
using System.Linq;
using Platform.Animation;
using Platform.Core;

namespace Platform.Tests.Animation;

public class AnimControllerTests
{
    sealed class Listener : Component
    {
        public readonly List<string> Heard = [];
        /// <summary>
        /// Reached by its name, which the events below carry as text together with the argument, so
        /// renaming this private method would leave Heard empty.
        /// </summary>
        void OnRunAnimStart(string text) => Heard.Add(text);
    }

    readonly SceneObject actor;
    readonly Transform arm;
    readonly AnimController animator;

    public AnimControllerTests()
    {
        FrameLoop.Reset();
        actor = new SceneObject("Actor");
        arm = new SceneObject("Arm", actor.Transform).Transform;
        animator = actor.Add<AnimController>();
    }

    // Moves the arm from 0 to 10 within a second.
    static AnimClip Lift(string name, bool loop = false, float to = 10)
    {
        var clip = new AnimClip(name, 1, loop);
        // The path is resolved below the object that holds the animator or player, so the child
        // must be called exactly Arm.
        clip.Add("Arm", "Transform.LocalPosition.Y", Curve.Linear(0, 0, 1, to));
        return clip;
    }

    static ControllerAsset Controller(params AnimClip[] clips)
    {
        var c = new ControllerAsset();
        foreach (var clip in clips) c.Add(clip);
        return c;
    }

    static void Steps(int count, float delta = 0.1f)
    {
        for (var i = 0; i < count; i++) FrameLoop.Step(delta);
    }

    [Fact]
    public void The_first_state_plays_by_itself_and_a_clip_that_does_not_loop_stays_at_its_end()
    {
        animator.Controller = Controller(Lift("lift"));
        Steps(6);
        Assert.Equal(5, arm.LocalPosition.Y, 3);
        Steps(20);
        Assert.Equal(10, arm.LocalPosition.Y, 3);
        Assert.Equal("lift", animator.Current!.Name);
    }

    [Fact]
    public void Unknown_states_and_layers_change_nothing()
    {
        animator.Controller = Controller(Lift("a"), Lift("b"));
        // No frame is stepped here: the first state is current as soon as the controller is
        // assigned, and neither an unknown name nor layer 1 may replace it.
        animator.CrossFade("nothing", 0.03f);
        animator.Play("b", 1);
        Assert.Equal("a", animator.Current!.Name);
    }

    [Fact]
    public void An_override_replaces_the_clip_of_a_name_and_can_be_asked()
    {
        var basis = Controller(Lift("run"), Lift("idle"));
        // The key names the state of the basis, not the new clip, so Play below still asks for
        // "run". Half a second of a rise to 20 gives 10.
        var own = new OverrideController(basis) { ["run"] = Lift("fast run", to: 20) };
        Assert.Equal("fast run", own["run"]!.Name);
        Assert.Equal("idle", own["idle"]!.Name);
        Assert.Null(own["fly"]);
        animator.Controller = own;
        animator.Play("run");
        Steps(6);
        Assert.Equal(10, arm.LocalPosition.Y, 3);
        Assert.Equal("run", basis.Clips[0].Name);
    }

    [Fact]
    public void Events_come_once_each_round_in_order_and_stop_with_a_change_of_state()
    {
        var listener = actor.Add<Listener>();
        var run = Lift("run", loop: true);
        run.Events.Add(new(0, "OnRunAnimStart", "start"));
        run.Events.Add(new(0.55f, "OnRunAnimStart", "step"));
        animator.Controller = Controller(run, Lift("idle"));
        // 18 steps reach 1.7 seconds: start at 0, step at 0.55, start again at 1.0 and step at
        // 1.55.
        Steps(18);
        Assert.Equal(["start", "step", "start", "step"], listener.Heard);
        animator.Play("idle");
        Steps(20);
        Assert.Equal(4, listener.Heard.Count);
    }

    [Fact]
    public void Deactivating_begins_anew_and_speed_zero_holds_the_first_pose()
    {
        animator.Controller = Controller(Lift("lift"));
        Steps(6);
        actor.SetActive(false);
        actor.SetActive(true);
        // Stops time only after the restart; had the old time of 0.5 survived, the height would
        // stay at 5 instead of 0.
        animator.Speed = 0;
        Steps(3);
        Assert.Equal(0, arm.LocalPosition.Y);
    }

    [Fact]
    public void A_clip_player_plays_by_name_at_its_own_speed()
    {
        SceneObject o = new("Effect");
        _ = new SceneObject("Arm", o.Transform);
        var player = o.Add<ClipPlayer>();
        player.AddClip(Lift("rise"), "up");
        player["up"]!.Speed = 2;
        Assert.True(player.Play("up"));
        Assert.False(player.Play("down"));
        // Two of the three steps advance, each by 0.1 at double speed, which gives 0.4 of the
        // length and a height of 4.
        Steps(3);
        Assert.Equal(0.4f, player["up"]!.NormalizedTime, 3);
        Assert.Equal(4, o.Transform.Child(0).LocalPosition.Y, 3);
    }

    [Fact]
    public void Playing_allocates_nothing()
    {
        animator.Controller = Controller(Lift("a", loop: true), Lift("b", loop: true));
        void Round()
        {
            animator.CrossFade("b", 0.3f);
            Steps(5);
            animator.CrossFade("a", 0.3f);
            Steps(5);
        }
        // Two rounds run unmeasured, so what is set up once on first use does not count against
        // the third.
        Round();
        Round();
        Assert.Equal(0, Garbage.Of(Round));
    }

    [Fact]
    public void A_clip_that_is_mapped_later_reaches_the_state_that_plays()
    {
        var basis = Controller(new AnimClip("idle"));
        OverrideController own = new(basis);
        animator.Controller = own;
        Steps(3);
        own["idle"] = Lift("stand", loop: true);
        Steps(2);
        Assert.NotEqual(0, arm.LocalPosition.Y);

        OverrideController bare = new();
        animator.Controller = bare;
        // A step without any state comes first, so the default state has to be picked up while the
        // controller is already in use.
        Steps(1);
        bare["late"] = Lift("late", to: 100);
        bare.DefaultState = "late";
        Steps(6);
        Assert.Equal(50, arm.LocalPosition.Y, 2);
    }

    [Fact]
    public void A_clip_that_does_not_loop_ends_exactly_at_its_length()
    {
        animator.Controller = Controller(Lift("lift"));
        // 19 advances of 0.07 would reach 1.33; the time must be cut to exactly 1, and to exactly
        // 0 on the way back.
        Steps(20, 0.07f);
        Assert.Equal((1f, 1f), (animator.Current!.Time, animator.Current.NormalizedTime));
        animator.Speed = -1;
        Steps(20, 0.07f);
        Assert.Equal(0, animator.Current.Time);
    }
}
