/*
 * Keeps two kinds of writing apart on one canvas: name tags that follow fighters, and short-lived
 * words for hits and skills. Count chooses the look of a hit and goes through Add, which may join
 * it to a recent number, or straight to Write, which finds room and shows a word. OnLateUpdate
 * lays out the tags and records their boxes in taken, which FindRoom then also avoids. Finished
 * words come back through Rest and are used again by Write.
 */
using Controls;
using Message.Gate.Protocol.GateC;
using static Looks.Palette;

namespace Today;

/// <summary>Everything written over the fighters: names, life, numbers, what they cast. Nothing lies on anything else.</summary>
sealed class Signs : Script
{
    /// <summary>Hits on one fighter within so many seconds are added up.</summary>
    const float Together = 0.2f;

    // Where a word looks for room: heights of its line.
    static readonly float[] lines = [0, 1, -1, 2, -2];
    /// <summary>
    /// Ascending height on the canvas, so the lowest tag is placed first and keeps its wish.
    /// </summary>
    static readonly Comparison<Tag> nearestFirst = static (a, b) => a.Wish.Y.CompareTo(b.Wish.Y);

    public Camera Eye = null!;

    readonly Stack<Word> resting = new();
    readonly List<Word> words = [];
    readonly List<Tag> tags = [];
    /// <summary>
    /// Refilled in each late update; a word written before the next one is checked against the last
    /// layout.
    /// </summary>
    readonly List<(Vector2 At, Vector2 Size)> taken = [];

    public void Follow(Fighter fighter)
    {
        var tag = Objects.Copy(Resources.Load<SceneObject>("UI/Battle/NameTag")!, Transform).Add<Tag>();
        (tag.Owner, tag.Signs) = (fighter, this);
        tags.Add(tag);
    }

    /// <summary>
    /// The order decides: a dodge or immunity hides the number, and healing comes before a critical
    /// hit. A critical normal hit of 300 with 50 extra shows 350 at size 40. Zero damage without
    /// any of these marks writes nothing.
    /// </summary>
    public void Count(Fighter target, MSG_ZGC_DAMAGE hit)
    {
        var amount = hit.Damage + hit.ExtraDamage;
        var kind = (DamageType)hit.DamageType;
        var isPlain = kind == DamageType.Normal;
        // Beside the body, away from whoever struck.
        float aside = target.IsFoe ? 78 : -78;
        if (hit.Dodge) Write(target, "闪", 30, Ink, Paper, aside);
        else if (hit.Immune) Write(target, "免", 30, Gold, Ink, aside);
        else if (hit.Damage < 0 || kind == DamageType.Cure) Add(target, long.Abs(hit.Damage), 30, Jade, Paper, -aside, "+");
        else if (hit.Critical) Add(target, amount, isPlain ? 40 : 54, Wound, Paper, aside * 1.3f, seal: "暴");
        else if (hit.Damage > 0) Add(target, amount, IsTrickle(kind) ? 25 : isPlain ? 33 : 40, White, Ink, aside);
    }

    /// <summary>A great skill is written down the left side.</summary>
    public void Say(Fighter caster, string skill, bool great)
    {
        if (great)
        {
            // The cry hangs beside this layer and is not in words, so the search for room does not
            // see it.
            var cry = Objects.Copy(Resources.Load<SceneObject>("UI/Battle/Cry")!, Transform.Parent);
            cry.Part<Label>("Text").Text = skill;
            ((RectTransform)cry.Transform).Place(new(0, 0.5f), new(144, 15), new(138, 495));
            Objects.Destroy(cry, 0.95f);
            return;
        }
        var word = Write(caster, skill, 28, caster.IsFoe ? Foe : Ink, Paper, 0, caster.Head + new Vector3(0, 0.55f, 0));
        word.Life = 1.1f;
    }

    /// <summary>Where a point of the world lies on the canvas.</summary>
    public Vector3 Place(Vector3 point)
    {
        var screen = Eye.WorldToScreen(point);
        // A screen point that cannot be mapped to the canvas gives the zero vector.
        return ((RectTransform)Transform).ScreenToLocal(new(screen.X, screen.Y), Object.GetInParents<Canvas>()!.EventCamera, out var at) ? new Vector3(at, 0) : default;
    }

