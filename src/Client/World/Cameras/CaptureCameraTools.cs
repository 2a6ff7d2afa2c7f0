public static class CaptureCameraTools
{
    /// <summary>What the cameras see, later ones over earlier ones.</summary>
    [Unbuilt] public static Texture CaptureCamera(List<Camera> cameraList, Rect rect) => Texture.White;
}
