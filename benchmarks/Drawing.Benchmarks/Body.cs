/*
 * Builds the mesh data that both drawing benchmarks share, and gives each figure its place and
 * colour. The constructor makes eleven upright capsules out of rings of points and joins
 * neighbouring rings by triangles. Every point belongs to one bone, so its skinning needs only one
 * weight.
 */
using System;
using System.Collections.Generic;
using System.Numerics;

namespace Drawing.Benchmarks;

/// <summary>A figure of eleven capsules, each on a bone of its own.</summary>
sealed class Body
{
    public const int Figures = 200, Bones = 11;
    public static readonly Vector3[] Joints =
    [
        new(0, .95f, 0), new(0, 1.15f, 0), new(0, 1.57f, 0), new(-.23f, 1.43f, 0), new(-.23f, 1.13f, 0), new(.23f, 1.43f, 0),
        new(.23f, 1.13f, 0), new(-.1f, .9f, 0), new(-.1f, .47f, 0), new(.1f, .9f, 0), new(.1f, .47f, 0),
    ];

    public readonly Vector3[] Points, Normals;
    public readonly byte[] Owners;
    /// <summary>Clockwise from outside, seen left-handed.</summary>
    public readonly int[] Triangles;

    public Body(int around)
    {
        List<Vector3> points = [], normals = [];
        List<byte> owners = [];
        List<int> triangles = [];
        var rings = around / 2 + 2;
        for (var bone = 0; bone < Bones; bone++)
        {
            var radius = bone < 3 ? .15f : .07f;
            for (var ring = 0; ring < rings; ring++)
            {
                var upper = ring >= rings / 2;
                // The middle angle comes twice, once for each half. With 12 around there are 8
                // rings, and rings 3 and 4 both get angle 0; the straight wall of the capsule lies
                // between them.
                var angle = MathF.PI * (ring - (upper ? 1 : 0)) / (rings - 2) - MathF.PI / 2;
                // The first point of a ring is repeated at its end, so 12 around give 13 points.
                for (var i = 0; i <= around; i++)
                {
                    var turn = MathF.Tau * i / around;
                    Vector3 n = new(MathF.Cos(angle) * MathF.Cos(turn), MathF.Sin(angle), MathF.Cos(angle) * MathF.Sin(turn));
                    normals.Add(n);
                    // Whatever its radius, a capsule reaches from 0.35 below its joint to 0.15
                    // above it.
                    points.Add(Joints[bone] + n * radius + new Vector3(0, (upper ? 1 : -1) * (.25f - radius) - .1f, 0));
                    owners.Add((byte)bone);
                    // d is the newest point and b the one under it in the ring before, which lies
                    // around + 1 points back.
                    int d = points.Count - 1, b = d - around - 1;
                    if (ring > 0 && i > 0) triangles.AddRange([b - 1, d - 1, d, b - 1, d, b]);
                }
            }
        }
        (Points, Normals, Owners, Triangles) = ([.. points], [.. normals], [.. owners], [.. triangles]);
    }

    /// <summary>
    /// Rows of 20, centred on X and 1.5 apart: figure 25 stands at (-4.5, 0, 1.5).
    /// </summary>
    public static Vector3 Place(int figure) => new(figure % 20 - 9.5f, 0, figure / 20 * 1.5f);
    public static Vector3 Color(int figure) => new(figure % 7 / 7f, figure % 5 / 5f, figure % 3 / 3f);
}
