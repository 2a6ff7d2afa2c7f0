/*
 * Hangs signs on the canvas that follow figures in the world. Tags with name and life stay on
 * view, while numbers come and go with the Cues of the figure they belong to. Both kinds go
 * through Follow, which ties a sign to its owner, the eye and a height above.
 */
using System.Numerics;
using Controls;
using Gallery.World;
using Looks;
using Platform.Core;
using Platform.Graphics;
using Platform.Interface;
using Platform.Maths;
using Platform.Tweens;
using static Gallery.Look.Props;

namespace Gallery.Look;

/// <summary>Names, life and numbers over the fighters.</summary>
sealed class Overhead(SceneObject canvas, Camera eye)
{
    /// <summary>
    /// Life is the filled part of the bar, from 0 to 1.
    /// </summary>
    public NameTag Name(SceneObject who, string name, float life, float height = 2.25f, bool isFoe = false, bool isSteered = false)
    {
        var tag = Add("UI/Battle/NameTag", canvas);
        var label = tag.Part<Label>("Name");
        var bar = tag.Part<Image>("Life/Fill");
        (label.Text, bar.FillAmount) = (name, life);
        if (isFoe) (label.Color, bar.Color) = (Palette.Foe, Palette.FoeLife);
        tag.Transform.Find("Steered")!.Object.SetActive(isSteered);
        return Follow(tag, who, new(0, height, 0));
    }

    public void Damage(SceneObject who, float at, string text, float size, Vector3 above, float tilt) => Number(who, at, text, size, above, tilt, Palette.White, Palette.Ink);
    public void Healing(SceneObject who, float at, string text, Vector3 above) => Number(who, at, text, 33, above, 0, Palette.Jade, Palette.Paper);

    /// <summary>
    /// The seal is a child of the number, so it tilts, scales and vanishes with it. At size 57 it
    /// is about 43 wide and sits about 111 to the left.
    /// </summary>
    public void Critical(SceneObject who, float at, string text, Vector3 above)
    {
        const float size = 57;
        SceneObject number = Number(who, at, text, size, above, 7, Palette.Wound, Palette.Paper), seal = Add("UI/Control/Seal", number);
        // Number has already switched its object off, so the search must take in inactive
        // children.
        var sign = seal.GetInChildren<Label>(true)!;
        (sign.Text, sign.FontSize) = ("暴", size * .56f);
        ((RectTransform)seal.Transform).Place(new(.5f), new(-size * 1.95f, 0), new(size * .76f));
    }

    // Jumps up at this second of each round.
    SceneObject Number(SceneObject who, float at, string text, float size, Vector3 above, float tilt, Color color, Color outline)
    {
        // The figure must already have Cues. Keep the second plus .9 within the round's 3.2,
        // because cues still waiting when a round ends are skipped.
        var number = Add("UI/Battle/Number", canvas);
        var label = number.GetInChildren<Label>()!;
        (label.Text, label.FontSize, label.Color, label.OutlineColor) = (text, size, color, outline);
        number.Transform.LocalEulerAngles = new(0, 0, tilt);
        Follow(number, who, above);
        // Kept, so that one tween can be restarted in each round.
        var pop = number.Transform.ScaleTo(1, .16f).Keep();
        // Cues of the same second run in the order they were added: the number is shown, then set
        // to 1.7 and shrunk towards 1.
        who.Get<Cues>()!.Show(at, number, .9f).At(at, () =>
        {
            number.Transform.LocalScale = new(1.7f);
            pop.Restart();
        });
        return number;
    }

    NameTag Follow(SceneObject sign, SceneObject who, Vector3 above)
    {
        var tag = sign.Add<NameTag>();
        (tag.Owner, tag.Eye, tag.Above) = (who.Transform, eye, above);
        return tag;
    }
}
