/// <summary>Souls that fight beside their heroes rise behind the whole party, as the camera sees it, and hide neither anybody nor each other.</summary>
[RunOrder(PictureOrder.Souls)]
sealed class SoulPlaces : Script
{
    /// <summary>Units behind the last hero, and how fast a soul gets there and makes room, as a share a second.</summary>
    const float Behind = 2.2f, Haste = 4;
    /// <summary>The cosine of the angle from which on a view that turns at once is another picture.</summary>
    const float Cut = .87f;
    /// <summary>Units between two souls side by side, and the most that one stands beside his hero for it.</summary>
    const float Gap = 1.4f, MostAside = .9f;
    /// <summary>All at once find no room side by side: they stand in so many rows, with so many units between two.</summary>
    const int Rows = 3;
    const float Row = 1.1f;
    /// <summary>Units behind the last hero, of the last row.</summary>
    const float Deepest = Behind + (Rows - 1) * Row;
    /// <summary>Units behind whoever would be hidden, where a tree or a stone leaves no more room.</summary>
    const float Nearest = .8f;
    /// <summary>There the rows stand closer, by such a share.</summary>
    const float Tight = .65f;
    /// <summary>Units to either side of a soul in which he would hide a hero.</summary>
    const float Cover = 1;
    /// <summary>Units between two places that are tried, to the side and behind, and how often to either side. Trees and stones stand where nobody walks.</summary>
    const float Aside = .3f, Step = .35f;
    const int Tries = 5;
    /// <summary>What a place is worth less, in units of depth: for each unit that it lies in a tree, aside, far aside, too near to another soul, and away from where he stands.</summary>
    const float InTree = 8, OffHero = .5f, FarOff = 2.5f, Crammed = 4, Restless = 1;
    /// <summary>Units between two souls in different rows.</summary>
    const float Apart = 1;
    /// <summary>By how much each is smaller for every other one, as a share, and the least size.</summary>
    const float Modesty = .12f, Least = .6f;
    /// <summary>Of half the height of the picture: up to there a soul reaches, below the name of a boss. And units over his head.</summary>
    const float Top = .84f, Over = .2f;

    readonly List<Shown> shown = [];
    readonly List<Vector3> standing = [];
    Vector3 ahead, right;
    /// <summary>Where the last hero stands. A place, no distance: that would change with every turn of the view.</summary>
    Vector3 rear;
    float depth;

    protected override void OnLateUpdate()
    {
        var eye = Camera.Main;
        if (eye == null) return;
        var way = eye.Transform.Forward with { Y = 0 };
        if (way.LengthSquared() < 1e-3f) return;
        way = Vector3.Normalize(way);
        var isCut = Vector3.Dot(way, ahead) < Cut;
        ahead = way;
        right = new(ahead.Z, 0, -ahead.X);
        shown.Clear();
        standing.Clear();
        Vector3? last = null;
        foreach (var actor in CharacterManager.Inst.ActorList.Values)
        {
            if (actor == null || actor.Info is not { isBattleMode: true, IsHero: true } || !actor.Object.ActiveInHierarchy) continue;
            if (!actor.Info.IsDead)
            {
                standing.Add(actor.Transform.Position);
                if (last == null || Vector3.Dot(actor.Transform.Position - last.Value, ahead) > 0) last = actor.Transform.Position;
            }
            Add(actor.soulActor1, actor);
            Add(actor.soulActor2, actor);
        }
        if (last is not { } rearmost) return;
        var share = 1 - MathF.Exp(-Haste * Time.Delta);
        rear = isCut ? rearmost : rear + (rearmost - rear) * share;
        depth = Vector3.Dot(rear, ahead);
        for (var i = 0; i < shown.Count; i++)
            for (var j = 0; j < i; j++) Part(shown[i], shown[j], share);
        foreach (var one in shown)
        {
            var (soul, hero) = (one.Soul, one.Hero);
            var (beside, back) = Open(one);
            soul.Beside = soul.IsNew ? beside : soul.Beside + (beside - soul.Beside) * share;
            soul.Back = soul.IsNew ? back : soul.Back + (back - soul.Back) * share;
            soul.Stand(hero + right * soul.Beside + ahead * (depth + soul.Back - Vector3.Dot(hero, ahead)));
            var size = Math.Max(Least, Math.Min(1 - Modesty * (shown.Count - 1), Room(eye, soul)));
            soul.Resize(soul.IsNew ? size : soul.Size + (size - soul.Size) * share);
        }
    }

    void Add(BattleSoulActor? soul, Actor hero)
    {
        // Who takes his hero's place stays there.
        if (soul == null || !soul.Object.ActiveInHierarchy || soul.IsBeastSoul()) return;
        var drawn = soul.Object.GetOrAdd<DrawnSoul>();
        if (drawn.IsNew) drawn.Aside = drawn.Beside = 0;
        drawn.Aside *= MathF.Exp(-Time.Delta);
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

    /// <returns>Units beside his hero and behind the last one. Where something stands behind them, he steps aside or nearer, but before nobody.</returns>
    (float Beside, float Back) Open(in Shown one)
    {
        var (soul, hero, row) = one;
        var own = Vector3.Dot(hero, ahead);
        var (most, best) = (float.MinValue, (0f, 0f));
        for (var i = -Tries; i <= Tries; i++)
        {
            var beside = Math.Clamp(soul.Aside + i * Aside, -Tries * Aside, Tries * Aside);
            var line = hero + right * beside - ahead * own;
            var nearest = own;
            foreach (var other in standing)
                if (MathF.Abs(Vector3.Dot(other - line, right)) < Cover) nearest = Math.Max(nearest, Vector3.Dot(other, ahead));
            var free = nearest;
            while (free < depth + Deepest + Step && MapManager.Inst.IsWalkable(line + ahead * (free + Step))) free += Step;
            var back = Math.Max(nearest + Nearest, Math.Min(depth + Behind + row, free - Step - (Deepest - Behind - row) * Tight));
            var worth = back - Math.Max(0, back - free) * InTree - MathF.Abs(beside - soul.Aside) * OffHero - MathF.Abs(beside - soul.Beside) * Restless;
            worth -= Math.Max(0, MathF.Abs(beside) - MostAside) * FarOff;
            foreach (var other in shown)
            {
                if (other.Soul == soul) break;
                worth -= Math.Max(0, Apart - Vector3.Distance(other.Soul.Transform.Position with { Y = 0 }, (line + ahead * back) with { Y = 0 })) * Crammed;
            }
            if (worth > most) (most, best) = (worth, (beside, back - depth));
        }
        return best;
    }

    /// <returns>The size with which he is in the picture up to his head.</returns>
    static float Room(Camera eye, DrawnSoul soul)
    {
        var (foot, up) = (Vector3.Transform(soul.Transform.Position, eye.WorldToCamera), Vector3.TransformNormal(Vector3.UnitY, eye.WorldToCamera));
        var slope = MathF.Tan(eye.FieldOfView * MathF.PI / 360) * Top;
        return (slope * foot.Z - foot.Y) / (up.Y - slope * up.Z) / (soul.Height() + Over);
    }

    readonly record struct Shown(DrawnSoul Soul, Vector3 Hero, float Row);
}
