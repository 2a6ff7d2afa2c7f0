/*
 * Carries an effect from its table row to a pooled object and back. Init finds the row,
 * CreateEffect takes a hidden object, and Start either places it at a dummy or shoots it at the
 * target, then books its return after Info.Life. EffectEngine keeps the order and the timing;
 * PlaySceneEffect stands in for Start where there is no caster. Prefab and dynamicHit are what the
 * effect has on loan, and OnReturned lets go of both once the pool has the object again.
 */
namespace Engine;

/// <summary>One effect being played: its object comes from the pool and goes back there.</summary>
public class BaseEffect
{
    const string DynamicPoint = "Dynamic";

    public ParamData? Param;
    public BaseActor? Caster;

    /// <summary>None takes the caster's target at the start.</summary>
    public BaseActor? Target;

    /// <summary>Seconds of engine time.</summary>
    public float StartTime, DestroyTime;

    /// <summary>Seconds on top of the table's delay.</summary>
    public float DynamicDelay;

    protected Vector3 defaultScale = Vector3.One;
    protected Vector3 defaultRotation;

    // Lent by the target for as long as the object is in use.
    SceneObject? dynamicHit;

    /// <summary>None for a name that the table lacks.</summary>
    public EffectInfo? Info { get; private set; }

    /// <summary>None before the object is taken and after it went back.</summary>
    public RecycleObjectComponent? Prefab { get; private set; }

    public float Delay => Info?.Delay ?? 0;

    /// <summary>
    /// Has to come before EffectEngine gets the effect: the engine ignores one without Info.
    /// </summary>
    public void Init(string name) => Info = EffectDic.GetEffect(name);

    public void SetCaster(BaseActor? act) => Caster = act;

    public void SetTarget(BaseActor? act) => Target = act;

    public void SetEffDefaultScale(Vector3 scale) => defaultScale = scale;

    /// <summary>In degrees.</summary>
    public void SetEffDefaultRotation(Vector3 rot) => defaultRotation = rot;

    public void CreateEffect()
    {
        if (Info == null) return;
        try
        {
            var path = "Effect/" + Info.Path;
            var made = GameObjectPoolManager.Inst.EffectPool.GetObject(path);
            if (made == null)
            {
                EngineLog.Error("创建特效失败---特效名：" + path);
                return;
            }
            // A second call, as from LogEff, replaces Prefab, and OnReturned then ignores the
            // older object. So the hit borrowed for that one must go back now.
            GiveHitBack();
            Prefab = made;
            made.SetActive(false);
            // The callback holds its own object, so that OnReturned can tell a late return of an
            // older one from the current one.
            made.SetRecycleCallback(() => OnReturned(made));
        }
        catch (Exception e)
        {
            EngineLog.Error($"[BaseEffect CreateEffect] {Info.Name}: {e}");
        }
    }

    public void SetEffectScale(float scale)
    {
        if (Prefab != null) Prefab.Transform.LocalScale = new(scale);
    }

    public void Start()
    {
        if (Prefab == null || Info == null) return;
        if (Target == null) Target = Caster.OrNull()?.GetBaseTarget();
        var from = Effect2GetTransform(Caster, Info.Dummy);
        if (from == null)
        {
            // No caster, or no such dummy: the object stays hidden and is booked to go back after
            // its life.
            Prefab.Recycle(Info.Life);
            return;
        }
        ClearTrails(Prefab.Object);
        if (!Info.Force) Place(Prefab.Transform, from, Info);
        else if (Target != null) Shoot(Prefab.Object, from, Target, Info);
        else
        {
            // A shot needs somebody to fly at; without a target the object goes back at once.
            Prefab.Recycle();
            return;
        }
        if (Prefab.IsEnabled()) Prefab.SetActive(true);
        // Comes after the placing, which sets a rotation of its own and would overwrite this one.
        if (defaultRotation != default) Prefab.Transform.Rotate(defaultRotation);
        Prefab.Recycle(Info.Life);
        // Caster is there: without one, Effect2GetTransform gives null and Start has returned
        // above.
        if (Info.PlayAudio) PlayCue(Caster!, Info.Name);
    }

    /// <summary>False for an effect that may not be broken.</summary>
    public bool Stop()
    {
        // With no object left there is nothing to protect, so even an unbreakable effect counts as
        // stopped and StopBreakable drops it from its list.
        if (Prefab == null) return true;
        if (!Info!.CanBeBreak) return false;
        DestroyEffect();
        return true;
    }

    public void Clear() => DestroyEffect();

    public void DestroyEffect()
    {
        // Recycle first, clear afterwards: OnReturned gives the hit back only while Prefab still
        // is the returned object.
        if (Prefab != null) Prefab.Recycle();
        Prefab = null;
    }

    public void DestroyEffect(float delay)
    {
        if (Prefab != null) Prefab.Recycle(delay);
    }

    public bool CanBreak(BreakType type) => Info!.CanBreakByType(type);

