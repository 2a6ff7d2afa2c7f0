/// <summary>Shows the picture of a camera of its own inside the interface while it is enabled.</summary>
public class ThrowingTool : Script
{
    public Camera? previewCamera;
    public RawImage? targetImage;

    readonly StagePicture picture = new();

    protected override void OnEnable() => picture.Show(previewCamera, targetImage);
    protected override void OnDisable() => ClearRenderTexture();

    void ClearRenderTexture() => picture.Drop();
}
