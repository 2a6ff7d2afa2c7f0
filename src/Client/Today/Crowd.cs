namespace Today;

/// <summary>The rules let fighters stand in each other. In the picture they make room, the lighter one more than the heavier.</summary>
sealed class Crowd
{
    // Depth shows at half its length, so whoever stands behind needs more of it, or a step aside.
    const float Depth = 0.48f, Sideways = 0.4f, Push = 7, Return = 0.8f, Farthest = 2.2f, Hardest = 0.7f;

    readonly List<Fighter> standing = [];

    public void Part(IEnumerable<Fighter> all)
    {
        standing.Clear();
        foreach (var fighter in all)
        {
            fighter.Aside *= MathF.Exp(-Return * Time.Delta);
            if (!fighter.IsDead) standing.Add(fighter);
        }
        for (var i = 0; i < standing.Count; i++)
            for (var j = i + 1; j < standing.Count; j++) Part(standing[i], standing[j]);
    }

    static void Part(Fighter one, Fighter other)
    {
        var between = other.Transform.Position - one.Transform.Position;
        Vector2 way = new(between.X, between.Z * Depth);
        float distance = way.Length(), missing = one.Radius + other.Radius - distance;
        if (missing <= 0) return;
        way = Vector2.Normalize(way + new Vector2(way.X < 0 ? -Sideways : Sideways, 0)) * MathF.Min(missing, Hardest) * MathF.Min(1, Push * Time.Delta);
        float heavy = one.Radius * one.Radius, share = heavy / (heavy + other.Radius * other.Radius);
        one.Aside = Limit(one.Aside - way * (1 - share));
        other.Aside = Limit(other.Aside + way * share);
    }

    static Vector2 Limit(Vector2 way) => way.Length() is > Farthest and var length ? way * (Farthest / length) : way;
}
