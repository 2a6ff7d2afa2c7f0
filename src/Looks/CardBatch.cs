/*
 * Collects squares as four vertices each in parallel lists and hands them to one mesh, so that a
 * single renderer draws them all. Both public ways to add end in the private one, which keeps the
 * lists equally long. Showing uploads the lists and empties them, so every square must be added
 * again before the next time.
 */
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using Platform.Core;
using Platform.Graphics;
using Platform.World;

namespace Looks;

/// <summary>Many upright or flat squares of one material, drawn at once.</summary>
sealed class CardBatch
{
    readonly List<Vector3> places = [];
    readonly List<Vector2> uvs = [], corners = [];
    readonly List<int> triangles = [];
    readonly Mesh mesh = new("Cards", dynamic: true);
    readonly MeshRenderer renderer;

    public CardBatch(Transform parent, int layer, Material material)
    {
        renderer = new SceneObject("Cards", parent) { Layer = layer }.Add<MeshRenderer>();
        (renderer.Mesh, renderer.SharedMaterial) = (mesh, material);
    }

    public int Layer => renderer.Object.Layer;

    /// <summary>The shader turns it to the camera.</summary>
    /// <param name="box">The part of the picture to show.</param>
    public void Add(Vector3 middle, float half, Vector2 uv, Vector2 size, Vector4 box)
    {
        for (var i = 0; i < 4; i++)
        {
            Vector2 corner = Corner(i), at = new(corner.X == 0 ? box.X : box.Z, corner.Y == 0 ? box.Y : box.W);
            // All four vertices share the middle; the offset goes to the shader. A box cuts the
            // card down instead of stretching it: from .25 to .75 with half 2, x runs from -1 to
            // 1.
            Add(middle, uv + size * at, (at * 2 - Vector2.One) * half);
        }
    }

    /// <summary>Lies as the other sheet does.</summary>
    public void Add(in Matrix4x4 sheet)
    {
        // A zero offset leaves these corners where the matrix puts them.
        for (var i = 0; i < 4; i++) Add(Vector3.Transform(new(Corner(i) - new Vector2(.5f), 0), sheet), Corner(i), default);
    }

    /// <param name="reach">How far the shader may go from the places.</param>
    public void Show(float reach)
    {
        renderer.Enabled = places.Count > 0;
        if (!renderer.Enabled) return;
        mesh.SetPositions(CollectionsMarshal.AsSpan(places));
        (mesh.Minimum, mesh.Maximum) = (mesh.Minimum - new Vector3(reach), mesh.Maximum + new Vector3(reach));
        mesh.SetUvs(CollectionsMarshal.AsSpan(uvs));
        mesh.SetUvs2(CollectionsMarshal.AsSpan(corners));
        // Indices depend only on the number of squares, so the list grows and is never cleared.
        // With 6 in it, the next square starts at vertex 4.
        while (triangles.Count < places.Count / 4 * 6)
        {
            var first = triangles.Count / 6 * 4;
            foreach (var corner in (System.ReadOnlySpan<int>)[0, 1, 2, 0, 2, 3]) triangles.Add(first + corner);
        }
        // After a fuller round the list is too long: 2 squares take just the first 12 indices.
        mesh.SetTriangles(CollectionsMarshal.AsSpan(triangles)[..(places.Count / 4 * 6)]);
        places.Clear();
        uvs.Clear();
        corners.Clear();
    }

    public void Drop() => Objects.DestroyNow(mesh);

    void Add(Vector3 place, Vector2 uv, Vector2 corner)
    {
        places.Add(place);
        uvs.Add(uv);
        corners.Add(corner);
    }

    // From the lower left, clockwise.
    static Vector2 Corner(int i) => new(i / 2, i is 1 or 2 ? 1 : 0);
}
