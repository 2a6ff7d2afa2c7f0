/// <summary>Outline, rim and ground shadow of a previewed hero and of its souls.</summary>
public class ActorPreviewShaderManager : Script
{
    // Of the shadow, in world units.
    const float Width = 1.6f;

    static readonly Color touch = new(0.22f, 0.2f, 0.2f, 0.6f);
    /// <summary>
    /// Shared by all managers. InitPreview looks it up while it is null, and until it is found
    /// SetRimColorActorShader leaves the materials alone.
    /// </summary>
    static Shader? soulShader;

    /// <summary>
    /// One block serves renderer after renderer. Each use reads the renderer's own block into it
    /// before setting values, so that writing it back keeps the overrides that were there.
    /// </summary>
    readonly PropertyBlock materialBlock = new();
    /// <summary>
    /// Scratch list, cleared before each search and meaningless between calls.
    /// </summary>
    readonly List<Renderer> found = [];
    protected ActorPreview? actorPreview;
    protected Camera? lookCamera;
    protected SceneObject? rootObject, mShadow;

    static ActorPreviewShaderManager() => Statics.Reset(typeof(ActorPreviewShaderManager));

    public void InitPreview(SceneObject? rootObj, Camera? camera)
    {
        (actorPreview, rootObject, lookCamera) = (Object.Get<ActorPreview>(), rootObj, camera);
        if (soulShader == null) soulShader = ShaderHelper.Find("CharacterShader_Rim_Alpha");
    }

    public void UpdateOutline(SceneObject? obj, float outlineSize, Color outlineColor)
    {
        if (obj == null) return;
        found.Clear();
        obj.AllInChildren(found, true);
        foreach (var renderer in found)
        {
            renderer.GetBlock(materialBlock);
            materialBlock.Set("_OutLineWidth", outlineSize);
            materialBlock.Set("_OutLineColor", outlineColor);
            renderer.SetBlock(materialBlock);
        }
    }

    public void SetRimColorActorShader(SceneObject? obj, Color rimColor, float opacity)
    {
        if (obj == null || soulShader == null) return;
        found.Clear();
        obj.AllInChildren(found, true);
        foreach (var renderer in found)
            foreach (var material in renderer.Materials)
            {
                // A slot of a renderer may hold no material.
                if (material == null) continue;
                material.Shader = soulShader;
                material.Set("_Opacity", opacity);
                material.Set("_RimColor", rimColor);
            }
    }

    /// <summary>On the layer of the interface nothing casts a shadow: it lies apart and unseen.</summary>
    public void BindShadow()
    {
        // One shadow for each manager: a second call changes nothing.
        if (mShadow != null) return;
        var template = ResManager.Inst.ResLoad<SceneObject>("DecalShadow/DecalShadow");
        if (template == null) return;
        mShadow = Objects.Copy(template);
        // The inactive copy stays in mShadow, so a later call stops at the first check and doesn't
        // make another.
        if (Object.Layer == CameraLayer.UI_LAYER)
        {
            mShadow.SetActive(false);
            return;
        }
        // Gone at once, not at the end of the frame, so the component has no say in the placing
        // that follows.
        Objects.DestroyNow(mShadow.Get<ActorShadow>());
        // The parent comes first, because position, angles and scale below are local to it. The
        // quarter turn about X lays the picture flat.
        mShadow.Transform.SetParent(Transform);
        (mShadow.Transform.LocalPosition, mShadow.Transform.LocalEulerAngles, mShadow.Transform.LocalScale) = (default, new(90, 0, 0), new(Width));
        var renderer = mShadow.Get<Renderer>();
        if (renderer == null) return;
        // On bare paper it is all that holds the feet to the ground.
        renderer.GetBlock(materialBlock);
        materialBlock.Set("_Color", touch);
        renderer.SetBlock(materialBlock);
    }

    protected override void OnDestroy()
    {
        // On the layer of the interface the shadow was never made a child, so it wouldn't go
        // together with this object.
        if (mShadow != null) Objects.Destroy(mShadow);
    }
}