    /// <summary>
    /// Leaving words frees the room this word held, before it waits to be used again.
    /// </summary>
    public void Rest(Word word)
    {
        word.Object.SetActive(false);
        words.Remove(word);
        resting.Push(word);
    }

    // The nearest stands where it wants to; those behind it move up.
    protected override void OnLateUpdate()
    {
        // Going backwards lets a tag be removed without skipping the one after it.
        for (var i = tags.Count - 1; i >= 0; i--)
        {
            if (tags[i].Refresh()) continue;
            Objects.Destroy(tags[i].Object);
            tags.RemoveAt(i);
        }
        tags.Sort(nearestFirst);
        taken.Clear();
        foreach (var tag in tags)
        {
            if (!tag.IsShown) continue;
            var at = tag.Wish;
            for (var i = 0; i < taken.Count; i++)
            {
                if (!Meet(at, tag.Size, taken[i].At, taken[i].Size)) continue;
                at.Y = taken[i].At.Y + (taken[i].Size.Y + tag.Size.Y) / 2 + 1.5f;
                // The raised tag may now meet a box that was already checked, so the search starts
                // over. It ends because each move goes upwards. Two tags 20 high wishing for 100
                // and 105 end at 100 and 121.5.
                i = -1;
            }
            taken.Add((at, tag.Size));
            tag.Put(at.Y - tag.Wish.Y);
        }
    }

    void Add(Fighter target, long amount, float size, Color color, Color outline, float aside, string sign = "", string? seal = null)
    {
        foreach (var shown in words)
        {
            // Only numbers of the same fighter and colour join, and words without an amount do
            // not. Hits of 120 and 80 within 0.2 seconds become 200, and the number keeps its
            // first place.
            if (shown.Target != target || shown.Amount == 0 || shown.Color != color || shown.Age > Together) continue;
            shown.Amount += amount;
            shown.Write($"{sign}{shown.Amount}");
            return;
        }
        var word = Write(target, $"{sign}{amount}", size, color, outline, aside);
        word.Amount = amount;
        if (seal is not null) word.Mark(seal);
    }

    Word Write(Fighter target, string text, float size, Color color, Color outline, float aside, Vector3? place = null)
    {
        if (!resting.TryPop(out var word))
        {
            word = Objects.Copy(Resources.Load<SceneObject>("UI/Battle/Number")!, Transform).Add<Word>();
            word.Signs = this;
        }
        var at = place ?? target.Chest;
        var middle = Place(at);
        // The width is an estimate: a first character beyond 0xff counts as square, others as 0.6
        // of the size. "+350" at 30 gives 4 * 30 * 0.6 + 36 = 108. Room is sought before the word
        // joins the list, or a reused word could be blocked by its own former box.
        Vector2 box = new(text.Length * size * (text[0] > 0xff ? 1 : 0.6f) + 36, size), free = FindRoom(new(middle.X, middle.Y), box, aside);
        words.Add(word);
        (word.Target, word.Box) = (target, box);
        word.Show(text, size, color, outline, at, free);
        return word;
    }

    /// <summary>
    /// For a box 30 high it tries 0, 30, -30, 60 and -60 on the wanted side, then the same on the
    /// other. If all are taken, it accepts overlap at the first choice.
    /// </summary>
    Vector2 FindRoom(Vector2 middle, Vector2 box, float aside)
    {
        foreach (var side in (ReadOnlySpan<float>)[aside, -aside])
            foreach (var line in lines)
                if (new Vector2(side, line * box.Y) is var free && IsFree(middle + free, box)) return free;
        return new(aside, 0);
    }

    static bool IsTrickle(DamageType type) => type is DamageType.Bleed or DamageType.Poison or DamageType.Burn or DamageType.Thorns or DamageType.Time;

    bool IsFree(Vector2 at, Vector2 box)
    {
        foreach (var word in words)
            if (Meet(at, box, word.Place, word.Box)) return false;
        foreach (var (tag, size) in taken)
            if (Meet(at, box, tag, size)) return false;
        return true;
    }

    /// <summary>
    /// Places are centres, so twice the distance is compared with the summed sizes. Boxes that only
    /// touch do not meet.
    /// </summary>
    static bool Meet(Vector2 one, Vector2 size, Vector2 other, Vector2 otherSize) =>
        MathF.Abs(one.X - other.X) * 2 < size.X + otherSize.X && MathF.Abs(one.Y - other.Y) * 2 < size.Y + otherSize.Y;
}
