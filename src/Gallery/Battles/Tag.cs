/*
 * Keeps a tag over one fighter and follows him every frame. Owner and Signs must be set before
 * OnStart, which finds the template's children and adds the buff label in code. Each late update
 * then places the tag at his head and refreshes life, steering mark and buffs, until the fighter
 * is gone and the tag destroys itself.
 */
namespace Gallery.Battles;

using System.Linq;
using System.Numerics;
using Platform.Graphics;
using Platform.Interface;
using Platform.Objects;
using Platform.Text;
using ServerShared;

/// <summary>Name, life and passing buffs over a fighter's head.</summary>
sealed class Tag : Script
{
    /// <summary>Seconds; what lasts longer belongs to the fighter and is not written down.</summary>
    const float Passing = 100;

    public Fighter Owner = null!;
    public Signs Signs = null!;

    Image life = null!;
    SceneObject steered = null!;
    Label buffs = null!;
    /// <summary>
    /// Unlike a count of 0, so the first late update writes the buffs even if none have changed.
    /// </summary>
    int listed = -1;

    protected override void OnStart()
    {
        Label name = Transform.Find("Name")!.Object.Get<Label>()!;
        life = Transform.Find("Life/Fill")!.Object.Get<Image>()!;
        steered = Transform.Find("Steered")!.Object;
        name.Text = Owner.Object.Name;
        if (Owner.IsFoe) (name.Color, life.Color) = (Color.Parse("7A2A1D"), Color.Parse("9A4636"));
        var place = (RectTransform)SceneObject.Create<RectTransform>("Buffs", Transform).Transform;
        place.Place(new(0.5f), new(0, 22), new(160, 16));
        buffs = place.Object.Add<Label>();
        (buffs.FontSize, buffs.Align, buffs.Color, buffs.OutlineWidth, buffs.OutlineColor) = (12, TextAlign.MiddleCenter, Color.Parse("7A48B0"), 1.5f, Color.Parse("F6EEDD"));
        (buffs.TakesHits, buffs.Wraps) = (false, false);
    }

    protected override void OnLateUpdate()
    {
        if (!Owner.Exists())
        {
            Objects.Destroy(Object);
            return;
        }
        // He may rise again.
        Transform.LocalScale = Owner.IsDead ? Vector3.Zero : Vector3.One;
        Transform.LocalPosition = Signs.Place(Owner.Head);
        // With a MaxHp of 0 the bar is empty and nothing is divided; 30 of 120 fills 0.25.
        life.FillAmount = Owner.MaxHp > 0 ? float.Clamp((float)Owner.Hp / Owner.MaxHp, 0, 1) : 0;
        steered.SetActive(Owner.IsSteered);
        if (listed == Owner.BuffChanges) return;
        listed = Owner.BuffChanges;
        // An id without a model compares as null < 100, which is false, so it drops out like the
        // lasting ones. Repeated ids count once, and the last three names remain.
        buffs.Text = string.Join(' ', Owner.Buffs.Distinct().Where(static id => BuffLibrary.GetBuffModel(id)?.S.Value < Passing).TakeLast(3).Select(static id => Cast.NameOf("Buff", id)));
        ((RectTransform)steered.Transform).AnchoredPosition = new(0, buffs.Text.Length > 0 ? 35 : 19.5f);
    }
}
