/*
 * Checks the order and timing of script hooks, routines, delayed destruction and posted calls, and
 * that an unchanging frame allocates nothing. Scripts such as Probe and Late write a word to the
 * shared list seen whenever a hook runs; a test changes objects, steps the loop and compares what
 * Take returns. Because the list and the loop are static, the constructor resets both before each
 * test.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Platform.Collisions;
using Platform.Core;
using Platform.Sound;
using Platform.Tweens;

namespace Platform.Tests.Core;

public sealed class LifeCycleTests
{
    static readonly List<string> seen = [];

    public LifeCycleTests()
    {
        FrameLoop.Reset();
        seen.Clear();
    }

    sealed class Probe : Script
    {
        protected override void OnCreate() => seen.Add("create");
        protected override void OnEnable() => seen.Add("enable");
        protected override void OnStart() => seen.Add("start");
        protected override void OnUpdate() => seen.Add("update");
        protected override void OnLateUpdate() => seen.Add("late");
        protected override void OnDisable() => seen.Add("disable");
        protected override void OnDestroy() => seen.Add("destroy");

        public IEnumerator Steps()
        {
            try
            {
                seen.Add("first");
                yield return null;
                seen.Add("next");
                yield return new Seconds(0.2f);
                seen.Add("after 0.2");
                yield return EndOfFrame.Wait;
                seen.Add("end");
            }
            finally { seen.Add("finally"); }
        }
    }

    /// <summary>
    /// Empties the list as it reads, so each comparison covers what has happened since the previous
    /// call.
    /// </summary>
    static string Take()
    {
        var all = string.Join(' ', seen);
        seen.Clear();
        return all;
    }

    [Fact]
    public void Hooks_run_in_order_and_only_while_active_and_enabled()
    {
        SceneObject o = new("a");
        o.SetActive(false);
        var probe = o.Add<Probe>();
        FrameLoop.Step(0.02f);
        // A script added to an inactive object does not even get its create hook; activating the
        // object then runs create and enable at once, before the next step.
        Assert.Equal("", Take());
        o.SetActive(true);
        Assert.Equal("create enable", Take());
        FrameLoop.Step(0.02f);
        Assert.Equal("start update late", Take());
        probe.Enabled = false;
        FrameLoop.Step(0.02f);
        Assert.Equal("disable", Take());
        probe.Enabled = true;
        FrameLoop.Step(0.02f);
        // No second start: that hook runs once in the life of a script, while enable comes back
        // each time.
        Assert.Equal("enable update late", Take());
        Objects.DestroyNow(o);
        FrameLoop.Step(0.02f);
        Assert.Equal("disable destroy", Take());
    }

    [Fact]
    public void Routines_wait_for_frames_seconds_and_the_end_of_the_frame()
    {
        var probe = new SceneObject("a").Add<Probe>();
        FrameLoop.Step(0);
        // A disabled script adds no update words to the list, yet its routines go on; deactivating
        // the whole object is what stops them, as the end of this test shows.
        probe.Enabled = false;
        Take();
        probe.Run(probe.Steps());
        // Run goes to the first yield immediately, without waiting for a step.
        Assert.Equal("first", Take());
        FrameLoop.Step(0.1f);
        Assert.Equal("next", Take());
        FrameLoop.Step(0.1f);
        Assert.Equal("", Take());
        FrameLoop.Step(0.1f);
        // The wait began at 0.1 seconds and is over at 0.3. The end of the frame then follows
        // within the same step, so three words arrive together.
        Assert.Equal("after 0.2 end finally", Take());

        var stopped = probe.Run(probe.Steps());
        probe.Object.SetActive(false);
        Assert.True(stopped.Done);
        Assert.Equal("first finally", Take());
    }

    [Fact]
    public void A_deferred_destruction_changes_nothing_before_the_end_of_the_frame()
    {
        SceneObject parent = new("parent"), child = new("child", parent.Transform), late = new("late");
        Objects.Destroy(child);
        Objects.Destroy(late, 0.05f);
        // Until the step ends, the child still counts as existing, stays in its parent and can be
        // found by path.
        Assert.True(child && child != null && parent.Transform.ChildCount == 1 && Objects.Find("parent/child") == child);
        FrameLoop.Step(0.02f);
        // The variable keeps its reference, but comparison with null and use as a condition both
        // report a destroyed object as gone.
        Assert.True(child.Transform == null && !child && !child.Exists() && parent.Transform.ChildCount == 0);
        Assert.True(child == null);
        Assert.True(late);
        // The delay of 0.05 is passed at 0.02 + 0.04 = 0.06 seconds.
        FrameLoop.Step(0.04f);
        Assert.False(late);
    }

    sealed class Thrower : Script
    {
        protected override void OnUpdate() => throw new System.InvalidOperationException("broken step");
    }

    [Fact]
    public void A_script_that_throws_is_logged_with_its_path_and_the_frame_goes_on()
    {
        List<string> log = [];
        var sink = Devices.EngineLog.Sink;
        // The sink is shared by everything that logs, so the old one is put back before the
        // asserts can fail.
        Devices.EngineLog.Sink = (_, text) => log.Add(text);
        new SceneObject("bad", new SceneObject("root").Transform).Add<Thrower>();
        new SceneObject("good").Add<Probe>();
        FrameLoop.Step(0.02f);
        Devices.EngineLog.Sink = sink;
        Assert.StartsWith("root/bad: Thrower: ", Assert.Single(log));
        Assert.Equal("create enable start update late", Take());
    }

    [Fact]
    public void Children_may_go_while_one_walks_over_them()
    {
        SceneObject parent = new("parent");
        for (var i = 0; i < 4; i++) _ = new SceneObject(i.ToString(), parent.Transform);
        List<string> met = [];
        foreach (var child in parent.Transform)
        {
            met.Add(child.Name);
            // Destroys 0 and 2 during the walk. If the walk simply counted positions, 1 would slip
            // into the place of 0 and be skipped.
            if (met.Count % 2 == 1) Objects.DestroyNow(child.Object);
        }
        Assert.Equal("0 1 2 3", string.Join(' ', met));
        Assert.Equal(["1", "3"], parent.Transform.Select(c => c.Name));
    }

    [Fact]
    public void A_frame_without_changes_allocates_nothing()
    {
        // With a hundred scripts over fifty frames, even one small allocation in each update would
        // show up 5000 times.
        for (var i = 0; i < 100; i++) new SceneObject("o").Add<Spinner>();
        var waiting = new SceneObject("all that waits and goes on").Add<Probe>();
        waiting.Enabled = false;
        waiting.Run(waiting.Steps());
        waiting.CallLater(() => { }, 100);
        waiting.Transform.MoveXTo(100, 100);
        // 9,000,000 samples at 44,100 a second last about 204 seconds, so the sound is still
        // playing while the frames are measured.
        waiting.Object.Add<AudioSource>().Play(new SoundClip(new short[9_000_000], 1, 44_100));
        waiting.Object.Add<BoxCollider2D>().IsTrigger = true;
        new SceneObject("inside").Add<BoxCollider2D>();
        Objects.Destroy(waiting, 100);
        // Lets the routine finish and lists grow to their size before measuring; the delays of 100
        // remain pending throughout.
        Frames.Run(1);
        for (var i = 0; i < 5; i++) FrameLoop.Step(0.02f);
        // Counts this thread alone, so work on other threads does not disturb the result.
        var before = System.GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 50; i++) FrameLoop.Step(0.02f);
        Assert.Equal(0, System.GC.GetAllocatedBytesForCurrentThread() - before);
    }

    sealed class Spinner : Script
    {
        protected override void OnUpdate() => Transform.Rotate(new Vector3(0, 90 * Time.Delta, 0));
    }

    abstract class Late : Script
    {
        /// <summary>
        /// Writes the concrete type, so one hook serves all the classes below.
        /// </summary>
        protected override void OnLateUpdate() => seen.Add(GetType().Name);
    }

    sealed class Plain : Late;
    /// <summary>
    /// Lower numbers run earlier, and OwnEye inherits this one. Plain has no number and falls
    /// between -10 and 10.
    /// </summary>
    [RunOrder(-10)] class Eye : Late;
    sealed class OwnEye : Eye;
    [RunOrder(10)] sealed class NameTag : Late;

    [Fact]
    public void A_number_on_the_class_decides_who_runs_first_whenever_it_was_enabled()
    {
        SceneObject o = new("a");
        o.Add<NameTag>();
        o.Add<Plain>();
        var eye = o.Add<Eye>();
        o.Add<OwnEye>();
        FrameLoop.Step(0.02f);
        Assert.Equal("Eye OwnEye Plain NameTag", Take());
        eye.Enabled = false;
        FrameLoop.Step(0.02f);
        Take();
        eye.Enabled = true;
        FrameLoop.Step(0.02f);
        // Among equal numbers the order of enabling decides: Eye was enabled again last and now
        // follows OwnEye, but still precedes Plain.
        Assert.Equal("OwnEye Eye Plain NameTag", Take());
    }

    [Fact]
    public void An_answer_that_comes_after_a_reset_is_for_nobody()
    {
        List<string> heard = [];
        // Taken before the reset, this marks the world for which the answer was meant. Reset makes
        // another one, so a call posted with the old value is dropped.
        var world = FrameLoop.World;
        FrameLoop.Reset();
        FrameLoop.Post(() => heard.Add("late"), world);
        FrameLoop.Post(() => heard.Add("in time"), FrameLoop.World);
        FrameLoop.Step(1);
        Assert.Equal(["in time"], heard);
    }
}
