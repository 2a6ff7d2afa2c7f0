/// <summary>Scrolls the texture of the mesh beside it.</summary>
public class ScrollUV : Script
{
    /// <summary>Widths of the texture a second.</summary>
    public float MscrollSpeed_X = .1f;
    public float MscrollSpeed_Y = .1f;
    /// <summary>
    /// Real time keeps the texture moving while game time stands still. A switch makes the offset
    /// jump, since it's computed from the clock's full value.
    /// </summary>
    public bool useUnscaleTime;

    readonly PropertyBlock materialBlock = new();
    MeshRenderer? meshRenderer;
    /// <summary>Tiling, then offset.</summary>
    Vector4 texStVector;

    protected override void OnStart()
    {
        meshRenderer = Object.Get<MeshRenderer>();
        // Only the tiling half of this lasts, because each update replaces the offset.
        if (meshRenderer != null && meshRenderer.SharedMaterial.OrNull() is { } material) texStVector = material.MainTiling;
    }

    protected override void OnUpdate()
    {
        if (meshRenderer == null) return;
        // The offset follows from the clock and isn't summed up, so meshes of equal speed stay in
        // step: at 5 seconds and a speed of .1 it is .5.
        var t = useUnscaleTime ? Time.RealNow : Time.Now;
        (texStVector.Z, texStVector.W) = (t * MscrollSpeed_X, t * MscrollSpeed_Y);
        // Reading the block first keeps properties that others have set on this renderer.
        meshRenderer.GetBlock(materialBlock);
        materialBlock.Set("_MainTex_ST", texStVector);
        meshRenderer.SetBlock(materialBlock);
    }
}
