namespace Gallery.World;

using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Gallery.Interface;
using Platform.Animation;
using Platform.Graphics;
using Platform.Interface;
using Platform.Objects;
using Platform.Particles;
using Platform.Text;

/// <summary>What the layer can do, in one picture.</summary>
public sealed class Opening : WorldScene
{
    static readonly string[] names = ["沈磐", "裴惊鸿", "顾长川", "云笺", "燕疏", "墨影狼", "岩鬃彘", "角墨狼", "石敢当", "柳扶风", "白露", "青崖"];
    static readonly string[] colors = ["7C5A3C", "8E4F58", "3F5877", "8FA6A3", "67704A"];
    static readonly string[] moves = ["idle", "run", "wave"];

    readonly List<NameTag> tags = [];

    public override string Title => "云栖墨台 · the whole layer in one picture";

    protected override void Build()
    {
        base.Build();
        for (int i = 0; i < names.Length; i++)
        {
            float angle = MathF.Tau * i / names.Length;
            SceneObject figure = Figure(names[i], new(MathF.Sin(angle) * 4 - 1.5f, 0, MathF.Cos(angle) * 3.2f), angle * 180 / MathF.PI + 90, Color.Parse(colors[i % colors.Length]));
            figure.Get<AnimController>()!.Play(moves[i % 3], 0, i * 0.13f);
            tags.Add(Tag(figure, names[i], 1 - i * 0.07f));
        }
        ParticleSystem fire = Effects.Fire(new(-1.5f, 0, 0));
        ScrollView list = Panel();
        WaitUntil("the fire burns", () => fire.Count > 20);
        Vector2 first = default;
        Do("scroll the list", () =>
        {
            first = list.Content!.AnchoredPosition;
            Hand.Drag(list, new(0, 120));
        });
        Check("the list moved", () => list.Content!.AnchoredPosition.Y > first.Y + 50);
        Check("every name stands over its owner", () => tags.All(t => MathF.Abs(Eye.WorldToScreen(t.Owner!.Position + NameTag.Head).X - Root.Get<Canvas>()!.Camera!.WorldToScreen(t.Transform.Position).X) < 3));
    }

    NameTag Tag(SceneObject figure, string name, float life)
    {
        RectTransform place = Place(Root, name, 0, 0, 90, 30);
        place.Pivot = new(0.5f, 0);
        Label label = Text(place.Object, name, 0, 0, 90, 20, 15, TextAlign.MiddleCenter);
        (label.OutlineWidth, label.OutlineColor) = (3, Skin.Paper);
        Image bar = Picture(place.Object, "Life", 14, 22, 62, 6, color: Skin.Ink);
        Slider slider = bar.Object.Add<Slider>();
        slider.Fill = Picture(bar.Object, "Fill", 0, 0, 0, 0, color: Color.Parse("4E7A58")).RectTransform;
        slider.Fill.Stretch(0, 1, 0, 1);
        slider.Value = life;
        NameTag tag = place.Object.Add<NameTag>();
        (tag.Owner, tag.Eye, tag.Life) = (figure.Transform, Eye, slider);
        return tag;
    }

    ScrollView Panel()
    {
        Image sheet = Picture(Root, "Sheet", 960, 60, 290, 600, Skin.Sheet());
        Text(sheet.Object, "队伍", 24, 16, 200, 40, 26);
        ScrollView view = Picture(sheet.Object, "View", 20, 64, 250, 510, color: Color.Clear).Object.Add<ScrollView>();
        view.Object.Add<RectMask>();
        view.Horizontal = false;
        view.Content = Place(view.Object, "Content", 0, 0, 250, names.Length * 64);
        for (int i = 0; i < names.Length; i++)
        {
            Image row = Picture(view.Content.Object, names[i], 0, i * 64, 250, 58, Skin.Slip(), Skin.Paper);
            Picture(row.Object, "Face", 10, 9, 40, 40, Skin.Disc(), Color.Parse(colors[i % colors.Length]));
            Text(row.Object, names[i], 64, 4, 120, 50);
        }
        return view;
    }
}
