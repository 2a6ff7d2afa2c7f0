/*
 * Turns an image's settings into quads and triangles for a MeshBuilder, keeping nothing between
 * calls. Build is the way in: it takes the sprite's padding off the rectangle, then picks one
 * shape. Slice is tried first and also serves a bordered line filling, which Part has cut short
 * beforehand; otherwise Tile, Fill or one plain quad follows. For a radial filling, Fill gets the
 * centre and angles from Wedge, and Edge finds each point on the rim.
 */
using System;
using System.Numerics;
using Platform.Graphics;
using Platform.Maths;

namespace Platform.Interface;

/// <summary>The shapes of an <see cref="Image"/>.</summary>
static class ImageMesh
{
    // A tiny sprite on a large area must not eat the memory.
    const int MostTiles = 4096;

    public static void Build(MeshBuilder mesh, Image image, Sprite? sprite, Rect rect, Color32 color)
    {
        var uv = sprite?.Uv ?? new Vector4(0, 0, 1, 1);
        if (sprite is not null && sprite.Padding != Vector4.Zero)
        {
            // A sliced picture keeps the size of its edges, the others stretch them too.
            var unit = IsSliced(image, sprite) || image.Kind == ImageKind.Tiled ? new Vector2(1 / sprite.Density) : rect.Size / (sprite.Extent * sprite.Density);
            // With Extent * Density of 100 and a rectangle 200 wide, a left padding of 10 takes
            // off 20 when stretched.
            Vector2 low = new Vector2(sprite.Padding.X, sprite.Padding.Y) * unit, high = new Vector2(sprite.Padding.Z, sprite.Padding.W) * unit;
            rect = new Rect(rect.Min + low, rect.Size - low - high);
        }
        if (IsSliced(image, sprite))
        {
            Slice(mesh, sprite!, image.Kind == ImageKind.Filled ? Part(image, rect) : rect, color);
            return;
        }
        // The plain quad also serves Tiled without a sprite, Sliced without borders, and a filling
        // of 1 or more.
        switch (image.Kind)
        {
            case ImageKind.Tiled when sprite is not null: Tile(mesh, sprite, rect, color); break;
            case ImageKind.Filled when image.FillAmount < 1: Fill(mesh, image, rect, uv, color); break;
            default: mesh.AddQuad(rect.Min, rect.Max, uv, color); break;
        }
    }

    // A line that grows keeps its ends, so that a brush stroke runs dry where it stops.
    static bool IsSliced(Image image, Sprite? sprite) => sprite is not null && sprite.Border != Vector4.Zero
        && (image.Kind == ImageKind.Sliced || image.Kind == ImageKind.Filled && image.FillMethod <= FillMethod.Vertical);

    static Rect Part(Image image, Rect rect)
    {
        // The axis that is not filled keeps a share of 1. At 0.25 from origin 1, a width of 200
        // leaves 50, starting 150 from the left.
        Vector2 size = rect.Size, share = image.FillMethod == FillMethod.Vertical ? new(1, Math.Clamp(image.FillAmount, 0, 1)) : new(Math.Clamp(image.FillAmount, 0, 1), 1);
        return new Rect(image.FillOrigin == 0 ? rect.Min : rect.Max - size * share, size * share);
    }

    static void Slice(MeshBuilder mesh, Sprite sprite, Rect rect, Color32 color)
    {
        // Borders that do not fit shrink together.
        Vector4 border = sprite.Border / sprite.Density, uv = sprite.Uv;
        // Borders of 30 and 30 in a width of 40 give 2/3, so each becomes 20 and the middle
        // column, left without width, is skipped below. The 0.001 avoids dividing by zero when an
        // axis has no borders.
        float sx = Math.Min(1, rect.Width / Math.Max(0.001f, border.X + border.Z)), sy = Math.Min(1, rect.Height / Math.Max(0.001f, border.Y + border.W));
        var texel = new Vector2(uv.Z - uv.X, uv.W - uv.Y) / sprite.Size * sprite.Density;
        ReadOnlySpan<float> x = [rect.X, rect.X + border.X * sx, rect.Max.X - border.Z * sx, rect.Max.X];
        ReadOnlySpan<float> y = [rect.Y, rect.Y + border.Y * sy, rect.Max.Y - border.W * sy, rect.Max.Y];
        // Texture coordinates use the unshrunk border, so a border that had to shrink is squeezed
        // whole instead of being cut off.
        ReadOnlySpan<float> u = [uv.X, uv.X + border.X * texel.X, uv.Z - border.Z * texel.X, uv.Z];
        ReadOnlySpan<float> v = [uv.Y, uv.Y + border.Y * texel.Y, uv.W - border.W * texel.Y, uv.W];
        for (var i = 0; i < 3; i++)
            for (var j = 0; j < 3; j++)
                if (x[i + 1] > x[i] && y[j + 1] > y[j])
                    mesh.AddQuad(new Vector2(x[i], y[j]), new Vector2(x[i + 1], y[j + 1]), new Vector4(u[i], v[j], u[i + 1], v[j + 1]), color);
    }

