/// <summary>Souls that fight beside their heroes rise behind the whole party, as the camera sees it, and hide nobody.</summary>
sealed class SoulPlaces
{
    /// <summary>Units behind the last hero, and how fast a soul gets there, as a share a second.</summary>
    const float Behind = 2.2f, Haste = 4;

    float depth;

    public void Place(Dictionary<int, Actor>.ValueCollection all)
    {
        var eye = Camera.Main;
        if (eye == null) return;
        var ahead = eye.Transform.Forward with { Y = 0 };
        if (ahead.LengthSquared() < 1e-3f) return;
        ahead = Vector3.Normalize(ahead);
        var last = float.MinValue;
        foreach (var actor in all)
            if (Fights(actor) && !actor.Info.IsDead) last = Math.Max(last, Vector3.Dot(actor.Transform.Position, ahead));
        if (last == float.MinValue) return;
        depth = MathF.Abs(last - depth) > Behind * 2 ? last : depth + (last - depth) * (1 - MathF.Exp(-Haste * Time.Delta));
        foreach (var actor in all)
        {
            if (!Fights(actor)) continue;
            Move(actor.soulActor1, actor, ahead);
            Move(actor.soulActor2, actor, ahead);
        }
    }

    static bool Fights(Actor actor) => actor != null && actor.Info is { isBattleMode: true, IsHero: true } && actor.Object.ActiveInHierarchy;

    void Move(BattleSoulActor? soul, Actor hero, Vector3 ahead)
    {
        // Who takes his hero's place stays there.
        if (soul == null || !soul.Object.ActiveInHierarchy || soul.IsBeastSoul()) return;
        var at = hero.Transform.Position;
        var place = at + ahead * (depth + Behind - Vector3.Dot(at, ahead));
        soul.Transform.Position = place with { Y = soul.Transform.Position.Y };
    }
}
