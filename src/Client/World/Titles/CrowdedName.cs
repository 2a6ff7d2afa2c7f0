/// <summary>A name that steps back where it would lie on a nearer one. It fades with its own group, so that a marker beside it stays.</summary>
public class CrowdedName : Script
{
    /// <summary>Per second.</summary>
    const float Fade = 5;
    /// <summary>Units further away: names of the town's own people, which are pale, make way for all others.</summary>
    const float FolkBehind = 100;

    TextGraphic text = null!;
    CanvasGroup group = null!;
    BaseTitle? title;
    TitleCrowd? crowd;

    public bool HasRoom { get; set; } = true;
    /// <summary>Lower ones are read first; one's own before all.</summary>
    public float Rank { get; private set; }
    /// <summary>Where it is written, with what lies beside it.</summary>
    public Rect Place { get; private set; }

    public void Look(RectTransform root)
    {
        Rank = title == null ? 0 : title.Transform.Parent == TitleManager.PlayerTitleNode ? -1 : title.Distance + (text.Color.A < 1 ? FolkBehind : 0);
        var box = root.BoundsOf(text.RectTransform);
        var size = new Vector2(text.PreferredWidth, text.PreferredHeight) * (box.Width / text.RectTransform.Size.X);
        var low = text.Align == TextAlign.MiddleLeft ? new(box.X, box.Center.Y - size.Y / 2) : box.Center - size / 2;
        var high = low + size;
        foreach (var child in Transform)
        {
            if (child is not RectTransform part) continue;
            var beside = root.BoundsOf(part);
            (low, high) = (Vector2.Min(low, beside.Min), Vector2.Max(high, beside.Max));
        }
        Place = new(low, high - low);
    }

    public void Step() => group.Alpha = Math.Clamp(group.Alpha + (HasRoom ? Fade : -Fade) * Time.Delta, 0, 1);

    protected override void OnCreate() => (text, group) = (Object.Get<TextGraphic>()!, Object.GetOrAdd<CanvasGroup>());

    protected override void OnEnable() => Join();
    // A new title is made before it gets its place among the others.
    protected override void OnStart() => Join();

    protected override void OnDisable()
    {
        if (crowd != null) crowd.Names.Remove(this);
    }

    void Join()
    {
        if (crowd == null) (title, crowd) = (Object.GetInParents<BaseTitle>(), Object.GetInParents<TitleCrowd>());
        if (crowd != null && !crowd.Names.Contains(this)) crowd.Names.Add(this);
    }
}
