/*
 * Shows a text at a place in the battle, lets it rise and fade, and gives itself back to Signs
 * when its life is over. Show starts it afresh, so one object can serve many times. Mark must come
 * after Show, which hides the seal and sets the text whose width Mark measures.
 */
namespace Gallery.Battles;

using System;
using System.Numerics;
using Platform.Files;
using Platform.Graphics;
using Platform.Interface;
using Platform.Objects;

/// <summary>A number or name that rises and fades.</summary>
sealed class Word : Script
{
    public Signs Signs = null!;
    public Vector3 At;
    public float Life;

    Label label = null!;
    SceneObject? seal;
    Vector2 beside;
    float age;

    public void Show(string text, float size, Color color, Color outline, Vector3 at, Vector2 aside)
    {
        label ??= Object.GetInChildren<Label>(true)!;
        (label.Text, label.FontSize, label.Color) = (text, size, color);
        (label.OutlineWidth, label.OutlineColor) = (size > 30 ? 4 : 3, outline);
        (At, beside, Life, age) = (at, aside, 0.9f, 0);
        seal.OrNull()?.SetActive(false);
        Object.SetActive(true);
        Transform.SetAsLastSibling();
        // Gives the new place, size and opacity at once, without waiting for the late update.
        Put();
    }

    /// <summary>One sign in vermilion before the text.</summary>
    public void Mark(string sign)
    {
        if (seal is null)
        {
            seal = Objects.Copy(Resources.Load<SceneObject>("UI/Control/Seal")!, Transform);
            seal.Transform.Find("Sign")!.Object.Get<Label>()!.Text = sign;
        }
        ((RectTransform)seal.Transform).Place(new(0.5f), new(-label.PreferredWidth / 2 - 18, 1), new(30, 30));
        seal.SetActive(true);
    }

    protected override void OnLateUpdate()
    {
        age += Time.Delta;
        if (age >= Life) Signs.Rest(this);
        else Put();
    }

    void Put()
    {
        float t = age / Life;
        // The root makes it rise fastest at first: after a quarter of its life it has done 17 of
        // the 34 units.
        Transform.LocalPosition = Signs.Place(At) + new Vector3(beside.X, beside.Y + 34 * MathF.Sqrt(t), 0);
        // It lands heavily.
        Transform.LocalScale = new Vector3(1 + 0.5f * MathF.Max(0, 1 - age * 9));
        // Opaque for the first two thirds of its life, then fading; at t = 0.9 the opacity is 0.3.
        label.Color = label.Color.WithAlpha(Math.Clamp((1 - t) * 3, 0, 1));
    }
}
