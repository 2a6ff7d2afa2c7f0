/// <summary>Turns the player's level of quality into resolution, smoothing and frames a second.</summary>
public static class QualityManager
{
    const int DefaultFps = 30;

    // From the richest to the lightest; any other level counts as the last.
    static readonly (int Width, int Engine, int Samples, int Fps)[] levels = [(1920, 2, 4, 60), (1280, 3, 2, 45), (1080, 4, 0, DefaultFps)];

    static QualityManager()
    {
        var first = (App.TargetFrameRate, App.QualityLevel, App.QualitySamples);
        FrameLoop.Resetting += () => (App.TargetFrameRate, App.QualityLevel, App.QualitySamples) = first;
    }

    public static void Init()
    {
        Screen.Window.SetVerticalSync(false);
        App.TargetFrameRate = DefaultFps;
        SetDisplayQuality(SettingConfig.DisplayQuality);
        SoundMiddleware.SetMovieQuality(SettingConfig.DisplayQuality);
    }

    /// <param name="quality">0 richest, 2 lightest.</param>
    public static void SetDisplayQuality(int quality)
    {
        SetResolution(quality);
        SetRenderQuality(quality);
    }

    /// <summary>Of the picture; the window keeps its size.</summary>
    public static void SetResolution(int quality)
    {
        var width = Level(quality).Width;
        var aspect = Camera.Main.OrNull()?.Aspect ?? Screen.Width / (float)Screen.Height;
        Screen.Window.Resize(width, (int)(width / aspect), Screen.Window.IsFullScreen);
    }

    public static void SetRenderQuality(int quality)
    {
        App.QualityLevel = Level(quality).Engine;
        SetAntiAliasing(quality);
    }

    public static void SetAntiAliasing(int quality)
    {
        App.QualitySamples = SettingConfig.AntiAliasing == 0 ? 0 : Level(quality).Samples;
        CameraController.Inst.OrNull()?.UseCameraMSAA(App.QualitySamples != 0);
    }

    /// <summary>While the player's character runs in the open world.</summary>
    public static void SwitchToHighFps()
    {
        if (FrameworkManager.Inst.IsZoneFramework()) App.TargetFrameRate = Level(SettingConfig.DisplayQuality).Fps;
    }

    /// <summary>Unless the player wants the high rate to stay.</summary>
    public static void SwitchToDefaultFps()
    {
        if (SettingConfig.HighFps != 1) App.TargetFrameRate = DefaultFps;
    }

    static (int Width, int Engine, int Samples, int Fps) Level(int quality) => levels[quality is 0 or 1 ? quality : 2];
}
