/// <summary>Souls that fight beside their heroes rise behind the whole party, as the camera sees it, and hide neither anybody nor each other.</summary>
[RunOrder(PictureOrder.Souls)]
sealed class SoulPlaces : Script
{
    /// <summary>Units behind the last hero, and how fast a soul gets there and makes room, as a share a second.</summary>
    const float Behind = 2.2f, Haste = 4;
    /// <summary>Units between two souls side by side, and the most that one stands beside his hero for it.</summary>
    const float Gap = 1.4f, MostAside = .9f;
    /// <summary>All at once find no room side by side: they stand in so many rows, with so many units between two.</summary>
    const int Rows = 3;
    const float Row = 1.1f;
    /// <summary>Units behind the last hero: of the last row, and of the first one where trees leave no more room; there the rows stand closer, by such a share.</summary>
    const float Deepest = Behind + (Rows - 1) * Row, Nearest = .8f, Tight = .65f;
    /// <summary>Units between two places where a tree is looked for. They stand where nobody walks.</summary>
    const float Step = .35f;
    /// <summary>By how much each is smaller for every other one, as a share, and the least size.</summary>
    const float Modesty = .12f, Least = .6f;
    /// <summary>Of half the height of the picture: up to there a soul reaches, below the name of a boss. And units over his head.</summary>
    const float Top = .84f, Over = .2f;

    readonly List<Shown> shown = [];
    Camera? seenBy;
    Vector3 ahead, right;
    float depth;

    protected override void OnLateUpdate()
    {
        var eye = Camera.Main;
        if (eye == null) return;
        ahead = eye.Transform.Forward with { Y = 0 };
        if (ahead.LengthSquared() < 1e-3f) return;
        ahead = Vector3.Normalize(ahead);
        right = new(ahead.Z, 0, -ahead.X);
        shown.Clear();
        var last = float.MinValue;
        foreach (var actor in CharacterManager.Inst.ActorList.Values)
        {
            if (actor == null || actor.Info is not { isBattleMode: true, IsHero: true } || !actor.Object.ActiveInHierarchy) continue;
            if (!actor.Info.IsDead) last = Math.Max(last, Vector3.Dot(actor.Transform.Position, ahead));
            Add(actor.soulActor1, actor);
            Add(actor.soulActor2, actor);
        }
        if (last == float.MinValue) return;
        var share = 1 - MathF.Exp(-Haste * Time.Delta);
        depth = eye != seenBy || MathF.Abs(last - depth) > Behind * 2 ? last : depth + (last - depth) * share;
        seenBy = eye;
        for (var i = 0; i < shown.Count; i++)
            for (var j = 0; j < i; j++) Part(shown[i], shown[j], share);
        foreach (var (soul, hero, row) in shown)
        {
            var abreast = hero + right * soul.Aside + ahead * (depth - Vector3.Dot(hero, ahead));
            var free = Deepest;
            while (free - Step >= Nearest && !MapManager.Inst.IsWalkable(abreast + ahead * free)) free -= Step;
            var back = Math.Max(Behind + row + free - Deepest, Nearest + row * Tight);
            soul.Back = soul.IsNew ? back : soul.Back + (back - soul.Back) * share;
            soul.Stand(abreast + ahead * soul.Back);
            var size = Math.Max(Least, Math.Min(1 - Modesty * (shown.Count - 1), Room(eye, soul)));
            soul.Resize(soul.IsNew ? size : soul.Size + (size - soul.Size) * share);
        }
    }

    void Add(BattleSoulActor? soul, Actor hero)
    {
        // Who takes his hero's place stays there.
        if (soul == null || !soul.Object.ActiveInHierarchy || soul.IsBeastSoul()) return;
        var drawn = soul.Object.GetOrAdd<DrawnSoul>();
        drawn.Aside *= drawn.IsNew ? 0 : MathF.Exp(-Time.Delta);
        shown.Add(new(drawn, hero.Transform.Position, hero.GetId() % Rows * Row));
    }

    // Each stays on his side while their heroes pass each other. Who has just been let out makes room at once.
    void Part(in Shown one, in Shown other, float share)
    {
        if (one.Row != other.Row) return;
        var way = Vector3.Dot(other.Hero - one.Hero, right) + other.Soul.Aside - one.Soul.Aside;
        var missing = Gap - MathF.Abs(way);
        if (missing <= 0) return;
        if (way < 0) missing = -missing;
        Push(one.Soul, -missing, share);
        Push(other.Soul, missing, share);
    }

    static void Push(DrawnSoul soul, float way, float share) =>
        soul.Aside = Math.Clamp(soul.Aside + way / 2 * (soul.IsNew ? 1 : share), -MostAside, MostAside);

    /// <returns>The size with which he is in the picture up to his head.</returns>
    static float Room(Camera eye, DrawnSoul soul)
    {
        var (foot, up) = (Vector3.Transform(soul.Transform.Position, eye.WorldToCamera), Vector3.TransformNormal(Vector3.UnitY, eye.WorldToCamera));
        var slope = MathF.Tan(eye.FieldOfView * MathF.PI / 360) * Top;
        return (slope * foot.Z - foot.Y) / (up.Y - slope * up.Z) / (soul.Height() + Over);
    }

    readonly record struct Shown(DrawnSoul Soul, Vector3 Hero, float Row);
}
