namespace Battle;

/// <summary>What the elements at the edges of a screen leave of the picture. From -1 to 1 on both axes, from the bottom left.</summary>
/// <param name="Corner">Where a large element at the bottom left ends, around which there is room.</param>
readonly record struct FreeArea(Vector2 Low, Vector2 High, Vector2 Corner)
{
    /// <summary>Whatever takes more than this share of the screen covers it for a while; nobody can evade it but in a corner.</summary>
    const float Largest = .25f;

    public static readonly FreeArea Whole = new(-Vector2.One, Vector2.One, -Vector2.One);

    public bool Holds(Vector2 at) => at.X >= Low.X && at.X <= High.X && at.Y >= (at.X < Corner.X ? Math.Max(Low.Y, Corner.Y) : Low.Y) && at.Y <= High.Y;

    public static FreeArea Of(RectTransform page)
    {
        Vector2 low = default, high = Vector2.One, corner = default;
        for (var i = 0; i < page.ChildCount; i++)
        {
            if (page.Child(i) is not RectTransform { Object.ActiveInHierarchy: true } part) continue;
            Vector2 from = new(float.MaxValue), to = new(float.MinValue);
            Cover(page, part, ref from, ref to);
            // What rises above a portrait for a moment doesn't move the view.
            Rect all = page.Rect, own = page.BoundsOf(part);
            (from, to) = (Vector2.Max(from, (own.Min - all.Min) / all.Size), Vector2.Min(to, (own.Max - all.Min) / all.Size));
            if (from.X >= high.X || from.Y >= high.Y || to.X <= low.X || to.Y <= low.Y) continue;
            // Each is left out on the side where that costs least.
            float left = to.X - low.X, right = high.X - from.X, below = to.Y - low.Y, above = high.Y - from.Y;
            var least = Math.Min(Math.Min(left, right), Math.Min(below, above));
            if (least > Largest)
            {
                if (to.X < .5f && to.Y < .5f) corner = Vector2.Max(corner, to);
                continue;
            }
            if (least == below) low.Y = to.Y;
            else if (least == above) high.Y = from.Y;
            else if (least == left) low.X = to.X;
            else high.X = from.X;
        }
        return new(low * 2 - Vector2.One, high * 2 - Vector2.One, corner * 2 - Vector2.One);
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
