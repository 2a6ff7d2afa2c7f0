/*
 * Renders a camera once into an off-screen target, copies the pixels into a texture and writes it
 * as a PNG. saveCapture runs the whole chain from the script's fields; the static methods offer
 * its steps singly.
 */
using System.IO;

/// <summary>Saves what a camera sees as a picture.</summary>
public class CameraCapture : Script
{
    public enum CaptureSize
    {
        CameraSize = 0,
        ScreenResolution = 1,
        FixedSize = 2,
    }

    const int Samples = 8;

    public Camera targetCamera = null!;
    public CaptureSize captureSize;
    /// <summary>For <see cref="CaptureSize.FixedSize"/>.</summary>
    public Vector2 pixelSize;
    /// <summary>Below the data folder.</summary>
    public string savePath = "StreamingAssets/";
    public string fileName = "cameraCapture.png";

    public void saveCapture()
    {
        // The size is written back to the field, so a later FixedSize capture uses it unless
        // pixelSize is set again.
        pixelSize = captureSize switch
        {
            CaptureSize.ScreenResolution => new(Screen.Width, Screen.Height),
            CaptureSize.FixedSize => pixelSize,
            _ => new(targetCamera.PixelWidth, targetCamera.PixelHeight),
        };
        var picture = capture(targetCamera, (int)pixelSize.X, (int)pixelSize.Y);
        // Joined as plain text, so savePath has to end in a slash.
        saveTexture(App.DataFolder + "/" + savePath + fileName, picture);
        Objects.DestroyNow(picture);
    }

    public static Texture capture(Camera camera) => capture(camera, Screen.Width, Screen.Height);

    /// <summary>
    /// The caller owns the returned texture and has to destroy it, as saveCapture does.
    /// </summary>
    public static Texture capture(Camera camera, int width, int height)
    {
        var target = new RenderTexture("CameraCapture", width, height, samples: Samples);
        CaptureCameraTools.Render(camera, target);
        var picture = CaptureCameraTools.Read(target, new(0, 0, width, height));
        picture.Filter = TextureFilter.Point;
        Objects.DestroyNow(target);
        return picture;
    }

    public static void saveTexture(string path, Texture texture)
    {
        // A bare file name yields an empty folder, which CreateDirectory would reject with an
        // exception.
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        File.WriteAllBytes(path, texture.ToPng());
    }
}
