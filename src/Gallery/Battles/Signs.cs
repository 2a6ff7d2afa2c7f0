namespace Gallery.Battles;

using System.Collections.Generic;
using System.Numerics;
using CommonUtility;
using Gallery.Interface;
using Message.Gate.Protocol.GateC;
using Platform.Graphics;
using Platform.Interface;
using Platform.Objects;
using Platform.Text;

/// <summary>Everything written over the fighters: names, life, buffs, numbers, what they cast.</summary>
sealed class Signs : Script
{
    static readonly Color number = Color.Parse("FBF5E6");

    public Camera Eye = null!;

    readonly Stack<Word> resting = new();
    int turn;

    public void Follow(Fighter fighter)
    {
        Tag tag = SceneObject.Create<RectTransform>(fighter.Object.Name, Transform).Add<Tag>();
        (tag.Owner, tag.Signs) = (fighter, this);
    }

    public void Count(Fighter target, MSG_ZGC_DAMAGE hit)
    {
        if (hit.Dodge) Write(target, "闪避", 20, Skin.Silk, Skin.Paper);
        else if (hit.Immune) Write(target, "免疫", 20, Skin.Gold, Skin.Ink);
        else if (hit.Damage < 0 || hit.DamageType == (int)DamageType.Cure) Write(target, $"+{long.Abs(hit.Damage)}", 22, Skin.Jade, Skin.Paper);
        else if (hit.Critical) Write(target, $"暴 {hit.Damage + hit.ExtraDamage}", 36, Skin.Vermilion, Skin.Paper);
        else if (hit.Damage > 0) Write(target, $"{hit.Damage + hit.ExtraDamage}", target.IsFoe ? 26 : 20, number, Skin.Ink);
    }

    public void Say(Fighter caster, string skill, bool great)
    {
        Word word = Write(caster, skill, great ? 40 : 20, great ? Skin.Vermilion : Skin.Ink, Skin.Paper);
        (word.At, word.Aside, word.Life) = (caster.Head + new Vector3(0, 0.35f, 0), 0, great ? 1.6f : 1.1f);
    }

    /// <summary>Where a point of the world lies on the canvas.</summary>
    public Vector3 Place(Vector3 point)
    {
        Vector3 screen = Eye.WorldToScreen(point);
        return ((RectTransform)Transform).ScreenToLocal(new(screen.X, screen.Y), Object.GetInParents<Canvas>()!.EventCamera, out Vector2 at) ? new Vector3(at, 0) : default;
    }

    public void Rest(Word word)
    {
        word.Object.SetActive(false);
        resting.Push(word);
    }

    Word Write(Fighter target, string text, float size, Color color, Color outline)
    {
        if (!resting.TryPop(out Word? word))
        {
            word = SceneObject.Create<RectTransform>("Word", Transform).Add<Word>();
            word.Signs = this;
        }
        // One beside the other, so that several at once can be read.
        turn = (turn + 1) % 3;
        word.Show(text, size, color, outline, target.Chest, (turn - 1) * 34);
        return word;
    }
}
