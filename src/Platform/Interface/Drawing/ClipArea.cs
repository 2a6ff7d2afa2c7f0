using System;
using System.Numerics;
using Platform.Graphics;
using Platform.Maths;

namespace Platform.Interface;

/// <summary>The rectangle of a mask in its canvas's space, turned or not: four lines with the inside on their positive side.</summary>
sealed class ClipArea(RectTransform rect, int outer)
{
    // Four points and one more for each line that cuts them.
    public const int MostPoints = 12;

    readonly Vector3[] lines = new Vector3[4];
    readonly Vector3[] corners = new Vector3[4];
    uint version;

    /// <summary>The next rectangle around this one, or -1.</summary>
    public int Outer => outer;
    public bool HasMoved => rect.Version != version;

    public void Measure(in Matrix4x4 toCanvas)
    {
        rect.GetWorldCorners(corners);
        version = rect.Version;
        for (var i = 0; i < 4; i++) corners[i] = Vector3.Transform(corners[i], toCanvas);
        var middle = (corners[0] + corners[2]) / 2;
        for (var i = 0; i < 4; i++)
        {
            Vector3 a = corners[i], b = corners[(i + 1) % 4];
            var normal = Vector2.Normalize(new Vector2(a.Y - b.Y, b.X - a.X));
            // An area without extent lets nothing through.
            if (float.IsNaN(normal.X)) normal = Vector2.Zero;
            Vector3 line = new(normal, -normal.X * a.X - normal.Y * a.Y);
            if (Side(line, middle) < 0) line = -line;
            lines[i] = normal == Vector2.Zero ? new Vector3(0, 0, -1) : line;
        }
    }

    /// <returns>1 wholly inside, -1 wholly outside, 0 to be cut.</returns>
    public int Test(Vector2 low, Vector2 high)
    {
        var inside = true;
        foreach (var line in lines)
        {
            Vector2 far = new(line.X > 0 ? high.X : low.X, line.Y > 0 ? high.Y : low.Y), near = low + high - far;
            if (line.X * far.X + line.Y * far.Y + line.Z <= 0) return -1;
            inside &= line.X * near.X + line.Y * near.Y + line.Z >= -1e-3f;
        }
        return inside ? 1 : 0;
    }

    /// <summary>Cuts a convex shape. Both buffers hold <see cref="MostPoints"/> points and more for each further area.</summary>
    public int Cut(Span<QuadVertex> points, int count, Span<QuadVertex> scratch)
    {
        foreach (var line in lines)
        {
            var kept = 0;
            for (var i = 0; i < count && kept < scratch.Length - 1; i++)
            {
                QuadVertex a = points[i], b = points[(i + 1) % count];
                float sideA = Side(line, a.Position), sideB = Side(line, b.Position);
                if (sideA >= 0) scratch[kept++] = a;
                if (sideA >= 0 != sideB >= 0) scratch[kept++] = Between(a, b, sideA / (sideA - sideB));
            }
            scratch[..kept].CopyTo(points);
            count = kept;
        }
        return count;
    }

    static float Side(Vector3 line, Vector3 p) => line.X * p.X + line.Y * p.Y + line.Z;

    static QuadVertex Between(in QuadVertex a, in QuadVertex b, float t) => new(
        Vector3.Lerp(a.Position, b.Position, t), Vector2.Lerp(a.Uv, b.Uv, t),
        a.Color == b.Color ? a.Color : (Color32)Color.Lerp(a.Color, b.Color, t));
}
