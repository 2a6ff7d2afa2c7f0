/*
 * Checks tweens, key frames and shakes by stepping frames of chosen lengths and reading factors or
 * positions. The constructor resets the frame loop and gives it a new window, as both are shared
 * between tests.
 */
using System.Collections.Generic;
using System.Numerics;
using CustomTween;
using Platform.Core;
using Platform.Devices;
using Platform.Interface;
using Platform.Tests.Interface;
using SimpleEasing;

namespace Controls.Tests;

public sealed class MotionTests
{
    /// <summary>
    /// Records the factor at each Lerp instead of moving anything, so a test can see the exact
    /// sequence a tween runs through.
    /// </summary>
    sealed class Factors : BaseTween
    {
        public readonly List<float> Seen = [];

        public void Begin(float duration)
        {
            curBaseTweenData = new TweenData { duration = duration };
            curBaseTweenData.SetEnabled(true);
        }

        protected override void Lerp() => Seen.Add(CalcLerpFactor());
    }

    public MotionTests()
    {
        FrameLoop.Reset();
        Screen.Window = new NullWindow();
    }

    static void Step(int frames, float delta)
    {
        for (var i = 0; i < frames; i++) FrameLoop.Step(delta);
    }

    [Fact]
    public void A_tween_interpolates_with_the_time_before_the_frame_and_ends_on_its_target()
    {
        var tween = new SceneObject().Add<Factors>();
        tween.Begin(1);
        // A factor is computed before the frame's time is added, so the first is 0. The fifth
        // would be 1.2 and is held at 1, and the last three frames add nothing.
        Step(8, 0.3f);
        Assert.Equal([0, 0.3f, 0.6f, 0.9f, 1], tween.Seen, static (a, b) => System.Math.Abs(a - b) < 1e-5f);
    }

    [Fact]
    public void A_move_stops_where_the_frame_before_its_end_left_it()
    {
        var tween = new SceneObject().Add<TransformTween>();
        tween.Begin(0, 1, new Vector3(10, 0, 0), default, EasingTypes.Linear);
        Step(10, 0.3f);
        // The last position is set at 0.9 s, which is 9 of 10. The tween then ends without jumping
        // to its target.
        Assert.Equal(9, tween.Transform.Position.X, 1e-4f);
    }

    [Fact]
    public void Key_frames_follow_each_other_and_call_back_once()
    {
        var tween = new SceneObject().Add<TransformTween>();
        TransformTweenData first = new(), second = new();
        first.SetData(5, 0.5f, new Vector3(4, 0, 0), new Vector3(0, 270, 0), EasingTypes.Linear);
        second.SetData(0, 0, new Vector3(4, 6, 0), default, EasingTypes.Linear);
        var done = 0;
        // An empty sequence must not call back, or done would be 101 at the end.
        tween.BeginAll([], () => done += 100);
        tween.BeginAll([first, second], () => done++);
        Step(8, 0.099f);
        Assert.Equal((1, 6), (done, (int)tween.Transform.Position.Y));
        // The target angle of 270 has been rewritten to -90, the shorter way from 0.
        Assert.Equal(-90, first.angle.Y);
    }

    [Fact]
    public void A_shake_fades_and_ends_where_the_element_belongs_even_in_a_new_window()
    {
        Stage stage = new();
        var element = stage.Add<Image>(100, 100, 40, 40);
        // Anchored to the upper right corner, the element moves with the window's size while its
        // anchored position stays the same. The resize in the sixth frame would expose a shake
        // that returned to a remembered absolute place.
        element.RectTransform.AnchorMin = element.RectTransform.AnchorMax = Vector2.One;
        element.RectTransform.AnchoredPosition = new(-100, -100);
        var shake = element.Object.Add<UIShake>();
        stage.Step();
        // A shake without duration must leave no trace on the real one that follows.
        shake.PlayShake(0, new Vector3(10, 5, 0));
        shake.PlayShake(0.3f, new Vector3(10, 5, 0));
        var moved = false;
        for (var i = 0; i < 20; i++)
        {
            stage.Step();
            var offset = element.RectTransform.AnchoredPosition - new Vector2(-100, -100);
            Assert.InRange(offset.X, -10.01f, 10.01f);
            Assert.InRange(offset.Y, -5.01f, 5.01f);
            moved |= offset != default;
            if (i == 5) Screen.Window.Resize(1000, 700, false);
        }
        Assert.True(moved);
        Assert.Equal(0, Vector2.Distance(new(-100, -100), element.RectTransform.AnchoredPosition), 0.01f);
    }
}
