/*
 * Turns the particles of a system into quads in world space, and draws them. Build runs first: it
 * refills the corner arrays from the start, one quad for each particle and, with a trail material,
 * a ribbon of several more, then hands them to the meshes through Fill. Draw relies on the meshes
 * and counts left by the latest Build. Arrays and index lists only grow, so the counts, not the
 * lengths, say what is valid.
 */
using System;
using System.Numerics;
using Platform.Core;
using Platform.Graphics;
using Platform.Maths;

namespace Platform.Particles;

/// <summary>The pictures and ribbons of one system, turned to one camera.</summary>
sealed class ParticleMesh : IDisposable
{
    const int Steps = 6;
    /// <summary>Units from the camera: nearer than the first no particle is seen, from the second on it is whole. A speck would be a great blot there.</summary>
    const float Hidden = 1.5f, Whole = 4;

    QuadVertex[] corners = [], ribbon = [];
    Mesh? pictures, ribbons;
    /// <summary>
    /// Counted in corners, four to a quad.
    /// </summary>
    int count, ribbonCount;

    public void Build(ParticleSystem system, ReadOnlySpan<Particle> particles, Camera camera)
    {
        var toWorld = system.InWorld ? Matrix4x4.Identity : system.Transform.LocalToWorld;
        // In world space the size was already multiplied by the object's scale at birth, so it
        // must not be scaled again here.
        var scale = system.InWorld ? 1 : system.Transform.WorldScale.X;
        var eye = camera.Transform;
        Vector3 right = eye.Right, up = eye.Up, at = eye.Position, ahead = eye.Forward / eye.WorldScale.X;
        var trails = system.TrailMaterial.Exists();
        // Makes room for twice the need, so that growth is rare. Nothing is copied over, as each
        // Build writes all corners anew.
        if (corners.Length < particles.Length * 4) corners = new QuadVertex[particles.Length * 8];
        if (trails && ribbon.Length < particles.Length * Steps * 4) ribbon = new QuadVertex[particles.Length * Steps * 8];
        count = ribbonCount = 0;
        foreach (ref readonly var p in particles)
        {
            float age = p.Age / p.Life, half = p.Size * scale * (system.SizeOverLife?.Evaluate(age) ?? 1) / 2;
            Vector3 place = Vector3.Transform(p.Position, toWorld), flight = Vector3.TransformNormal(p.Velocity, toWorld);
            Color32 color = system.ColorOverLife is { } g ? g.Evaluate(age) * p.Color : p.Color;
            // Fades by depth along the view, not by straight distance: at 2.75 units the factor is
            // (2.75 - 1.5) / 2.5 = .5, and an alpha of 255 becomes 127.
            if (!camera.Orthographic) color = color with { A = (byte)(color.A * Math.Clamp((Vector3.Dot(place - at, ahead) - Hidden) / (Whole - Hidden), 0, 1)) };
            Vector3 x, y;
            // A particle almost at rest has no direction to normalize, so it is drawn facing the
            // camera instead.
            if (system.Facing == ParticleFacing.Flight && flight.LengthSquared() > 1e-8f)
            {
                // Half the length of the picture. At speed 10, Stretch .1 and half .1 this is .5 +
                // .1, so the whole is 1.2 long.
                y = flight * (system.Stretch / 2) + Vector3.Normalize(flight) * half;
                x = Side(flight, at - place, right) * half;
            }
            else
            {
                var (sin, cos) = MathF.SinCos(p.Turn * MathF.PI / 180);
                // Two axes at right angles span the picture; turning both by the same angle keeps
                // it square.
                var (a, b) = system.Facing == ParticleFacing.Ground ? (Vector3.UnitX, Vector3.UnitZ) : (right, up);
                x = (a * cos + b * sin) * half;
                y = (b * cos - a * sin) * half;
            }
            Add(place, x, y, Cell(system.Sheet, age), color);
            if (trails) AddRibbon(place, flight, system, at, right, half, color);
        }
        if (pictures is null) pictures = new("Particles", dynamic: true);
        Fill(pictures, corners.AsSpan(0, count));
        if (trails) Fill(ribbons ??= new("Ribbons", dynamic: true), ribbon.AsSpan(0, ribbonCount));
    }

    public void Draw(Painter painter, bool trails, Material material, ShaderPass pass, PropertyBlock? block)
    {
        var mesh = trails ? ribbons! : pictures!;
        // Six indices for each four corners: 10 particles have 40 corners and draw 60 indices. The
        // index list may reach beyond the live quads, so the range must end here. Corners are
        // already in world space, hence the identity matrix.
        painter.Draw(mesh, new(0, (trails ? ribbonCount : count) / 4 * 6), pass, pass.State, material, block, Matrix4x4.Identity, []);
    }

