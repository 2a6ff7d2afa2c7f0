/// <summary>Points on the surface of a large monster where hits show, each lent to one effect at a time.</summary>
sealed class MonsterHitPoints(MonsterActor monster)
{
    const float RayLength = 30;
    // How far a hit strays, as a share of a world unit.
    static readonly Vector3 stray = new(0.3f, 0.4f, 0.3f);
    /// <summary>
    /// Shared by all monsters, so Take clears it before each cast and reads it within the same
    /// call.
    /// </summary>
    static readonly List<Hit> hits = [];

    /// <summary>
    /// Points that came back, waiting to be lent again by this monster.
    /// </summary>
    readonly Queue<SceneObject> dynamicHitCache = [];
    HitBounds? hitBounds;

    static MonsterHitPoints() => Statics.Reset(typeof(MonsterHitPoints));

    public void InitBounds()
    {
        if (monster.actorCollider == null) return;
        // Made once; later calls only fit it to the current collider.
        if (hitBounds == null) hitBounds = OBJ.CreateObject("Character/BasePrefab/HitBounds", monster.Transform, true).OrNull()?.Get<HitBounds>();
        if (hitBounds != null) hitBounds.InitBounds(monster.actorCollider);
    }

    public void Give(SceneObject? point)
    {
        if (point != null) dynamicHitCache.Enqueue(point);
    }

    /// <summary>
    /// The monster must have its collider and object by now, as GetNearestDummyHit checks. The
    /// caller owns the point until it is handed to Give.
    /// </summary>
    public Transform Take(BaseActor attacker)
    {
        var point = Spare();
        var box = monster.actorCollider!;
        var center = monster.GetActorCenterWorldPos();
        var from = attacker is Actor actor ? actor.GetActorCenterWorldPos() : attacker.Transform.Position;
        var direction = Angles.Normalize(from - center);
        var offset = direction + stray * Chance.InSphere();
        offset.Y += monster.modelData?.GetFloat("hit_offset_y") ?? 0;
        hits.Clear();
        Physics.RayAll(new(center, direction), RayLength, 1 << CameraLayer.HIT_BOUNDS, hits);
        // With a bound hit, the offset is added in world units. Otherwise it is scaled by half the
        // box: an offset of 1 along X in a box 4 wide lands 2 from the centre.
        point.Position = hitBounds != null && hits.Count > 0
            ? hitBounds.GetBoundPoint(hits[0].Transform, center, direction) + offset
            : center + offset * box.Size / 2;
        return point;
    }

    Transform Spare()
    {
        // Points destroyed while they waited are dropped here until a living one is found or the
        // queue is empty.
        SceneObject? spare = null;
        while (spare == null && dynamicHitCache.TryDequeue(out var known)) spare = known.OrNull();
        if (spare == null)
        {
            spare = new SceneObject();
            spare.Name = "DynamicHit_" + spare.GetHashCode();
        }
        // A used point may come back under another parent, turned or scaled. Its position is left
        // to Take.
        spare.Transform.SetParent(monster.mObject!.Transform);
        (spare.Transform.LocalRotation, spare.Transform.LocalScale) = (Quaternion.Identity, Vector3.One);
        return spare.Transform;
    }
}
