public static class CaptureCameraTools
{
    /// <summary>What the cameras see, later ones over earlier ones. What of the rectangle lies outside the picture is left out.</summary>
    public static Texture CaptureCamera(List<Camera> cameraList, Rect rect)
    {
        int width = (int)rect.Width, height = (int)rect.Height;
        var target = new RenderTexture("CaptureCamera", width, height);
        foreach (var camera in cameraList) Render(camera, target);
        var (left, bottom) = (Math.Clamp((int)rect.X, 0, width), Math.Clamp((int)rect.Y, 0, height));
        var (right, top) = (Math.Clamp((int)(rect.X + rect.Width), left, width), Math.Clamp((int)(rect.Y + rect.Height), bottom, height));
        // Rectangles count from the bottom, the device's rows from the top.
        var picture = Read(target, new(left, height - top, right - left, top - bottom), isSolid: true);
        Objects.DestroyNow(target);
        return picture;
    }

    /// <summary>Once, into this picture; the camera draws to the window again afterwards.</summary>
    internal static void Render(Camera camera, RenderTexture target)
    {
        camera.Target = target;
        try { camera.Render(); }
        finally { camera.Target = null; }
    }

    internal static Texture Read(RenderTexture target, PixelRect area, bool isSolid = false)
    {
        var pixels = new byte[area.Width * area.Height * 4];
        target.Read(area, pixels);
        if (isSolid) for (var i = 3; i < pixels.Length; i += 4) pixels[i] = 255;
        return new(target.Name, area.Width, area.Height, pixels) { IsPremultiplied = !isSolid };
    }
}
