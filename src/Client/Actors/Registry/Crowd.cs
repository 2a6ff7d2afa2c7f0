using Looks;

/// <summary>The rules let fighters stand in each other. In the picture each has room and air around him, the lighter one steps further; the greatest stay at the rim of the place.</summary>
sealed class Crowd
{
    /// <summary>Length at which depth shows, so whoever stands behind needs more of it, or a step aside.</summary>
    const float Depth = .5f;
    const float Sideways = .5f, Return = .7f, Farthest = 3.2f;
    /// <summary>Units a second.</summary>
    const float Fastest = 4.5f;
    /// <summary>Air between two bodies: of heroes, and of all others.</summary>
    const float HeroGap = .6f, Gap = .45f;
    /// <summary>Whoever is as large as this reaches in from the rim, and so far from it his middle stands.</summary>
    const float Huge = 2, Rim = .9f;
    const int Rounds = 6;
    // Nearer to its place than this, an actor stands there.
    const float Least = 1e-3f;

    readonly List<Body> bodies = [];
    Vector2 right, ahead;

    public void Part(Dictionary<int, Actor>.ValueCollection all)
    {
        bodies.Clear();
        foreach (var actor in all)
        {
            if (actor == null || !actor.Info.isBattleMode) continue;
            var place = actor.Place;
            var before = place.aside;
            if (!actor.Info.IsDead) place.aside *= MathF.Exp(-Return * Time.Delta);
            if (actor.Info.IsDead || !actor.Object.ActiveInHierarchy) continue;
            if (actor.Radius >= Huge) place.aside = ToRim(place);
            bodies.Add(new(place, actor.Radius, actor.Info.IsHero, before));
        }
        TakeView();
        for (var round = 0; round < Rounds; round++)
            for (var i = 0; i < bodies.Count; i++)
                for (var j = i + 1; j < bodies.Count; j++) Part(bodies[i], bodies[j]);
        foreach (var body in bodies) body.Place.aside = body.Before + Limit(body.Place.aside - body.Before, Fastest * Time.Delta);
        foreach (var actor in all)
            if (actor != null && actor.Place.aside.LengthSquared() > Least * Least) actor.Place.StandAside();
    }

    void TakeView()
    {
        var forward = Camera.Main.OrNull()?.Transform.Forward ?? Vector3.UnitZ;
        ahead = new Vector2(forward.X, forward.Z) is var way && way.LengthSquared() > Least ? Vector2.Normalize(way) : Vector2.UnitY;
        right = new(ahead.Y, -ahead.X);
    }

    void Part(in Body one, in Body other)
    {
        var between = other.At - one.At;
        // Beside the greatest there is no behind.
        var depth = one.Radius >= Huge || other.Radius >= Huge ? 1 : Depth;
        Vector2 way = new(Vector2.Dot(between, right), Vector2.Dot(between, ahead) * depth);
        var missing = one.Radius + other.Radius + (one.IsHero && other.IsHero ? HeroGap : Gap) - way.Length();
        if (missing <= 0) return;
        way = Vector2.Normalize(way + new Vector2(way.X < 0 ? -Sideways : Sideways, 0)) * missing;
        var push = right * way.X + ahead * way.Y;
        float heavy = one.Radius * one.Radius, share = heavy / (heavy + other.Radius * other.Radius);
        if (one.Radius >= Huge) share = 1;
        else if (other.Radius >= Huge) share = 0;
        one.Place.aside = Limit(one.Place.aside - push * (1 - share), Farthest);
        other.Place.aside = Limit(other.Place.aside + push * share, Farthest);
    }

    static Vector2 ToRim(ActorPlace place)
    {
        var ground = Landscape.Current;
        if (ground == null) return place.aside;
        Vector2 middle = new(ground.Transform.Position.X, ground.Transform.Position.Z), at = new(place.viewPosition.X, place.viewPosition.Z);
        var outwards = at - middle;
        return outwards.LengthSquared() < Least ? place.aside : middle + Vector2.Normalize(outwards) * (ground.Radius - Rim) - at;
    }

    static Vector2 Limit(Vector2 way, float most) => way.Length() is var length && length > most ? way * (most / length) : way;

    readonly record struct Body(ActorPlace Place, float Radius, bool IsHero, Vector2 Before)
    {
        public Vector2 At => new Vector2(Place.viewPosition.X, Place.viewPosition.Z) + Place.aside;
    }
}