    public void Dispose()
    {
        Objects.DestroyNow(pictures);
        Objects.DestroyNow(ribbons);
    }

    /// <summary>Across the way and across the view.</summary>
    internal static Vector3 Side(Vector3 way, Vector3 toEye, Vector3 otherwise)
    {
        var side = Vector3.Cross(way, toEye);
        var length = side.Length();
        // The cross product vanishes when the way points straight at the eye or has no length;
        // dividing by it would give no usable direction.
        return length > 1e-6f ? side / length : otherwise;
    }

    void Add(Vector3 at, Vector3 x, Vector3 y, Vector4 uv, Color32 color)
    {
        // The corners go round the quad, as Index expects: its two triangles share the first and
        // third. AddRibbon keeps the same order.
        corners[count++] = new(at - x - y, new(uv.X, uv.Y), color);
        corners[count++] = new(at - x + y, new(uv.X, uv.W), color);
        corners[count++] = new(at + x + y, new(uv.Z, uv.W), color);
        corners[count++] = new(at + x - y, new(uv.Z, uv.Y), color);
    }

    // The way a particle came follows from its speed and its pull; nothing needs to be remembered.
    void AddRibbon(Vector3 place, Vector3 flight, ParticleSystem system, Vector3 eye, Vector3 right, float half, Color32 color)
    {
        // One side vector serves the whole ribbon, so neighbouring pieces meet without gaps.
        Vector3 from = place, side = Side(flight, eye - place, right) * half;
        for (var i = 1; i <= Steps; i++)
        {
            // Here a and b are the shares of the ribbon at the near and far end of a piece. Width
            // and alpha shrink with them, and the last piece has b = 1 and ends in a clear point.
            float back = system.TrailTime * i / Steps, a = (i - 1f) / Steps, b = i / (float)Steps;
            // With flight (2, 0, 0), Gravity 10 and back .1 the point lies .2 behind and .05 below
            // the particle.
            var to = place - flight * back - new Vector3(0, system.Gravity * back * back / 2, 0);
            Color32 near = color with { A = (byte)(color.A * (1 - a)) }, far = color with { A = (byte)(color.A * (1 - b)) };
            ribbon[ribbonCount++] = new(from - side * (1 - a), new(a, 0), near);
            ribbon[ribbonCount++] = new(from + side * (1 - a), new(a, 1), near);
            ribbon[ribbonCount++] = new(to + side * (1 - b), new(b, 1), far);
            ribbon[ribbonCount++] = new(to - side * (1 - b), new(b, 0), far);
            from = to;
        }
    }

    // The first picture stands top left.
    static Vector4 Cell(Vector2 sheet, float age)
    {
        // A sheet size below 1 counts as 1, which avoids dividing by zero, and the last cell is
        // the limit should age reach 1. With 4 columns, 2 rows and age .6 the cell is 4.
        int columns = Math.Max(1, (int)sheet.X), rows = Math.Max(1, (int)sheet.Y), cell = Math.Min((int)(age * columns * rows), columns * rows - 1);
        // The v coordinate grows upwards, so rows are taken from 1 down: cell 4 of that sheet has
        // x = 0 and y = 1 - 2 * .5 = 0.
        float width = 1f / columns, height = 1f / rows, x = cell % columns * width, y = 1 - (cell / columns + 1) * height;
        return new(x, y, x + width, y + height);
    }

    static void Fill(Mesh mesh, ReadOnlySpan<QuadVertex> points)
    {
        mesh.SetQuads(points);
        var needed = points.Length / 4 * 6;
        // Indices follow the same pattern whatever the corners hold, so they are rewritten only
        // when too few. Half the corner count is twice the quads: 400 corners are 100 quads and
        // get indices for 200. The check for parts makes sure that a new mesh gets its list even
        // with no points.
        if (mesh.Count < needed || mesh.Parts.IsEmpty) Index(mesh, Math.Max(64, points.Length / 2));
    }

    static void Index(Mesh mesh, int quads)
    {
        var indices = new int[quads * 6];
        for (var q = 0; q < quads; q++)
        {
            int i = q * 6, v = q * 4;
            (indices[i], indices[i + 1], indices[i + 2], indices[i + 3], indices[i + 4], indices[i + 5]) = (v, v + 1, v + 2, v, v + 2, v + 3);
        }
        mesh.SetTriangles(indices);
        mesh.SetParts([new(0, indices.Length)]);
    }
}
