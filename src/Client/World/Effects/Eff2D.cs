/// <summary>Gathers the tinted flat materials of an effect on a character.</summary>
public class Eff2D : Script
{
    static readonly string[] shaders =
    [
        "M3Effect/2D/Additive Tint(2D)", "M3Effect/2D/Alpha Blended Tint(2D)",
        "M3Effect/2D/Additive Tint(2D) Front", "M3Effect/2D/Alpha Blended Tint(2D) Front",
    ];

    [NotStored] public List<Material> mats = [];

    ActorShaderManager? shaderManager;

    /// <summary>
    /// The list is refilled from nothing, and without an ActorShaderManager among its parents it
    /// stays empty, so an effect that hangs on no such character offers no materials.
    /// </summary>
    protected override void OnStart()
    {
        mats.Clear();
        shaderManager = Object.GetInParents<ActorShaderManager>();
        if (shaderManager == null) return;
        // The shader's name must match one of the four exactly. A material that turns up under two
        // renderers is added twice.
        foreach (var renderer in Object.AllInChildren<Renderer>(true))
            foreach (var material in renderer.Materials)
                if (material != null && shaders.Contains(material.Shader.Name)) mats.Add(material);
    }
}
