/*
 * Starts tweens on one transform, moves the frame loop on by known times and checks values,
 * callbacks and whether the tween is still active. The constructor resets the loop and makes a new
 * object for each test. Nothing moves between the calls to FrameLoop.Step and Frames.Run, so the
 * sums of their times decide what must have happened. These sums stay a little short of or beyond
 * a limit, so that rounding does not matter.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Core;
using Platform.Tweens;

namespace Platform.Tests.Tweens;

public sealed class TweenTests
{
    readonly Transform t;

    public TweenTests()
    {
        FrameLoop.Reset();
        t = new SceneObject("t").Transform;
    }

    [Fact]
    public void A_value_eases_out_after_its_delay_and_arrives_exactly()
    {
        int started = 0, completed = 0;
        var tween = t.MoveXTo(10, 0.4f).After(0.2f).OnStart(() => started++).OnComplete(() => completed++);
        Frames.Run(0.18f);
        Assert.Equal((0f, 0), (t.LocalPosition.X, started));
        Frames.Run(0.22f);
        // At 0.4 s the delay of 0.2 s is over and half the length has passed. Without a chosen
        // ease the tween slows towards its end: 1 - 0.5 * 0.5 = 0.75, so 7.5 of 10.
        Assert.Equal(7.5f, t.LocalPosition.X, 0.01f);
        Frames.Run(0.24f);
        Assert.Equal((10f, 1, 1, false), (t.LocalPosition.X, started, completed, tween.IsActive));
    }

    [Fact]
    public void No_length_acts_within_the_frame_and_still_waits_for_its_delay()
    {
        var done = false;
        t.ScaleTo(3, 0);
        t.MoveYTo(1, 0).After(0.5f).OnComplete(() => done = true);
        FrameLoop.Step(0.02f);
        Assert.Equal(new Vector3(3), t.LocalScale);
        // Adds up to 0.48 s, just short of the delay; the next run reaches 0.54 s.
        Frames.Run(0.46f);
        Assert.False(done);
        Frames.Run(0.06f);
        Assert.True(done && t.LocalPosition.Y == 1);
    }

    [Fact]
    public void A_kept_tween_is_led_elsewhere_in_every_frame_without_garbage()
    {
        var tween = t.ScaleTo(2, 1);
        // A kept tween stays active after its end, only no longer playing, so ChangeEnd can set it
        // going again.
        tween.Keep();
        Frames.Run(1.2f);
        Assert.True(tween is { IsActive: true, IsPlaying: false } && t.LocalScale == new Vector3(2));
        // Counts this thread alone, so tests running beside it do not disturb the result. The
        // tween has already run once by now.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
        {
            tween.ChangeEnd(new Vector3(i));
            FrameLoop.Step(0.02f);
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        t.LocalScale = new Vector3(5);
        // One second in all, with the end set anew in every frame: the scale must come down from 5
        // to near 1 but need not arrive. A single ChangeEnd with a full second after it must
        // arrive exactly.
        for (var i = 0; i < 50; i++)
        {
            tween.ChangeEnd(Vector3.One);
            FrameLoop.Step(0.02f);
        }
        Assert.InRange(t.LocalScale.X, 1, 2);
        tween.ChangeEnd(Vector3.One);
        Frames.Run(1.04f);
        Assert.Equal(Vector3.One, t.LocalScale);
    }

    [Fact]
    public void A_sequence_keeps_its_order_through_zero_steps_loops_and_long_frames()
    {
        List<string> seen = [];
        Sequence s = new(t);
        // The steps without length must run in order within one frame, and the negative wait must
        // neither delay nor turn back what follows. A round takes 0.1 s of waiting and 0.1 s of
        // moving.
        s.Append(() => seen.Add("a")).Append(t.MoveXTo(1, 0).OnComplete(() => seen.Add("b"))).Wait(-1).Wait(0.1f).Append(() => seen.Add("c"));
        s.Append(t.MoveXTo(5, 0.1f).OnStart(() => seen.Add("d")));
        s.Repeat(2).OnComplete(() => seen.Add("end"));
        FrameLoop.Step(0.02f);
        Assert.Equal("a b", string.Join(' ', seen));
        FrameLoop.Step(0.3f);
        // One long frame leads to 0.32 s, through the end of the first round at 0.2 s and the
        // second c at 0.3 s. The text is cut after that c, so it stays open whether the second d
        // has begun.
        Assert.Equal("a b c d a b c", string.Join(' ', seen)[..13]);
        Frames.Run(0.2f);
        Assert.Equal("a b c d a b c d end", string.Join(' ', seen));
        Assert.Equal(5, t.LocalPosition.X);
    }

    [Fact]
    public void Tweens_end_with_their_target_and_can_be_stopped_by_it()
    {
        var called = false;
        Tween other = new SceneObject("other").Transform.MoveXTo(1, 1), own = t.MoveXTo(1, 1), dying = t.MoveYTo(1, 0.1f).OnComplete(() => called = true);
        // Given the object, this also ends tweens whose target is its transform. They end without
        // OnComplete, as does the one whose object is destroyed below.
        Tween.KillAll(t.Object);
        Assert.True(!own.IsActive && !dying.IsActive && other.IsActive);
        var last = t.MoveYTo(1, 0.1f).OnComplete(() => called = true);
        Objects.DestroyNow(t.Object);
        Frames.Run(0.2f);
        Assert.True(!called && !last.IsActive);
        // With true the tween jumps to its end value before it stops.
        other.Kill(true);
        Assert.Equal(1, other.Target is Transform o ? o.LocalPosition.X : 0);
    }

    [Fact]
    public void Shakes_and_paths_end_where_they_should()
    {
        t.LocalPosition = new(1, 2, 3);
        t.ShakePosition(0.2f, new(10, 10, 0), 50).After(0.05f);
        float farthest = 0;
        for (var i = 0; i < 30; i++)
        {
            FrameLoop.Step(0.01f);
            farthest = Math.Max(farthest, Vector3.Distance(t.LocalPosition, new(1, 2, 3)));
            Assert.Equal(3, t.LocalPosition.Z);
        }
        // Both axes at their full 10 give a distance of about 14.1, hence the upper limit of 15;
        // the lower one proves that it shook at all.
        Assert.True(farthest is > 2 and < 15);
        Assert.Equal(new(1, 2, 3), t.LocalPosition);

        t.MoveAlong([Vector3.Zero, new(5, 10, 0), new(10, 0, 0)], 1).Eased(Ease.Linear);
        Frames.Run(0.52f);
        // Halfway through a linear path of three points the transform must pass near the middle
        // one.
        Assert.True(Vector3.Distance(new(5, 10, 0), t.LocalPosition) < 0.6f, $"{t.LocalPosition}");
        Frames.Run(0.52f);
        Assert.True(Vector3.Distance(new(10, 0, 0), t.LocalPosition) < 1e-4f);
    }

    [Fact]
    public void Stopping_all_of_a_target_takes_the_paused_ones_too()
    {
        var tween = t.MoveXTo(1, 1);
        FrameLoop.Step(0.1f);
        tween.Pause();
        FrameLoop.Step(0.1f);
        Tween.KillAll(t);
        Assert.False(tween.IsActive);
        tween.Resume();
        Frames.Run(1);
        // The tenth of a second before the pause moved X to about 1 - 0.9 * 0.9 = 0.19, so staying
        // within 0.2 shows that Resume did not revive the tween.
        Assert.Equal(0, t.LocalPosition.X, 0.2f);
    }
}
