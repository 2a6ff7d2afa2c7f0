/// <summary>The rules let fighters stand in each other. In the picture they make room, the lighter one more than the heavier.</summary>
sealed class Crowd
{
    // Depth shows at half its length, so whoever stands behind needs more of it, or a step aside.
    const float Depth = 0.48f, Sideways = 0.4f, Push = 7, Return = 0.8f, Farthest = 2.2f, Hardest = 0.7f;
    // Nearer to its place than this, an actor stands there.
    const float Least = 1e-3f;

    readonly List<ActorPlace> standing = [];
    readonly List<float> radii = [];

    public void Part(Dictionary<int, Actor>.ValueCollection all)
    {
        standing.Clear();
        radii.Clear();
        foreach (var actor in all)
        {
            if (actor == null || !actor.Info.isBattleMode) continue;
            actor.Place.aside *= MathF.Exp(-Return * Time.Delta);
            if (actor.Info.IsDead || !actor.Object.ActiveInHierarchy) continue;
            standing.Add(actor.Place);
            radii.Add(actor.Radius);
        }
        for (var i = 0; i < standing.Count; i++)
            for (var j = i + 1; j < standing.Count; j++) Part(i, j);
        foreach (var actor in all)
            if (actor != null && actor.Place.aside.LengthSquared() > Least * Least) actor.Place.StandAside();
    }

    void Part(int i, int j)
    {
        var (one, other) = (standing[i], standing[j]);
        float radius = radii[i], otherRadius = radii[j];
        var between = other.viewPosition - one.viewPosition;
        var way = new Vector2(between.X, between.Z) + other.aside - one.aside;
        way.Y *= Depth;
        var missing = radius + otherRadius - way.Length();
        if (missing <= 0) return;
        way = Vector2.Normalize(way + new Vector2(way.X < 0 ? -Sideways : Sideways, 0)) * MathF.Min(missing, Hardest) * MathF.Min(1, Push * Time.Delta);
        float heavy = radius * radius, share = heavy / (heavy + otherRadius * otherRadius);
        one.aside = Limit(one.aside - way * (1 - share));
        other.aside = Limit(other.aside + way * share);
    }

    static Vector2 Limit(Vector2 way) => way.Length() is > Farthest and var length ? way * (Farthest / length) : way;
}
