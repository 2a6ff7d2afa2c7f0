/*
 * Demonstrates tweens in four parts: all easings in parallel, a path, a stamped seal and rolling
 * numbers. Build makes two panels and calls one method for each part; the method draws its widgets
 * and adds its own steps, so the order of the calls is the order of the show. The steps start the
 * tweens and then wait for a state that they pass through or end in.
 */
using System;
using System.Linq;
using System.Numerics;
using Gallery.Interface;
using Looks;
using Platform.Core;
using Platform.Interface;
using Platform.Text;
using Platform.Tweens;

namespace Gallery.Basics;

/// <summary>Every easing side by side, then a path, a shake, a sequence and a rolling number.</summary>
public sealed class Tweening : InterfaceScene
{
    const float Way = 420;

    public override string Title => "缓动与序列 · movement over time";

    protected override void Build()
    {
        base.Build();
        SceneObject left = Picture(Root, "Left", 30, 30, 640, 660, Skin.Sheet()).Object, right = Picture(Root, "Right", 700, 30, 550, 660, Skin.Sheet()).Object;
        Eases(left);
        Flight(right);
        Stamp(right);
        Number(right);
    }

    void Eases(SceneObject panel)
    {
        var eases = Enum.GetValues<Ease>();
        var discs = new Transform[eases.Length];
        float start = 0;
        for (var i = 0; i < eases.Length; i++)
        {
            Text(panel, eases[i].ToString(), 30, 40 + i * 100, 110, 40);
            // The track is 40 longer than the way because a disc is 40 wide and is moved by its
            // edge.
            Picture(panel, "Track", 150, 58 + i * 100, Way + 40, 4, color: Palette.Silk);
            discs[i] = Picture(panel, "Disc", 150, 40 + i * 100, 40, 40, Skin.Disc(), i % 2 == 0 ? Palette.Vermilion : Palette.Jade).Transform;
            // Every disc begins at the same x, so the last value holds for them all.
            start = discs[i].LocalPosition.X;
        }
        Do("send the discs", () =>
        {
            for (var i = 0; i < discs.Length; i++) discs[i].MoveXTo(start + Way, 1.5f).Eased(eases[i]);
        });
        WaitUntil("they part on their way", () => discs.Max(d => d.LocalPosition.X) - discs.Min(d => d.LocalPosition.X) > 80);
        // The comparison is exact, so each easing has to end on the target itself and not merely
        // near it.
        WaitUntil("all arrive at the same place", () => discs.All(d => d.LocalPosition.X == start + Way));
    }

    void Flight(SceneObject panel)
    {
        var coin = Picture(panel, "Coin", 40, 230, 44, 44, Skin.Disc(), Palette.Gold).Transform;
        Vector3 from = coin.LocalPosition, to = from + new Vector3(420, 0, 0);
        // The middle point lies 210 along and 170 up, so the wait for a height above 150 is met
        // only near the top.
        Do("throw the coin", () => coin.MoveAlong([from, (from + to) / 2 + new Vector3(0, 170, 0), to], 1).Eased(Ease.Linear));
        WaitUntil("it flies over the middle", () => coin.LocalPosition.Y > from.Y + 150);
        WaitUntil("it lands", () => Vector3.Distance(coin.LocalPosition, to) < 0.01f);
    }

    void Stamp(SceneObject panel)
    {
        var seal = Picture(panel, "Seal", 195, 320, 160, 160, Skin.Slip(), Palette.Vermilion);
        seal.RectTransform.Pivot = new Vector2(0.5f);
        // Moving the pivot from the corner to the centre would shift the seal by half its size;
        // adding 80 and -80 keeps it in place while it shrinks around its middle.
        seal.RectTransform.AnchoredPosition += new Vector2(80, -80);
        Text(seal.Object, "印", 0, 0, 160, 160, 90, TextAlign.MiddleCenter).Color = Palette.Paper;
        var group = seal.Object.Add<CanvasGroup>();
        group.Alpha = 0;
        Sequence? show = null;
        Do("stamp the seal", () =>
        {
            seal.Transform.LocalScale = new Vector3(2.5f);
            // The fade starts along with the scaling but is not part of the sequence. It takes 0.2
            // seconds against 0.25, so the seal is opaque before it shakes.
            show = new Sequence(seal).Append(seal.Transform.ScaleTo(1, 0.25f).Eased(Ease.InQuad).OnStart(() => group.FadeTo(1, 0.2f)))
                .Append(seal.Transform.ShakePosition(0.3f, new Vector3(10, 10, 0), 50));
        });
        // The end of the sequence says nothing about the separate fade, so both are checked.
        WaitUntil("it is at rest and opaque", () => show is { Done: true } && group.Alpha == 1);
    }

    void Number(SceneObject panel)
    {
        Label count = Text(panel, "0", 40, 520, 470, 60, 44, TextAlign.MiddleCenter), name = Text(panel, "", 40, 590, 470, 40, 24, TextAlign.MiddleCenter);
        Do("count up", () =>
        {
            TransformTweens.Number(count, 0, 128_000, 0.5f, v => count.Text = $"{(int)v}");
            // The text holds a tag, so the wait below looks for an ending that includes the
            // closing one.
            name.RollTo("战力 <color=#DB3A22>128000</color>", 0.8f);
        });
        WaitUntil("the last number stands", () => count.Text == "128000" && name.Text.EndsWith("128000</color>", StringComparison.Ordinal));
    }
}
