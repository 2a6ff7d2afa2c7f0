namespace Platform.Interface;

using System.Numerics;
using Platform.Graphics;

static class ScreenPoints
{
    /// <summary>What lies under a pixel. A canvas without a camera has its pixels as world units, seen along +z.</summary>
    public static (Vector3 Origin, Vector3 Direction) Ray(Vector2 screen, Camera? camera) =>
        camera is null ? (new Vector3(screen, -10_000), Vector3.UnitZ) : camera.ScreenToRay(screen);
}