    static void Tile(MeshBuilder mesh, Sprite sprite, Rect rect, Color32 color)
    {
        // At least one unit a side, so that the loops below advance. Doubling then limits the
        // count: 1000 by 1000 with tiles of 10 would need 10000 quads, with tiles of 20 it needs
        // 2500.
        var tile = Vector2.Max(sprite.Size / sprite.Density, Vector2.One);
        while (MathF.Ceiling(rect.Width / tile.X) * MathF.Ceiling(rect.Height / tile.Y) > MostTiles) tile *= 2;
        var uv = sprite.Uv;
        for (float y = 0; y < rect.Height; y += tile.Y)
            for (float x = 0; x < rect.Width; x += tile.X)
            {
                // The last tile of a row or column is cut, not squeezed: a width of 250 with tiles
                // of 100 ends in one 50 wide that shows half the texture.
                Vector2 size = Vector2.Min(tile, rect.Size - new Vector2(x, y)), share = size / tile, min = rect.Min + new Vector2(x, y);
                mesh.AddQuad(min, min + size, new Vector4(uv.X, uv.Y, uv.X + (uv.Z - uv.X) * share.X, uv.Y + (uv.W - uv.Y) * share.Y), color);
            }
    }

    static void Fill(MeshBuilder mesh, Image image, Rect rect, Vector4 uv, Color32 color)
    {
        var amount = Math.Max(0, image.FillAmount);
        if (amount <= 0) return;
        if (image.FillMethod <= FillMethod.Vertical)
        {
            Vector2 low = Vector2.Zero, high = Vector2.One;
            var vertical = image.FillMethod == FillMethod.Vertical;
            if (image.FillOrigin == 0) high = vertical ? high with { Y = amount } : high with { X = amount };
            else low = vertical ? low with { Y = 1 - amount } : low with { X = 1 - amount };
            // Rectangle and texture are cut by the same shares, so the picture is uncovered rather
            // than squashed.
            Vector2 uvMin = new(uv.X, uv.Y), uvSize = new(uv.Z - uv.X, uv.W - uv.Y);
            var part = new Vector4(uvMin + uvSize * low, uvMin.X + uvSize.X * high.X, uvMin.Y + uvSize.Y * high.Y);
            mesh.AddQuad(rect.Min + rect.Size * low, rect.Min + rect.Size * high, part, color);
            return;
        }

        // A fan about the centre of the turn, in a square from 0 to 1; angles in eighths of a turn, so that corners lie on the odd ones.
        var (centre, start, sweep) = Wedge(image);
        // A clockwise quarter of Radial360 from the bottom has start 6 and sweep 8, so it runs
        // from 14 down to 12 and passes the lower left corner at 13.
        float from = image.FillClockwise ? start + sweep : start, way = sweep * amount * (image.FillClockwise ? -1 : 1), to = from + way;
        Add(centre);
        Add(Edge(centre, from));
        // Indices count from what the mesh already holds, and rely on the centre and the first rim
        // point having just been added in that order.
        int last = mesh.VertexCount - 1, middle = last - 1;
        for (var corner = way > 0 ? 1 : 23; way > 0 ? corner < to - 1e-4f : corner > to + 1e-4f; corner += way > 0 ? 2 : -2)
            if (way > 0 ? corner > from + 1e-4f : corner < from - 1e-4f) Step(corner);
        // Closes the fan at the exact end. The loop leaves out corners within 1e-4 of either end,
        // which would give triangles without area.
        Step(to);

        void Step(float angle)
        {
            // The vertex must be added before the triangle that names it; arguments are evaluated
            // from left to right, so last is the old rim point first and the new one after.
            Add(Edge(centre, angle));
            mesh.AddTriangle(middle, last, ++last);
        }

        void Add(Vector2 p) =>
            mesh.AddVertex(new Vector3(rect.Min + rect.Size * p, 0), color, new Vector2(uv.X + (uv.Z - uv.X) * p.X, uv.Y + (uv.W - uv.Y) * p.Y));
    }

    // Counter-clockwise from the right. Clockwise filling begins at the other end of the sweep.
    static (Vector2 Centre, float Start, float Sweep) Wedge(Image image)
    {
        // Wraps other numbers into 0 to 3: 5 counts as 1.
        var origin = image.FillOrigin & 3;
        return image.FillMethod switch
        {
            FillMethod.Radial90 => (origin switch { 0 => Vector2.Zero, 1 => Vector2.UnitX, 2 => Vector2.One, _ => Vector2.UnitY }, origin * 2, 2),
            FillMethod.Radial180 => (origin switch { 0 => new(0.5f, 0), 1 => new(1, 0.5f), 2 => new(0.5f, 1), _ => new Vector2(0, 0.5f) }, origin * 2, 4),
            _ => (new Vector2(0.5f), origin * 2 + 6, 8),
        };
    }

    static Vector2 Edge(Vector2 centre, float eighths)
    {
        var (sin, cos) = MathF.SinCos(eighths * MathF.PI / 4);
        // About the middle of an edge the area is half as wide as it is long.
        cos *= Math.Max(centre.X, 1 - centre.X);
        // From the middle of the bottom edge, cos is halved and sin is kept, so 45 degrees lands
        // exactly on the upper right corner.
        sin *= Math.Max(centre.Y, 1 - centre.Y);
        var reach = float.MaxValue;
        // The nearer side ends the ray. A direction that is almost zero must be skipped: at 90
        // degrees from the lower left corner, rounding can leave cos slightly below 0, and the
        // reach would become 0 instead of 1.
        if (MathF.Abs(cos) > 1e-5f) reach = Math.Min(reach, ((cos > 0 ? 1 : 0) - centre.X) / cos);
        if (MathF.Abs(sin) > 1e-5f) reach = Math.Min(reach, ((sin > 0 ? 1 : 0) - centre.Y) / sin);
        return centre + new Vector2(cos, sin) * Math.Max(0, reach);
    }
}
