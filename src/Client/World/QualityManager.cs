/// <summary>Turns the player's level of quality into resolution, smoothing and frames a second.</summary>
public static class QualityManager
{
    [Unbuilt] public static void Init() { }

    /// <param name="quality">0 richest, 2 lightest.</param>
    [Unbuilt] public static void SetDisplayQuality(int quality) { }
    [Unbuilt] public static void SetResolution(int quality) { }
    [Unbuilt] public static void SetRenderQuality(int quality) { }
    [Unbuilt] public static void SetAntiAliasing(int quality) { }

    /// <summary>While the player's character runs in the open world.</summary>
    [Unbuilt] public static void SwitchToHighFps() { }
    [Unbuilt] public static void SwitchToDefaultFps() { }
}
