namespace Gallery.Look;

using System.Numerics;
using Gallery.World;
using Platform.Graphics;
using Platform.Interface;
using Platform.Objects;
using Platform.Tweens;
using static Props;

/// <summary>Names, life and numbers over the fighters.</summary>
sealed class Overhead(SceneObject canvas, Camera eye)
{
    static readonly Color paper = Color.Parse("FBF3E2"), ink = Color.Parse("201D1D"), white = Color.Parse("FFF9EA"), jade = Color.Parse("1D8F78");

    public NameTag Name(SceneObject who, string name, float life, float height = 2.25f, bool isFoe = false, bool isSteered = false)
    {
        SceneObject tag = Add("UI/Battle/NameTag", canvas);
        Label label = tag.Transform.Find("Name")!.Object.Get<Label>()!;
        Image bar = tag.Transform.Find("Life/Fill")!.Object.Get<Image>()!;
        (label.Text, bar.FillAmount) = (name, life);
        if (isFoe) (label.Color, bar.Color) = (Color.Parse("7A2A1D"), Color.Parse("9A4636"));
        tag.Transform.Find("Steered")!.Object.SetActive(isSteered);
        return Follow(tag, who, new(0, height, 0));
    }

    public void Damage(SceneObject who, float at, string text, float size, Vector3 above, float tilt) => Number(who, at, text, size, above, tilt, white, ink);
    public void Healing(SceneObject who, float at, string text, Vector3 above) => Number(who, at, text, 22, above, 0, jade, paper);

    public void Critical(SceneObject who, float at, string text, Vector3 above)
    {
        const float size = 38;
        SceneObject number = Number(who, at, text, size, above, 7, Color.Parse("D8381F"), paper), seal = Add("UI/Control/Seal", number);
        Label sign = seal.GetInChildren<Label>(true)!;
        (sign.Text, sign.FontSize) = ("暴", size * .56f);
        ((RectTransform)seal.Transform).Place(new(.5f), new(-size * 1.95f, 0), new(size * .76f));
    }

    // Jumps up at this second of each round.
    SceneObject Number(SceneObject who, float at, string text, float size, Vector3 above, float tilt, Color color, Color outline)
    {
        SceneObject number = Add("UI/Battle/Number", canvas);
        Label label = number.GetInChildren<Label>()!;
        (label.Text, label.FontSize, label.Color, label.OutlineColor) = (text, size, color, outline);
        number.Transform.LocalEulerAngles = new(0, 0, tilt);
        Follow(number, who, above);
        Tween pop = number.Transform.ScaleTo(1, .16f).Keep();
        who.Get<Cues>()!.Show(at, number, .9f).At(at, () =>
        {
            number.Transform.LocalScale = new(1.7f);
            pop.Restart();
        });
        return number;
    }

    NameTag Follow(SceneObject sign, SceneObject who, Vector3 above)
    {
        NameTag tag = sign.Add<NameTag>();
        (tag.Owner, tag.Eye, tag.Above) = (who.Transform, eye, above);
        return tag;
    }
}
