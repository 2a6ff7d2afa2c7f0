using global::Looks;
using Platform.Core;
using Platform.Graphics;

namespace Client.Tests.Looks;

public sealed class SteadyHandTests
{
    [Fact]
    public void Pictures_begin_plainly_grow_rich_at_once_and_plainer_step_by_step_when_they_are_slow()
    {
        FrameLoop.Reset();
        SceneObject eye = new("Eye");
        eye.Add<Camera>();
        var ink = eye.Add<InkCamera>();
        var hand = eye.Add<SteadyHand>();

        Run(.3f, 60);
        Assert.Equal(Finish.Plain, ink.Finish);
        Run(1.2f, 60);
        Assert.Equal(Finish.Fine, ink.Finish);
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
        for (; !hand.PaintsInFull(); more++) FrameLoop.Step(0.1f);
        Assert.Equal(Finish.Fine, ink.Finish);
        Assert.InRange(more, 8, 20);

        ink.Finish = Finish.Plain;
        Run(5, 60);
        Assert.Equal(Finish.Fine, ink.Finish);
        FrameLoop.Reset();
    }

    static void Run(float seconds, int rate)
    {
        for (var i = 0; i < seconds * rate; i++) FrameLoop.Step(1f / rate);
    }
}
