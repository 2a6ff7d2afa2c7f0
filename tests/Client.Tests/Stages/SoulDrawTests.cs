/*
 * Checks at which moment of a playing clip BattleSoulDraw dispatches its success event. The
 * listener added in the constructor counts the events in told, which a test does not reset, so the
 * expected numbers are running totals.
 */
using CustomEventSystem;

namespace Client.Tests;

public sealed class SoulDrawTests : IDisposable
{
    readonly EmptyWorld world = new();
    readonly AnimClip clip = new("Cut") { Length = 2 };
    int told;

    public SoulDrawTests() => EventManager.AddListener(EventConst.BATTLESOUL_DRAW_SUCCESS, _ => told++);

    public void Dispose() => world.Dispose();

    [Fact]
    public void It_succeeds_once_each_time_when_the_stroke_has_crossed()
    {
        var seal = new SceneObject("Seal");
        seal.Add<ClipPlayer>().Clip = clip;
        var draw = seal.Add<BattleSoulDraw>();
        seal.Get<ClipPlayer>()!.Play();
        for (var time = 1; time <= 3; time++)
        {
            // 0.6 of 2 seconds, at twice the speed.
            Frames.Run(0.25f);
            Assert.Equal(time - 1, told);
            // The crossing lies at 0.6 / 2 = 0.3 s: 0.25 s falls short of it, 0.25 + 0.15 = 0.4 s
            // is past it.
            Frames.Run(0.15f);
            Assert.Equal(time, told);
            Frames.Run(2);
            Assert.Equal(time, told);
            draw.Enabled = false;
            // Disabling rewinds the clip, so the next round has to cross again from the start.
            Assert.Equal((0, 0), (seal.Get<ClipPlayer>()!["Cut"]!.Time, seal.Get<ClipPlayer>()!["Cut"]!.Speed));
            Frames.Run(0.5f);
            draw.Enabled = true;
        }
        // 0.2 s is less than 0.3 s, so this fourth stroke is cut off before it counts.
        Frames.Run(0.2f);
        seal.SetActive(false);
        Frames.Run(2);
        Assert.Equal(3, told);
    }

    [Fact]
    public void It_waits_for_a_clip_that_comes_later()
    {
        var seal = new SceneObject("Seal");
        seal.Add<BattleSoulDraw>();
        Frames.Run(1);
        var player = new SceneObject("Stroke", seal.Transform).Add<ClipPlayer>();
        player.Clip = clip;
        player.Play();
        Frames.Run(0.2f);
        Assert.Equal(0, told);
        Frames.Run(0.3f);
        Assert.Equal(1, told);
    }
}
