using System.Runtime.InteropServices;
using Battle;
using Looks;

/// <summary>The rules let fighters stand in each other. In the picture each has room and air around him.</summary>
/// <remarks>The lighter one steps further, and whoever strikes stands within reach of his foe; the greatest stay at the rim of the place.</remarks>
[RunOrder(PictureOrder.Crowd)]
sealed class Crowd : Script
{
    /// <summary>Length at which depth shows, so whoever stands behind needs more of it, or a step aside.</summary>
    const float Depth = .5f;
    const float Sideways = .5f, Return = .7f, Farthest = 3.2f;
    /// <summary>Units a second: of who runs, of who stands in another, and of all whose feet would be seen to slide.</summary>
    const float Running = 4.5f, Crammed = 1.8f, Resting = .6f;
    /// <summary>Of the room that two lack, what a round gives them; and of that, what a runner does for one who stands.</summary>
    const float Yielding = .5f, Runner = .9f;
    /// <summary>Air between two bodies: of heroes, and of all others.</summary>
    const float HeroGap = .6f, Gap = .45f;
    /// <summary>Air over which every arm and every bite reaches. Whoever stands much further from his foe doesn't strike by hand.</summary>
    const float Arm = 1.2f, Shot = 3;
    /// <summary>Units from the rim to the middle of a huge body, which reaches in from there.</summary>
    const float Rim = .9f;
    const int Rounds = 6;
    // Nearer to its place than this, an actor stands there.
    const float Least = 1e-3f;

    readonly List<Body> bodies = [];
    Vector2 right, ahead;

    protected override void OnLateUpdate()
    {
        // In a pause everybody stands where the player looks for him, but whoever is on his way goes round the others, and to his place.
        var time = PlayerAutoAttack.Inst.IsStopClientDungeon ? 0 : Time.Delta;
        var all = CharacterManager.Inst.ActorList.Values;
        bodies.Clear();
        foreach (var actor in all)
        {
            if (actor == null || !actor.Info.isBattleMode) continue;
            var place = actor.Place;
            var before = place.aside;
            if (!actor.Info.IsDead) place.aside *= MathF.Exp(-Return * (Walks(actor) ? Time.Delta : time));
            if (actor.Info.IsDead || !actor.Object.ActiveInHierarchy) continue;
            if (actor.IsHuge) place.aside = ToRim(place);
            bodies.Add(new(actor, before));
        }
        TakeView();
        var some = CollectionsMarshal.AsSpan(bodies);
        for (var round = 0; round < Rounds; round++)
        {
            for (var i = 0; i < some.Length; i++)
                for (var j = i + 1; j < some.Length; j++) Part(ref some[i], ref some[j]);
            foreach (ref var body in some)
                if (body.Follows) Near(body, body.Reach);
        }
        foreach (ref var body in some)
        {
            if (!body.IsNew) body.Place.aside = body.Before + Limit(body.Place.aside - body.Before, body.Runs ? Running * Time.Delta : (body.IsCrammed ? Crammed : Resting) * time);
            body.Place.isParted = true;
        }
        foreach (var actor in all)
            if (actor != null && actor.Place.aside.LengthSquared() > Least * Least) actor.Place.StandAside();
    }

    static bool Walks(Actor actor) => actor.FsmManager?.CurFsmState is { FsmStateType: FsmStateType.RUN_IN_BATTLE, IsEnd: false };

    // A shot is seen from elsewhere, but nobody moves for it.
    void TakeView()
    {
        var eye = CameraController.Inst.OrNull()?.BattleCamera.OrNull()?.mainCameraRef.OrNull() ?? Camera.Main.OrNull();
        var forward = eye?.Transform.Forward ?? Vector3.UnitZ;
        var way = new Vector2(forward.X, forward.Z);
        ahead = way.LengthSquared() > Least ? Vector2.Normalize(way) : Vector2.UnitY;
        right = new(ahead.Y, -ahead.X);
    }

    void Part(ref Body one, ref Body other)
    {
        var between = other.At - one.At;
        // Beside the greatest there is no behind, and two who fight stay near each other.
        var depth = one.IsHuge || other.IsHuge || one.Foe == other.Place || other.Foe == one.Place ? 1 : Depth;
        Vector2 way = new(Vector2.Dot(between, right), Vector2.Dot(between, ahead) * depth);
        var missing = one.Radius + other.Radius + (one.IsHero && other.IsHero ? HeroGap : Gap) - way.Length();
        if (missing <= 0) return;
        if (between.Length() < one.Radius + other.Radius) one.IsCrammed = other.IsCrammed = true;
        way = Vector2.Normalize(way + new Vector2(way.X < 0 ? -Sideways : Sideways, 0)) * missing * Yielding;
        var push = right * way.X + ahead * way.Y;
        float heavy = one.Radius * one.Radius, share = heavy / (heavy + other.Radius * other.Radius);
        if (one.IsHuge) share = 1;
        else if (other.IsHuge) share = 0;
        else if (one.IsNew != other.IsNew) share = one.IsNew ? 0 : 1;
        else if (one.Runs != other.Runs) share = one.Runs ? 1 - Runner : Runner;
        Push(one, push * (share - 1));
        Push(other, push * share);
    }

    // Nobody is pushed out of reach of his foe.
    static void Push(in Body one, Vector2 push)
    {
        var before = one.Distance;
        one.Place.aside = Limit(one.Place.aside + push, Farthest);
        if (one.Foe != null) Near(one, Math.Max(before, one.Reach));
    }

    static void Near(in Body one, float most)
    {
        var way = one.Foe!.At - one.At;
        var length = way.Length();
        if (length > most) one.Place.aside += way * (1 - most / length);
    }

    static Vector2 ToRim(ActorPlace place)
    {
        var ground = Landscape.Current;
        if (ground == null) return place.aside;
        Vector2 middle = new(ground.Transform.Position.X, ground.Transform.Position.Z), at = new(place.viewPosition.X, place.viewPosition.Z);
        var outwards = at - middle;
        return outwards.LengthSquared() < Least ? place.aside : middle + Vector2.Normalize(outwards) * (ground.Radius - Rim) - at;
    }

    static Vector2 Limit(Vector2 way, float most)
    {
        var length = way.Length();
        return length > most ? way * (most / length) : way;
    }

    struct Body
    {
        public readonly ActorPlace Place;
        public readonly float Radius;
        public readonly bool IsHero, IsHuge, IsNew, Runs;
        public readonly Vector2 Before;
        /// <summary>Whom he strikes by hand, and how far from him he may stand.</summary>
        public readonly ActorPlace? Foe;
        public readonly float Reach;
        /// <summary>His foe stands elsewhere than the rules say, and his feet may take him there.</summary>
        public readonly bool Follows;
        public bool IsCrammed;

        public Body(Actor actor, Vector2 before)
        {
            (Place, Radius, IsHero, IsHuge, Before, IsNew) = (actor.Place, actor.Radius, actor.Info.IsHero, actor.IsHuge, before, !actor.Place.isParted);
            Runs = Walks(actor);
            if (IsHuge || actor.GetTarget().OrNull() is not { Info.IsDead: false } foe) return;
            float real = Vector2.Distance(Place.Own, foe.Place.Own), bodies = Radius + foe.Radius;
            if (real > bodies + Shot) return;
            (Foe, Reach, Follows) = (foe.Place, Math.Max(real, bodies + Arm), Runs || foe.IsHuge);
        }

        public readonly Vector2 At => Place.At;
        public readonly float Distance => Foe == null ? 0 : Vector2.Distance(At, Foe.At);
    }
}
