/*
 * Draws a five-pointed star as a fan of ten triangles around a centre vertex, sized by the
 * rectangle's width alone.
 */
using System;
using System.Numerics;
using Platform.Interface;

namespace Gallery.Interface;

/// <summary>A graphic with a mesh of its own.</summary>
sealed class Star : Graphic
{
    const int Points = 5;

    protected override void OnPopulateMesh(MeshBuilder mesh)
    {
        var middle = RectTransform.Rect.Center;
        var radius = RectTransform.Rect.Width / 2;
        mesh.AddVertex(new Vector3(middle, 0), VertexColor, default);
        for (var i = 0; i < Points * 2; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / Points);
            mesh.AddVertex(new Vector3(middle + new Vector2(sin, cos) * (i % 2 == 0 ? radius : radius * 0.4f), 0), VertexColor, default);
            // Vertex 0 is the centre, so rim point i has index i + 1; at i = 9 the modulo leads
            // back to 1 and closes the star.
            mesh.AddTriangle(0, i + 1, (i + 1) % (Points * 2) + 1);
        }
    }
}
