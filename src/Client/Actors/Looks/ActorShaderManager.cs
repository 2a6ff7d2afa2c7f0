/*
 * Changes how an actor is drawn by writing to the property blocks of its renderers, and for the
 * rim to their materials, and keeps its ground shadow. Init finds the rim shader, then binds
 * shadow and renderers. Outline, tint, rim and the start of a glow search for renderers anew and
 * add what they find to the known ones, which the glow writes to. A glow is a routine that sets
 * strength and colour, waits and sets them back; hitglow tells the other methods whether one is
 * running.
 */
using System.Collections;
using Engine;

/// <summary>The looks of an actor beyond its model: outline, rim, hit glow and ground shadow.</summary>
/// <remarks>Others write to the same renderers' blocks: read, change, write back.</remarks>
public class ActorShaderManager : Script
{
    const float Glowing = 2.5f;

    static readonly Seconds hitWait = new(0.2f);
    static Shader? soulShader;

    /// <summary>
    /// Scratch space for one renderer at a time: GetBlock fills it, SetBlock hands it back before
    /// the next turn.
    /// </summary>
    readonly PropertyBlock materialBlock = new();
    /// <summary>
    /// The first list lasts and is what the glow writes to; the second holds the result of one
    /// search until Remember empties it.
    /// </summary>
    readonly List<Renderer> renderers = [], found = [];
    SceneObject? rootObject, mShadow;
    /// <summary>
    /// A hitglow of exactly 1 means that no glow runs. The share is 1 for the whole body and 0 for
    /// its edge only.
    /// </summary>
    float hitglow = 1, hitShare = 1;
    Color hitcolor = COLOR.HIT_COLOR;

    /// <summary>None until a shadow is bound.</summary>
    public ActorShadow? work;

    static ActorShaderManager() => Statics.Reset(typeof(ActorShaderManager));

    public void Init(SceneObject rootObj)
    {
        if (soulShader == null) soulShader = ShaderHelper.Find("CharacterShader_Rim_Alpha");
        rootObject = rootObj;
        BindRenderer();
    }

    public void BindRenderer()
    {
        BindShadow();
        renderers.Clear();
        if (rootObject != null) rootObject.AllInChildren(renderers, true);
    }

    public void BindShadow()
    {
        // The shadow is copied once and used again by later binds; without a template the actor
        // stays without one.
        if (mShadow == null)
        {
            var template = ResManager.Inst.ResLoad("DecalShadow/DecalShadow", typeof(SceneObject)) as SceneObject;
            if (template == null) return;
            mShadow = Objects.Copy(template);
        }
        // On the interface the copy exists but isn't attached here, and work isn't set.
        if (Object.Layer == CameraLayer.UI_LAYER) return;
        work = mShadow.Get<ActorShadow>();
        var actor = Object.Get<Actor>();
        if (work == null || actor == null) return;
        var mode = MapManager.Inst.IsDungeonMap() ? WorkMode.Dungeon : WorkMode.Town;
        if (actor.IsMyActor)
        {
            var isInBarrack = actor.Info is PlayerInfo { isBarrackMode: true };
            mShadow.Get<MeshRenderer>()!.Enabled = !isInBarrack;
            if (isInBarrack) mode = WorkMode.Barrack;
        }
        mShadow.Transform.SetParent(Transform);
        mShadow.Transform.LocalPosition = default;
        // Such a model in the barrack keeps the shadow attached below it, but gets no work info
        // and isn't switched on here.
        if (mode == WorkMode.Barrack && actor.GetModelRoot().OrNull()?.Name.StartsWith("WH", StringComparison.Ordinal) == true) return;
        work.SetWorkInfo(actor, mode);
        work.EnableShadow();
    }

    public void SetShadowEnable(bool enable)
    {
        if (work == null) return;
        if (enable) work.EnableShadow();
        else work.DisableShadow();
    }

    public void SetShadowActive(bool active)
    {
        if (mShadow != null) mShadow.SetActive(active);
    }

    public SceneObject? GetShadowObj() => mShadow;

    public void UpdateOutline(SceneObject obj, float outlineSize, Color outlineColor) =>
        Paint(obj, "_OutLineWidth", outlineSize, "_OutLineColor", outlineColor);

