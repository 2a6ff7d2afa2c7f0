using System.Numerics;
using Platform.Graphics;

namespace Platform.Interface;

/// <summary>Finds what lies under a point of the screen: in the order of drawing, the last one first.</summary>
public static class HitTest
{
    /// <param name="camera">That of the hit graphic's canvas.</param>
    public static Graphic? First(Vector2 screen, out Camera? camera)
    {
        var canvases = Canvases.Drawn;
        for (var i = canvases.Count - 1; i >= 0; i--)
        {
            camera = canvases[i].EventCamera;
            if (First(canvases[i], screen, camera) is { } hit) return hit;
        }
        camera = null;
        return null;
    }

    static Graphic? First(Canvas canvas, Vector2 screen, Camera? camera)
    {
        if (!((RectTransform)canvas.Transform).ScreenToLocal(screen, camera, out var p)) return null;
        var items = canvas.Drawing!.Items;
        for (var i = items.Length - 1; i >= 0; i--)
        {
            ref readonly var item = ref items[i];
            // PERF: the box costs nothing; only what passes it is looked at closely.
            if (!item.TakesHits || p.X < item.Low.X || p.Y < item.Low.Y || p.X > item.High.X || p.Y > item.High.Y) continue;
            if (item.Graphic is { TakesHits: true, IsRunning: true } && item.Graphic.IsHit(screen, camera)) return item.Graphic;
        }
        return null;
    }
}
