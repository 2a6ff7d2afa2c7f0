/// <summary>Shows the picture of a camera of its own inside the interface while it is enabled.</summary>
public class ThrowingTool : Script
{
    public Camera? previewCamera;
    public RawImage? targetImage;
    RenderTexture? rt;

    protected override void OnEnable()
    {
        if (rt == null) rt = RenderTextures.Take(1400, 1000);
        if (previewCamera != null) previewCamera.Target = rt;
        if (targetImage != null) targetImage.Texture = rt;
    }

    protected override void OnDisable()
    {
        if (previewCamera != null) previewCamera.Target = null;
        RenderTextures.Give(rt);
        rt = null;
    }
}
