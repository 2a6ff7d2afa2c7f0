/*
 * Checks that SetTimeScaleDelay waits, slows the game and restores it by real time, and restores
 * it too when its object is destroyed.
 */
namespace Client.Tests;

public sealed class SlowMotionTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly SetTimeScaleDelay slow = new SceneObject("slow").Add<SetTimeScaleDelay>();
    int ends;

    public void Dispose() => world.Dispose();

    [Fact]
    public void It_waits_lasts_and_ends_in_real_time()
    {
        slow.Begin(0.25f, 0.1f, 0.5f, () => ends++);
        Frames.Run(0.125f, 0.125f);
        Assert.Equal(1, Time.Scale);
        Frames.Run(0.25f, 0.125f);
        Assert.Equal((0.1f, 0), (Time.Scale, ends));
        // Measured in slowed time, this half second would count as 0.05 and not end it.
        Frames.Run(0.5f, 0.125f);
        Assert.Equal((1, 1), (Time.Scale, ends));
    }

    [Fact]
    public void The_game_never_stays_slow_when_it_goes()
    {
        slow.Begin(0, 0.1f, 5, () => ends++);
        Frames.Run(0.125f, 0.125f);
        Objects.DestroyNow(slow.Object);
        Assert.Equal((1, 0), (Time.Scale, ends));
    }
}
