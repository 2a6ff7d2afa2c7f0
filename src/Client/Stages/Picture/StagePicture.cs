using Looks;

/// <summary>The picture of a stage: what its camera sees, shown by an image of the interface.</summary>
/// <remarks>Show it whenever the component is enabled, drop it when that is disabled. A camera without a picture paints over the window, so it hangs below the component.</remarks>
sealed class StagePicture
{
    const int Width = 1400, Height = 1000;

    RenderTexture? rt;
    Camera? camera;

    /// <summary>A texture that is held already is kept.</summary>
    public void Show(Camera? camera, RawImage? image)
    {
        if (rt == null) rt = RenderTextures.Take(Width, Height);
        // Ink numbers the parts of figures there.
        rt.IsSolid = true;
        Aim(camera);
        if (image != null) image.Texture = rt;
    }

    /// <summary>Paints through another camera from now on, or through none.</summary>
    public void Aim(Camera? next)
    {
        if (camera != null && camera != next) camera.Target = null;
        camera = next;
        if (next == null) return;
        next.Target = rt;
        next.AllowMultisampling = App.QualitySamples != 0 && next.Object.Get<InkCamera>() == null;
    }

    /// <summary>The image keeps showing the last picture until the next one comes.</summary>
    public void Drop()
    {
        Aim(null);
        RenderTextures.Give(rt);
        rt = null;
    }
}