    /// <param name="pigment">How much of the body's own colours is left, from 0 to 1.</param>
    public void Tint(SceneObject obj, Color color, float pigment) => Paint(obj, "_Pigment", pigment, "_Color", color);

    void Paint(SceneObject obj, string measure, float value, string name, Color color)
    {
        obj.AllInChildren(found, true);
        foreach (var renderer in found)
        {
            renderer.GetBlock(materialBlock);
            materialBlock.Set(measure, value);
            materialBlock.Set(name, color);
            renderer.SetBlock(materialBlock);
        }
        Remember();
    }

    public void SetRimColorActorShader(SceneObject obj, Color rimColor, float opacity)
    {
        obj.AllInChildren(found, true);
        foreach (var renderer in found)
            foreach (var material in renderer.Materials)
            {
                // The rim shader itself passes this test too, so a second call can still change
                // colour and opacity on a material that was switched before.
                if (material == null || soulShader == null || !IsCharacterShader(material.Shader.Name)) continue;
                material.Shader = soulShader;
                material.Set("_RimColor", rimColor);
                material.Set("_Opacity", opacity);
            }
        Remember();
    }

    public void SetHitGlowColor(Color c) => hitcolor = c;

    /// <summary>Neither restarts nor extends a glow that runs.</summary>
    /// <param name="isLoud">Turns paper white; otherwise, and on a body that fills the picture, only its edge lights up.</param>
    public void StartHitGlow(bool isLoud = true)
    {
        if (!IsRunning) return;
        var actor = Object.Get<Actor>();
        var isWhole = isLoud && (actor == null || actor.GetMonsterSizeType() <= 0);
        if (isWhole) Loudness.Keep(this);
        // A running glow keeps its end time. A whole hit during an edge glow only raises the share
        // from 0 to 1 in place.
        if (hitglow != 1)
        {
            if (isWhole) ShareHitGlow(1);
            return;
        }
        hitShare = isWhole ? 1 : 0;
        // Searched again at each start, so that renderers added below the object since the last
        // bind glow too.
        Object.AllInChildren(found, true);
        Remember();
        Run(HitGlow());
    }

    /// <summary>Another hit is louder: only the edge goes on glowing.</summary>
    internal void SoftenHitGlow()
    {
        if (hitglow != 1) ShareHitGlow(0);
    }

    // The routine ends with the object's activity, the colour doesn't.
    protected override void OnDisable()
    {
        // Without this the glow would stay at 2.5, and StartHitGlow would take it for a running
        // one and start no other.
        if (hitglow != 1) UpdateHitGlow(1, COLOR.WHITE_COLOR);
    }

    // On the interface it isn't below the actor, so it wouldn't go with it.
    protected override void OnDestroy()
    {
        if (mShadow != null) Objects.Destroy(mShadow);
    }

    static bool IsCharacterShader(string shaderName) => shaderName is "CharacterShader" or "CharacterShader_Rim_Alpha";

    IEnumerator HitGlow()
    {
        UpdateHitGlow(Glowing, hitcolor);
        yield return hitWait;
        UpdateHitGlow(1, COLOR.WHITE_COLOR);
    }

    void ShareHitGlow(float share)
    {
        hitShare = share;
        UpdateHitGlow(hitglow, hitcolor);
    }

    void UpdateHitGlow(float strength, Color color)
    {
        hitglow = strength;
        // Renderers may have been destroyed since they were remembered; they are dropped before
        // the loop touches them.
        renderers.RemoveAll(static renderer => renderer == null);
        foreach (var renderer in renderers)
        {
            renderer.GetBlock(materialBlock);
            materialBlock.Set("_HitGlow", strength);
            materialBlock.Set("_HitColor", color);
            materialBlock.Set("_HitShare", hitShare);
            renderer.SetBlock(materialBlock);
        }
    }

    void Remember()
    {
        // Repeated searches find the same renderers, so only new ones are added and none is
        // written twice.
        foreach (var renderer in found)
            if (!renderers.Contains(renderer)) renderers.Add(renderer);
        found.Clear();
    }
}
