/*
 * Sends a disc along a track and back, and counts the rewards it touches. Every item carries a
 * trigger and a Touched component, whose callback colours the item, raises the shared counter and
 * switches the trigger off. The steps start the movement, wait for its end and then compare the
 * counter.
 */
using Gallery.Interface;
using Looks;
using Platform.Collisions;
using Platform.Core;
using Platform.Interface;
using Platform.Tweens;

namespace Gallery.Basics;

/// <summary>Someone runs through rewards and a barrier; each is a 2D trigger that acts once.</summary>
public sealed class Runner : InterfaceScene
{
    public override string Title => "平面触发器 · 2D triggers";

    protected override void Build()
    {
        base.Build();
        var track = Picture(Root, "Track", 60, 210, 1160, 300, Skin.Sheet()).Object;
        var count = Text(track, "0", 40, 20, 200, 50, 32);
        var touched = 0;
        for (var i = 0; i < 5; i++)
        {
            // The runner covers heights 180 to 240. Items at 190 lie in its way, while the third,
            // from 70 to 120, hangs clear of it; hence the 4 in the last check.
            var item = Picture(track, "Item", 250 + i * 160, i == 2 ? 70 : 190, 50, 50, Skin.Disc(), i == 2 ? Palette.Silk : Palette.Gold);
            var area = item.Object.Add<BoxCollider2D>();
            (area.IsTrigger, area.Size) = (true, new(50));
            item.Object.Add<Touched>().Call = () =>
            {
                item.Color = Palette.Vermilion;
                count.Text = $"{++touched}";
                // Without this the way back would count each item again.
                area.Enabled = false;
            };
        }
        var runner = Picture(track, "Runner", 40, 180, 60, 60, Skin.Disc(), Palette.Jade);
        runner.Object.Add<BoxCollider2D>().Size = new(60);
        Tween? run = null;
        // Both targets are worked out before anything moves, so the second one is the starting
        // place.
        Do("run to the end and back", () => run = new Sequence(runner).Append(runner.Transform.MoveXTo(runner.Transform.LocalPosition.X + 1000, 2).Eased(Ease.Linear))
            .Append(runner.Transform.MoveXTo(runner.Transform.LocalPosition.X, 1)));
        WaitUntil("the way is done", () => run is { Done: true });
        Check("what lay on it was touched once, what hung above was not", () => touched == 4);
    }
}
