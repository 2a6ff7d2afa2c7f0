/// <summary>Saves what a camera sees as a picture.</summary>
[Unbuilt]
public class CameraCapture : Script
{
    public enum CaptureSize
    {
        CameraSize = 0,
        ScreenResolution = 1,
        FixedSize = 2,
    }

    public Camera targetCamera = null!;
    public CaptureSize captureSize;
    /// <summary>For <see cref="CaptureSize.FixedSize"/>.</summary>
    public Vector2 pixelSize;
    /// <summary>Below the data folder.</summary>
    public string savePath = "StreamingAssets/";
    public string fileName = "cameraCapture.png";

    public void saveCapture() { }
    public static Texture capture(Camera camera) => capture(camera, Screen.Width, Screen.Height);
    public static Texture capture(Camera camera, int width, int height) => Texture.White;
    public static void saveTexture(string path, Texture texture) { }
}
