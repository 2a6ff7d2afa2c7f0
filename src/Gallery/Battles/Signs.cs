/*
 * Puts text over the fighters and turns battle events into short-lived words. Count and Say choose
 * text, colour and side, and Write fetches a Word from the resting stack or copies a new one. Rest
 * takes a word back for the next use. Place converts points of the world for whatever has to be
 * drawn on the canvas.
 */
namespace Gallery.Battles;

using System.Collections.Generic;
using System.Numerics;
using CommonUtility;
using Message.Gate.Protocol.GateC;
using Platform.Files;
using Platform.Graphics;
using Platform.Interface;
using Platform.Objects;

/// <summary>Everything written over the fighters: names, life, buffs, numbers, what they cast.</summary>
sealed class Signs : Script
{
    static readonly Color ink = Color.Parse("2A2421"), paper = Color.Parse("FBF3E2"), white = Color.Parse("FFF9EA"), vermilion = Color.Parse("D8381F"),
        jade = Color.Parse("1D8F78"), gold = Color.Parse("EDAA22"), rust = Color.Parse("7A2A1D");

    public Camera Eye = null!;

    /// <summary>
    /// Words that are switched off and free. A word may be rested only once per use, or two texts
    /// would share one object.
    /// </summary>
    readonly Stack<Word> resting = new();
    int turn;

    public void Follow(Fighter fighter)
    {
        Tag tag = Objects.Copy(Resources.Load<SceneObject>("UI/Battle/NameTag")!, Transform).Add<Tag>();
        (tag.Owner, tag.Signs) = (fighter, this);
    }

    /// <summary>
    /// The first case that fits wins: a dodge or immunity hides the number, healing comes before
    /// critical hits, and zero damage without any of these writes nothing.
    /// </summary>
    public void Count(Fighter target, MSG_ZGC_DAMAGE hit)
    {
        long amount = hit.Damage + hit.ExtraDamage;
        // Beside the body, away from whoever struck.
        float aside = target.IsFoe ? 52 : -52;
        if (hit.Dodge) Write(target, "闪", 20, ink, paper, aside);
        else if (hit.Immune) Write(target, "免", 20, gold, ink, aside);
        else if (hit.Damage < 0 || hit.DamageType == (int)DamageType.Cure) Write(target, $"+{long.Abs(hit.Damage)}", 22, jade, paper, -aside);
        else if (hit.Critical) Write(target, $"{amount}", 38, vermilion, paper, aside * 1.3f).Mark("暴");
        else if (hit.Damage > 0) Write(target, $"{amount}", hit.DamageType is (int)DamageType.Normal ? 22 : 27, white, ink, aside);
    }

    /// <summary>A great skill is written down the left side.</summary>
    public void Say(Fighter caster, string skill, bool great)
    {
        if (great)
        {
            SceneObject cry = Objects.Copy(Resources.Load<SceneObject>("UI/Battle/Cry")!, Transform.Parent);
            cry.Transform.Find("Text")!.Object.Get<Label>()!.Text = skill;
            ((RectTransform)cry.Transform).Place(new(0, 0.5f), new(96, 10), new(92, 330));
            // The cry isn't pooled like the words; each one is a copy that goes after 0.95
            // seconds.
            Objects.Destroy(cry, 0.95f);
            return;
        }
        Word word = Write(caster, skill, 19, caster.IsFoe ? rust : ink, paper, 0);
        (word.At, word.Life) = (caster.Head + new Vector3(0, 0.3f, 0), 1.1f);
    }

    /// <summary>Where a point of the world lies on the canvas.</summary>
    public Vector3 Place(Vector3 point)
    {
        Vector3 screen = Eye.WorldToScreen(point);
        // The canvas's own event camera is needed for the conversion. If that fails, the result is
        // the zero vector.
        return ((RectTransform)Transform).ScreenToLocal(new(screen.X, screen.Y), Object.GetInParents<Canvas>()!.EventCamera, out Vector2 at) ? new Vector3(at, 0) : default;
    }

    public void Rest(Word word)
    {
        word.Object.SetActive(false);
        resting.Push(word);
    }

    Word Write(Fighter target, string text, float size, Color color, Color outline, float aside)
    {
        if (!resting.TryPop(out Word? word))
        {
            word = Objects.Copy(Resources.Load<SceneObject>("UI/Battle/Number")!, Transform).Add<Word>();
            word.Signs = this;
        }
        // Several at once stand one over the other.
        turn = (turn + 1) % 4;
        // Four heights in turn, shared by all fighters: -9, 8, 25, -26 and then again.
        word.Show(text, size, color, outline, target.Chest, new(aside, turn * 17 - 26));
        return word;
    }
}
