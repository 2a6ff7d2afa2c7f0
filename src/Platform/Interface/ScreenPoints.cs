using System.Numerics;
using Platform.Graphics;

namespace Platform.Interface;

/// <summary>Between pixels from the bottom left and the world. A canvas without a camera has its pixels as world units, seen along +z.</summary>
public static class ScreenPoints
{
    /// <summary>What lies under a pixel.</summary>
    public static (Vector3 Origin, Vector3 Direction) Ray(Vector2 screen, Camera? camera) =>
        camera is null ? (new Vector3(screen, -10_000), Vector3.UnitZ) : camera.ScreenToRay(screen);

    public static Vector2 FromWorld(Vector3 point, Camera? camera)
    {
        var seen = camera is null ? point : camera.WorldToScreen(point);
        return new Vector2(seen.X, seen.Y);
    }
}
