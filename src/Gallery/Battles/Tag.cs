namespace Gallery.Battles;

using System.Linq;
using System.Numerics;
using Gallery.Interface;
using Platform.Graphics;
using Platform.Interface;
using Platform.Objects;
using Platform.Text;

/// <summary>Name, life and buffs over a fighter's head.</summary>
sealed class Tag : Script
{
    static readonly Color pine = Color.Parse("4E7A58"), rust = Color.Parse("9A4636"), dry = Color.Parse("D8CBB0");

    public Fighter Owner = null!;
    public Signs Signs = null!;

    RectTransform life = null!, shield = null!;
    Label buffs = null!;
    int listed = -1;

    protected override void OnStart()
    {
        ((RectTransform)Transform).Place(new(0.5f), default, new(120, 40));
        Label name = Text(Owner.Object.Name, 15, 4, Owner.IsFoe ? rust : Skin.Ink);
        name.OutlineWidth = 3;
        buffs = Text("", 12, 22, Skin.Silk);
        buffs.OutlineWidth = 2;
        Bar(Skin.Ink, 64, 7);
        Bar(dry, 62, 5);
        life = Bar(Owner.IsFoe ? rust : pine, 62, 5);
        shield = Bar(Skin.Gold, 62, 2);
    }

    protected override void OnLateUpdate()
    {
        if (!Owner.Exists())
        {
            Objects.Destroy(Object);
            return;
        }
        Transform.LocalPosition = Signs.Place(Owner.Head);
        float share = Owner.MaxHp > 0 ? (float)Owner.Hp / Owner.MaxHp : 0;
        life.SizeDelta = new(62 * float.Clamp(share, 0, 1), 5);
        shield.SizeDelta = new(62 * float.Clamp(Owner.MaxHp > 0 ? (float)Owner.Shield / Owner.MaxHp * 3 : 0, 0, 1), 2);
        if (Owner.IsDead) Objects.Destroy(Object);
        if (listed == Owner.Buffs.Count) return;
        listed = Owner.Buffs.Count;
        buffs.Text = string.Join(' ', Owner.Buffs.Distinct().Take(4).Select(static id => Cast.NameOf("Buff", id)));
    }

    Label Text(string text, float size, float up, Color color)
    {
        var place = (RectTransform)SceneObject.Create<RectTransform>("Text", Transform).Transform;
        place.Place(new(0.5f, 0), new(0, up), new(200, size + 6));
        Label label = place.Object.Add<Label>();
        (label.Text, label.FontSize, label.Color, label.OutlineColor, label.Align, label.TakesHits, label.Wraps) = (text, size, color, Skin.Paper, TextAlign.LowerCenter, false, false);
        return label;
    }

    RectTransform Bar(Color color, float width, float height)
    {
        var bar = (RectTransform)SceneObject.Create<RectTransform>("Bar", Transform).Transform;
        bar.Place(new(0.5f, 0), default, new(width, height));
        (bar.Pivot, bar.AnchoredPosition) = (new(0, 0.5f), new(-width / 2, 0));
        Image image = bar.Object.Add<Image>();
        (image.Color, image.TakesHits) = (color, false);
        return bar;
    }
}
