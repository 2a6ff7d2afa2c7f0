/// <summary>Shows the picture of a camera of its own inside the interface while it is enabled.</summary>
[Unbuilt]
public class ThrowingTool : Script
{
    public Camera? previewCamera;
    public RawImage? targetImage;
}
