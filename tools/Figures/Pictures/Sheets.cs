/*
 * Lays out figures on one canvas and saves it. Row puts several figures side by side in the same
 * clip and frame; Strip shows one figure through its clips. Both only work out cells and foot
 * points and leave the drawing to View.
 */
using Figures.Clips;
using Figures.Shapes;

namespace Figures.Pictures;

/// <summary>Pictures to judge figures by.</summary>
static class Sheets
{
    public static void Row(IReadOnlyList<IFigure> figures, string clip, int frame, string file, float yaw, float scale, bool black, bool far)
    {
        int wide = (int)(scale * 1.9f), high = (int)(scale * 2.7f);
        var canvas = new Canvas(wide * figures.Count, high);
        var view = new View(yaw, 14, scale, black);
        for (var i = 0; i < figures.Count; i++)
        {
            var take = figures[i].Take(clip);
            // A frame past the clip's end becomes its last. Triangles holds three indices for each
            // triangle, so a fifteenth of its count asks for a fifth of the triangles.
            view.Draw(canvas, figures[i], take, Math.Min(frame, take.Frames.Count - 1), new(wide * (i + .5f), high - scale * .3f), far ? Coarser.Of(figures[i].Shape, figures[i].Shape.Triangles.Count / 15) : null);
        }
        canvas.Save(file);
    }

    /// <summary>Every fourth picture; each clip begins a new row.</summary>
    public static void Strip(IFigure figure, IReadOnlyList<string> clips, string file, float yaw, float pictures, float scale)
    {
        var tallest = figure.Shape.Vertices.Max(v => v.Position.Y) * 1.15f;
        int across = (int)pictures, wide = 1260 / across, high = (int)(scale * tallest + 45);
        Take[] takes = [.. clips.Select(figure.Take)];
        // Rounds up: with 9 across a row spans 36 frames, so 37 frames take two rows.
        int Rows(Take t) => (t.Frames.Count + 4 * across - 1) / (4 * across);
        var canvas = new Canvas(across * wide, takes.Sum(Rows) * high);
        // View multiplies by the figure's size; dividing here cancels that, so the cell height
        // worked out from bare vertices fits.
        var view = new View(yaw, 12, scale / figure.Size);
        var row = 0;
        foreach (var take in takes)
        {
            for (var i = 0; i < take.Frames.Count; i += 4)
            {
                Vector2 foot = new(wide * (i / 4 % across + .5f), high * (row + i / 4 / across + 1) - 28);
                view.Ground(canvas, foot, .7f);
                view.Draw(canvas, figure, take, i, foot);
            }
            row += Rows(take);
        }
        canvas.Save(file);
    }
}
