namespace EffectProfiler;

/// <summary>Counts how often each pixel is painted in a frame; there is one, made when first asked for.</summary>
public class OverdrawMeter : Singleton<OverdrawMeter>
{
    const int Width = 160, Height = 90;
    /// <summary>What the counting shader adds to the red of a pixel each time, out of 255.</summary>
    const float Step = 25.5f;

    readonly byte[] pixels = new byte[Width * Height * 4];
    RenderTexture? picture;
    double sum;
    int frames;
    bool isMeasuring;

    /// <summary>Fills of an average pixel, in the worst frame.</summary>
    public float MaxOverdraw { get; private set; }
    public float AccumulatedAverageOverdraw => frames == 0 ? 0 : (float)(sum / frames);

    public void StartMeasuring() => isMeasuring = true;
    public void StopMeasuring() => isMeasuring = false;
    public void ResetSampling() => (sum, frames) = (0, 0);
    public void ResetExtremes() => MaxOverdraw = 0;

    protected override void OnLateUpdate()
    {
        var camera = Camera.Main;
        if (!isMeasuring || camera == null) return;
        var fills = Measure(camera);
        (sum, frames) = (sum + fills, frames + 1);
        MaxOverdraw = Math.Max(MaxOverdraw, fills);
    }

    protected override void OnDestroy() => Objects.DestroyNow(picture);

    float Measure(Camera camera)
    {
        if (picture == null) picture = new("Overdraw", Width, Height);
        var before = (camera.Target, camera.Replacement, camera.Clear, camera.Background, camera.PictureScale);
        (camera.Target, camera.Replacement, camera.Clear, camera.Background, camera.PictureScale) =
            (picture, Shader.Find("EffectProfiler/OverDraw"), ClearMode.Color, Color.Clear, 1);
        try { camera.Render(); }
        finally { (camera.Target, camera.Replacement, camera.Clear, camera.Background, camera.PictureScale) = before; }
        picture.Read(new(0, 0, Width, Height), pixels);
        var red = 0;
        for (var i = 0; i < pixels.Length; i += 4) red += pixels[i];
        return red / Step / (Width * Height);
    }
}
