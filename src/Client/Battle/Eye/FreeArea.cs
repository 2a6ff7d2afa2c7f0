namespace Battle;

/// <summary>What the elements at the edges of a screen leave of the picture. From -1 to 1 on both axes, from the bottom left.</summary>
/// <param name="HasCorner">Something large stands at the bottom left.</param>
readonly record struct FreeArea(Vector2 Low, Vector2 High, bool HasCorner = false)
{
    /// <summary>Whatever takes more than this share of the screen covers it for a while, and nobody can evade it; less is enough in a corner.</summary>
    const float Largest = .25f, LargestInCorner = .15f;
    /// <summary>Share of the height: what hangs no deeper in an upper corner has the fight below it, as the tree in a tall window.</summary>
    const float Deepest = .4f;
    /// <summary>Share of the screen's area. Smaller ones, such as a clock, hide nobody.</summary>
    const float Smallest = .004f;

    public static readonly FreeArea Whole = new(-Vector2.One, Vector2.One);

    public bool Holds(Vector2 at) => at.X >= Low.X && at.X <= High.X && at.Y >= Low.Y && at.Y <= High.Y;

    /// <remarks>A part that shows nothing keeps its room free for what comes and goes there.</remarks>
    public static FreeArea Of(RectTransform page)
    {
        Vector2 low = default, high = Vector2.One;
        var hasCorner = false;
        for (var i = 0; i < page.ChildCount; i++)
        {
            if (page.Child(i) is not RectTransform { Object.ActiveInHierarchy: true } part) continue;
            Rect all = page.Rect, own = page.BoundsOf(part);
            Vector2 from = (own.Min - all.Min) / all.Size, to = (own.Max - all.Min) / all.Size, shownFrom = new(float.MaxValue), shownTo = new(float.MinValue);
            Cover(page, part, ref shownFrom, ref shownTo);
            // What rises above a portrait for a moment doesn't move the view.
            if (shownFrom.X < shownTo.X) (from, to) = (Vector2.Max(from, shownFrom), Vector2.Min(to, shownTo));
            if (from.X >= high.X || from.Y >= high.Y || to.X <= low.X || to.Y <= low.Y || (to.X - from.X) * (to.Y - from.Y) < Smallest) continue;
            float aside = Math.Min(to.X, 1 - from.X), inward = Math.Min(to.Y, 1 - from.Y);
            if (Math.Min(aside, inward) > (aside < .5f ? LargestInCorner : Largest))
            {
                if (from.Y + to.Y < 1) hasCorner |= to.X < .5f;
                else if (aside < .5f && inward < Deepest) high.Y = Math.Min(high.Y, from.Y);
                continue;
            }
            // Each is left out on the side where that costs least.
            float left = to.X - low.X, right = high.X - from.X, below = to.Y - low.Y, above = high.Y - from.Y;
            var least = Math.Min(Math.Min(left, right), Math.Min(below, above));
            if (least == below) low.Y = to.Y;
            else if (least == above) high.Y = from.Y;
            else if (least == left) low.X = to.X;
            else high.X = from.X;
        }
        return new(low * 2 - Vector2.One, high * 2 - Vector2.One, hasCorner);
    }

    // Parts may stand out of what holds them.
    static void Cover(RectTransform page, RectTransform part, ref Vector2 from, ref Vector2 to)
    {
        if (part.Object.Get<Graphic>() != null)
        {
            Rect all = page.Rect, own = page.BoundsOf(part);
            from = Vector2.Min(from, (own.Min - all.Min) / all.Size);
            to = Vector2.Max(to, (own.Max - all.Min) / all.Size);
        }
        for (var i = 0; i < part.ChildCount; i++)
            if (part.Child(i) is RectTransform { Object.ActiveSelf: true } inner) Cover(page, inner, ref from, ref to);
    }
}
