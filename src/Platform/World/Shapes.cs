/*
 * Makes simple meshes from formulas: a box, a capsule and a flat plane, all centred on the origin.
 * Each fills lists of points, normals and corners, which Make copies into a new Mesh. The capsule
 * also comes as a method that appends to the caller's lists, so that several can be joined in one
 * mesh.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Graphics;

namespace Platform.World;

/// <summary>Plain bodies to build and test with.</summary>
public static class Shapes
{
    public static Mesh Box(Vector3 size)
    {
        var points = new List<Vector3>();
        var normals = new List<Vector3>();
        var uvs = new List<Vector2>();
        var triangles = new List<int>();
        for (var side = 0; side < 6; side++)
        {
            Vector3 n = default;
            // Half the side's number picks the axis, and odd or even the sign: side 3 gives +1 on
            // y, the top.
            n[side / 2] = side % 2 * 2 - 1;
            // Moving the components round by one gives a direction square to n; the cross product
            // gives the third.
            Vector3 u = new(n.Y, n.Z, n.X), v = Vector3.Cross(n, u);
            // Each side has four points of its own, 24 in all, because a corner shared by three
            // sides could hold only one normal.
            var first = points.Count;
            foreach (var c in (ReadOnlySpan<Vector2>)[new(0, 0), new(1, 0), new(1, 1), new(0, 1)])
            {
                points.Add((n + u * (c.X * 2 - 1) + v * (c.Y * 2 - 1)) * size / 2);
                normals.Add(n);
                uvs.Add(c);
            }
            triangles.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
        }
        return Make("Box", points, normals, uvs, triangles);
    }

    /// <summary>Upright, round at both ends; a ball when the height is twice the radius.</summary>
    public static Mesh Capsule(float radius, float height, int around = 16)
    {
        var points = new List<Vector3>();
        var normals = new List<Vector3>();
        var triangles = new List<int>();
        Capsule(points, normals, triangles, radius, height, around);
        return Make("Capsule", points, normals, [], triangles);
    }

    /// <summary>Adds one to the lists.</summary>
    internal static void Capsule(List<Vector3> points, List<Vector3> normals, List<int> triangles, float radius, float height, int around)
    {
        // One ring more than the steps from pole to pole, and one for the doubled middle: 12
        // around gives 8 rings.
        var rings = around / 2 + 2;
        // When the height is less than two radii, the radius wins and a ball comes out.
        var straight = Math.Max(0, height / 2 - radius);
        for (var r = 0; r < rings; r++)
        {
            // The middle ring stands twice, at both ends of the straight part.
            var upper = r >= rings / 2;
            // From -90 to 90 degrees. With 12 around, rings 3 and 4 both lie at 0, one at each end
            // of the straight part. The middle is met exactly only if around is a multiple of 4.
            var angle = MathF.PI * (r - (upper ? 1 : 0)) / (rings - 2) - MathF.PI / 2;
            // The first point of a ring is repeated at its end, so a ring has around + 1 points.
            for (var i = 0; i <= around; i++)
            {
                var turn = MathF.Tau * i / around;
                Vector3 n = new(MathF.Cos(angle) * MathF.Cos(turn), MathF.Sin(angle), MathF.Cos(angle) * MathF.Sin(turn));
                normals.Add(n);
                points.Add(n * radius + new Vector3(0, upper ? straight : -straight, 0));
                if (r == 0 || i == 0) continue;
                // c and d lie on this ring, a and b below them on the one before. Counted back
                // from the newest point, so it also holds when the lists were not empty: with 12
                // around, d = 20 gives c = 19, b = 7, a = 6.
                int d = points.Count - 1, c = d - 1, b = d - around - 1, a = b - 1;
                triangles.AddRange([a, c, d, a, d, b]);
            }
        }
    }

    /// <summary>Lies flat and faces up.</summary>
    public static Mesh Plane(float width, float length) => Make("Plane",
        [new(-width / 2, 0, -length / 2), new(-width / 2, 0, length / 2), new(width / 2, 0, length / 2), new(width / 2, 0, -length / 2)],
        [Vector3.UnitY, Vector3.UnitY, Vector3.UnitY, Vector3.UnitY], [new(0, 0), new(0, 1), new(1, 1), new(1, 0)], [0, 1, 2, 0, 2, 3]);

    static Mesh Make(string name, List<Vector3> points, List<Vector3> normals, List<Vector2> uvs, List<int> triangles)
    {
        var m = new Mesh(name);
        m.SetPositions([.. points]);
        m.SetNormals([.. normals]);
        // The capsule passes no uvs, and the mesh is then left without them.
        if (uvs.Count > 0) m.SetUvs([.. uvs]);
        m.SetTriangles([.. triangles]);
        return m;
    }
}