    /// <summary>Whether the effect ends with its caster. One that outlives his death moves beside him: his model may go.</summary>
    public bool End(BreakType type)
    {
        // Each exemption covers its own cause: with DeadExist alone an effect outlives Dead, but
        // ends on Dissy. The method only answers; EffectEngine.EndAll does the stopping.
        var survives = type == BreakType.Dead && Info!.DeadExist || type == BreakType.Dissy && Info!.DissyExist;
        if (survives && type == BreakType.Dead && Prefab != null && Caster != null) Prefab.Transform.SetParent(Caster.Transform.Parent);
        return !survives;
    }

    /// <summary>Shows the effect as a decoration of the scene.</summary>
    public void PlaySceneEffect(Transform? parent)
    {
        if (Prefab == null || Info == null) return;
        var shown = Prefab.Transform;
        if (parent != null) shown.SetParent(parent);
        (shown.Position, shown.Rotation, shown.LocalScale) = (default, Quaternion.Identity, Vector3.One);
        ClearTrails(Prefab.Object);
        if (Prefab.IsEnabled()) Prefab.SetActive(true);
        Prefab.Recycle(Info.Life);
        if (Info.PlayAudio) SoundManager.Inst.PlayCue(Info.Name);
    }

    /// <summary>Renames the shared record: every later effect of that row has the new name.</summary>
    public void UseExtendEffect()
    {
        // The index in EffectDic isn't touched, so GetEffect still finds the row by its former
        // name, while EffectEngine.Remove and the sound cue go by the new one.
        if (Info != null && Info.Vals.TryGetValue("extend_eff", out var name)) Info.Name = name;
    }

    public static Transform? Effect2GetTransform(BaseActor? actor, string dummyName)
    {
        if (actor == null) return null;
        return dummyName == "" ? actor.Transform : actor.GetDummyByName(dummyName);
    }

    public void OnGet(object? obj) { }

    public void OnRelease(object? obj) { }

    static void ClearTrails(SceneObject shown)
    {
        foreach (var trail in shown.AllInChildren<TrailRenderer>(true)) trail.Clear();
    }

    /// <summary>
    /// A god form shares the cue of the plain form: "Slash_God" plays "Slash".
    /// </summary>
    static void PlayCue(BaseActor caster, string name) =>
        SoundManager.Inst.PlayActorCue(caster.IsGodActor() ? name.Replace("_God", "") : name, caster.mAudio);

    void Shoot(SceneObject shown, Transform from, BaseActor target, EffectInfo info)
    {
        // Life serves as the flight time too, so the bullet's duration equals the delay after
        // which Start has it recycled. It hangs under ActorsNode so as not to be carried along by
        // the caster.
        var to = GetTargetDummy(info);
        var mover = shown.GetOrAdd<BulletTween>();
        shown.Transform.SetParent(CharacterManager.Inst.ActorsNode);
        (mover.duration, mover.to, mover.fromPos, mover.target) = (info.Life, to, from.Position, target.Transform);
        mover.Play(info.IsParabdlaMove ? BulletType.PARABOLA : BulletType.STRAIGHT);
    }

    void Place(Transform shown, Transform from, EffectInfo info)
    {
        var attach = (EffectAtachType)info.Attach;
        // Any other value leaves the object's parent, position and scale as they came from the
        // pool.
        if (attach is < EffectAtachType.Caster or > EffectAtachType.TargetPos) return;
        var point = attach is EffectAtachType.Caster or EffectAtachType.CasterPos ? from : GetTargetDummy(info);
        // Caster and Target hang the object on the point, so it follows; CasterPos and TargetPos
        // put it under ActorsNode and use the point once. With TargetPos, for instance, the effect
        // stays behind when the target walks on.
        var fixedToPoint = attach is EffectAtachType.Caster or EffectAtachType.Target;
        shown.SetParent(fixedToPoint ? point : CharacterManager.Inst.ActorsNode);
        // Only after SetParent, since local values count from the new parent.
        shown.ResetLocal();
        shown.LocalScale = defaultScale;
        if (info.ForwardCaster) shown.Forward = Caster!.Transform.Forward;
        else if (!fixedToPoint && point != null) (shown.Position, shown.Rotation) = (point.Position, point.Rotation);
    }

    Transform? GetTargetDummy(EffectInfo info)
    {
        if (info.TargetDummy != DynamicPoint) return Effect2GetTransform(Target, info.TargetDummy);
        var hit = Target.OrNull()?.GetNearestDummyHit(Caster);
        // Only a hit with this prefix is on loan and noted for GiveHitBack; other points are just
        // used.
        if (hit != null && hit.Name.StartsWith("DynamicHit_", StringComparison.Ordinal)) dynamicHit = hit.Object;
        return hit;
    }

    // The pool may hand the object to somebody else: from here on it isn't ours.
    void OnReturned(RecycleObjectComponent returned)
    {
        // An older object coming back late must not take the current one away.
        if (!ReferenceEquals(Prefab, returned)) return;
        Prefab = null;
        GiveHitBack();
    }

    void GiveHitBack()
    {
        var hit = dynamicHit;
        // Emptied before the call, so the same hit can't go back twice. It goes to whoever Target
        // is now, so Target must stay the same while a hit is on loan.
        dynamicHit = null;
        if (hit != null && Target != null) Target.RecycleDynamicHit(hit);
    }
}
