/// <summary>Where a shadow works; only in towns it doesn't follow the model's bones.</summary>
public enum WorkMode
{
    Barrack = 1,
    Town = 2,
    Dungeon = 3,
}

/// <summary>The shadow on the ground below an actor, as large as the model and the smaller the higher it rises.</summary>
public class ActorShadow : Script
{
    // Heights in world units: a base bone stands that high, and where the shadow is gone.
    const float BoneHeight = 0.8f, maxHeight = 10;
    // Seconds until a renderer that was off for the entry comes on.
    const float RenderDelay = 0.25f;

    /// <summary>None keeps the material's own.</summary>
    public Texture? tex;

    /// <summary>The shadow material's place in the drawing order; 0 keeps its own.</summary>
    public int depth;
    public float mulScale = 1;

    readonly PropertyBlock block = new();
    readonly List<SkinnedRenderer> mSkinnedMeshRenderers = [];
    // Seconds between two refreshes, and when the last ones were.
    float refreshTime, refreshMoveTime, lastTime, lastMoveTime;
    float heightScale = 1;
    WorkMode workMode;
    // The first is known from the first frame on.
    Transform? m_pelvis, targetTra;
    MeshRenderer meshRender = null!;
    Vector3 tempScale;
    ValueTween<Vector3>? tweener;

    /// <summary>Comes before the first frame of this.</summary>
    public void SetWorkInfo(BaseActor actor, WorkMode workMode)
    {
        this.workMode = workMode;
        if (workMode == WorkMode.Barrack && targetTra != null) return;
        Stretch(0.5f);
        mSkinnedMeshRenderers.Clear();
        targetTra = null;
        var root = actor.GetModelRoot();
        if (root == null) return;
        // Every model has a child of its own name that goes with the hips.
        targetTra = root.Transform.Find(actor.GetBaseModelName());
        root.AllInChildren(mSkinnedMeshRenderers);
        // Who moves far from where he stood must not be taken for out of sight.
        Stretch(2);
        SetBounds();
    }

    public void EnableShadow()
    {
        if (!Object.ActiveInHierarchy) Object.SetActive(true);
    }

    public void DisableShadow()
    {
        if (Object.ActiveInHierarchy) Object.SetActive(false);
    }

    protected override void OnCreate()
    {
        meshRender = Object.Get<MeshRenderer>()!;
        refreshTime = Setting("ActorShadowRefresh");
        refreshMoveTime = Setting("ActorShadowMoveRefresh");
    }

    protected override void OnEnable() => Transform.LocalScale = Vector3.One;

    protected override void OnStart()
    {
        Transform.EulerAngles = new(90, 135, 0);
        if (depth != 0) meshRender.Material!.Queue = depth;
        if (tex != null) meshRender.Material!.MainTexture = tex;
        m_pelvis = IMCUtil.GetChildContanisName("Pelvis", Transform);
        var collider = Object.Get<Collider>();
        if (collider != null) collider.Enabled = false;
        lastTime = lastMoveTime = Time.Now;
        Transform.LocalPosition = Transform.LocalPosition with { Y = 0.01f };
        SetBounds();
    }

    protected override void OnLateUpdate()
    {
        // Slow motion and pause freeze it.
        if (Time.Scale < 1) return;
        if (Time.Now - lastMoveTime >= refreshMoveTime && workMode != WorkMode.Town)
        {
            if (targetTra == null) return;
            Follow(targetTra.Position);
            lastMoveTime = Time.Now;
        }
        if (Time.Now - lastTime < refreshTime) return;
        SetBounds();
        Tell(Transform.LocalScale * mulScale);
        lastTime = Time.Now;
    }

    protected override void OnDestroy()
    {
        tweener?.Kill();
        tweener = null;
        Stretch(0.5f);
    }

    static float Setting(string name) => DataListManager.Inst.GetData("GameConfig", name)?.GetFloat("time") ?? 0;

    void Follow(Vector3 bone)
    {
        Transform.Position = bone with { Y = Transform.Position.Y };
        heightScale = 1 - Math.Clamp(bone.Y - BoneHeight, 0, maxHeight) / maxHeight;
        if (!meshRender.Enabled) CallLater(EnabledRender, RenderDelay);
    }

    void EnabledRender() => meshRender.Enabled = true;

    void SetBounds()
    {
        if (mSkinnedMeshRenderers.Count == 0 || m_pelvis == null) return;
        var half = HalfExtents();
        var size = MathF.Sqrt(half.X * half.X + 1 + half.Y * half.Y);
        var rise = m_pelvis.Position.Y - (Transform.Parent.OrNull()?.Position.Y ?? 0) - 0.5f;
        size *= rise > 1 ? 0.5f : 1 - 0.5f * MathF.Max(rise, 0);
        var width = heightScale * size * 0.8f;
        var scale = new Vector3(width, width, size * 0.7f);
        if (tweener == null) (tweener = Transform.ScaleTo(scale, refreshTime * 3)).Keep();
        else if (scale != tempScale || Transform.LocalScale != scale && tweener.Done) tweener.ChangeEnd(scale);
        tempScale = scale;
    }

    Vector2 HalfExtents()
    {
        Vector2 min = new(10000), max = new(-10000);
        foreach (var renderer in mSkinnedMeshRenderers)
        {
            if (renderer == null) continue;
            var bounds = renderer.Bounds;
            min = Vector2.Min(min, new(bounds.Min.X, bounds.Min.Z));
            max = Vector2.Max(max, new(bounds.Max.X, bounds.Max.Z));
        }
        // Without a living renderer the corners lie the wrong way round.
        return Vector2.Max(max - min, default) / 2;
    }

    void Stretch(float share)
    {
        foreach (var renderer in mSkinnedMeshRenderers)
            if (renderer != null) renderer.LocalBounds = renderer.LocalBounds with { Extents = renderer.LocalBounds.Extents * share };
    }

    // High above the ground there is no shadow left to divide by.
    void Tell(Vector3 scale)
    {
        meshRender.GetBlock(block);
        block.Set("objsize", new Vector4(1 / MathF.Max(scale.X, 0.001f), 1, 1 / MathF.Max(scale.Z, 0.001f), 0));
        meshRender.SetBlock(block);
    }
}
