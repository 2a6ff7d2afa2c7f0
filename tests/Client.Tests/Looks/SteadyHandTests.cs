/*
 * Feeds SteadyHand with made-up frame rates and watches what becomes of InkCamera.Finish and
 * Camera.PictureScale. Begin puts camera, ink and hand on one object in a cleared FrameLoop, and
 * Run steps the loop at a given rate. The spans matter as much as the rates, because the hand
 * changes its mind only after a while. The FrameLoop is shared, so each test resets it when it is
 * done.
 */
using global::Looks;
using Helpers;
using Platform.Core;
using Platform.Graphics;

namespace Client.Tests.Looks;

public sealed class SteadyHandTests
{
    [Fact]
    public void Pictures_begin_plainly_grow_rich_at_once_and_plainer_step_by_step_when_they_are_slow()
    {
        var (_, ink, hand) = Begin();

        Run(.3f, 60);
        Assert.Equal(Finish.Plain, ink.Finish);
        Run(1.2f, 60);
        Assert.Equal(Finish.Fine, ink.Finish);
        // Thirty pictures a second are enough to keep a finish but, as ten seconds of them show
        // further down, not to win one back.
        Run(4.2f, 30);
        Assert.Equal(Finish.Fine, ink.Finish);
        Run(3, 8);
        Assert.Equal(Finish.Normal, ink.Finish);
        Run(2, 19);
        Assert.Equal(Finish.Plain, ink.Finish);
        Run(10, 30);
        Assert.Equal(Finish.Plain, ink.Finish);

        // The picture that is kept does not show the haste.
        var more = 0;
        Patience.Until(() => hand.PaintsInFull(), () =>
        {
            FrameLoop.Step(0.1f);
            more++;
        }, 100);
        Assert.Equal(Finish.Fine, ink.Finish);
        // At a tenth of a second each, these are 0.8 to 2 seconds: the full picture needs some
        // time, but not much.
        Assert.InRange(more, 8, 20);

        // A finish set from outside doesn't last: five quick seconds bring the fine one back.
        ink.Finish = Finish.Plain;
        Run(5, 60);
        Assert.Equal(Finish.Fine, ink.Finish);
        FrameLoop.Reset();
    }

    [Fact]
    public void A_machine_that_is_quick_only_with_plain_pictures_soon_stays_with_them()
    {
        var (_, ink, _) = Begin();
        // For these 20 seconds the finish may still swing, as 60 pictures a second invite it up
        // and 10 drive it down again. In the 60 seconds after them it may not leave Plain even
        // once.
        for (var i = 0; i < 200; i++) Run(.1f, ink.Finish == Finish.Plain ? 60 : 10);
        for (var i = 0; i < 600; i++)
        {
            Run(.1f, ink.Finish == Finish.Plain ? 60 : 10);
            Assert.Equal(Finish.Plain, ink.Finish);
        }
        FrameLoop.Reset();
    }

    [Fact]
    public void A_screen_before_the_place_changes_nothing_however_fast_it_is()
    {
        var (camera, ink, _) = Begin();
        Run(3, 8);
        camera.Enabled = false;
        Run(10, 60);
        camera.Enabled = true;
        // The ten quick seconds with the camera off don't count. The wait begins anew: still Plain
        // after 1.9 seconds, and one step up after 2.2.
        Run(1.9f, 60);
        Assert.Equal(Finish.Plain, ink.Finish);
        Run(.3f, 60);
        Assert.Equal(Finish.Normal, ink.Finish);
        FrameLoop.Reset();
    }

    [Theory]
    [InlineData(2, 4, 60, 2)]
    [InlineData(2, 0, 200, 1)]
    [InlineData(3, 2, 200, 1.4142135f)]
    // There would be fewer pictures than before.
    [InlineData(3, 2, 60, 1)]
    [InlineData(3, 0, 200, 1)]
    [InlineData(4, 0, 200, 1)]
    public void Smooth_edges_are_drawn_larger_where_the_level_and_the_time_allow_it(int level, int samples, int rate, float scale)
    {
        var (camera, _, _) = Begin();
        // Both settings outlive the test, so they are put back at the end.
        var first = (App.QualityLevel, App.QualitySamples);
        (App.QualityLevel, App.QualitySamples) = (level, samples);
        Run(5, rate);
        // The scale fits the square root of the samples: 4 give 2, and 2 give 1.4142135, which is
        // twice the pixels.
        Assert.Equal(scale, camera.PictureScale);
        // The tick counts at once.
        App.QualitySamples = 0;
        Run(.1f, rate);
        Assert.Equal(1, camera.PictureScale);
        (App.QualityLevel, App.QualitySamples) = first;
        FrameLoop.Reset();
    }

    static (Camera, InkCamera, SteadyHand) Begin()
    {
        // Clears what a test that failed before its own reset may have left.
        FrameLoop.Reset();
        SceneObject eye = new("Eye");
        return (eye.Add<Camera>(), eye.Add<InkCamera>(), eye.Add<SteadyHand>());
    }

    static void Run(float seconds, int rate)
    {
        // Seconds become steps: 3 seconds at 8 are 24 steps of 0.125.
        for (var i = 0; i < seconds * rate; i++) FrameLoop.Step(1f / rate);
    }
}
