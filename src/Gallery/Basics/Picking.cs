/*
 * Casts a ray from the pointer in every frame, lights the box it meets first and moves a marker to
 * the point of contact. Build makes the ground first, because Box drops a ray onto it to find the
 * height at which each box stands. Body gives every object its own material, so one box can change
 * colour without the others. The EachFrame callback refills the shared hits list, which the checks
 * read after the steps have moved the pointer.
 */
using System.Collections.Generic;
using System.Numerics;
using Platform.Collisions;
using Platform.Core;
using Platform.Devices;
using Platform.Graphics;
using Platform.Maths;
using Platform.World;

namespace Gallery.Basics;

/// <summary>A ray from the pointer into a hilly ground with boxes on it: what it meets lights up.</summary>
public sealed class Picking : GalleryScene
{
    const int Side = 24;
    static readonly Color plain = Color.Parse("6D6350"), lit = Color.Parse("DB3A22");

    readonly List<Hit> hits = [];
    readonly List<MeshRenderer> boxes = [];

    public override string Title => "射线拾取 · rays, boxes, a ground of triangles";

    protected override void Build()
    {
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new(0, 11, -16);
        camera.Transform.LookAt(Vector3.Zero);
        camera.Background = Color.Parse("E6DDC9");
        var sun = new SceneObject("Sun").Add<Light>();
        (sun.Transform.EulerAngles, sun.Intensity) = (new(50, 60, 0), 0.6f);

        var ground = Ground();
        // The boxes stand at x -8, -4, 0, 4 and 8, with z alternating between -2 and 2, so
        // boxes[2] is the one in the middle.
        for (var i = 0; i < 5; i++) boxes.Add(Box(ground, new(i * 4 - 8, 0, i % 2 * 4 - 2)));
        // The marker has no collider; with one, the ray could meet the marker itself.
        var marker = Body("Marker", Shapes.Capsule(0.2f, 0.4f), Color.Parse("1FA287"));

        marker.Object.Add<EachFrame>().Show = () =>
        {
            var (origin, direction) = camera.ScreenToRay(Screen.Input.Mouse);
            Physics.RayAll(new(origin, direction), 60, -1, hits);
            // Only the first hit counts, so a box behind another one stays plain.
            foreach (var box in boxes) box.Material!.Color = hits.Count > 0 && hits[0].Transform == box.Transform ? lit : plain;
            if (hits.Count > 0) marker.Transform.Position = hits[0].Point;
        };
        Do("point at the middle box", () => Hand.Move(Pixel(camera, boxes[2].Transform.Position)));
        Check("it alone is lit", () => boxes.FindAll(b => b.Material!.Color == lit) is [var one] && one == boxes[2]);
        Do("point at the ground", () => Hand.Move(Pixel(camera, new(2, 0, -6))));
        // The target has height 0 while the ground is hilly, so the marker is compared with the
        // hit and not with the target. A single hit on the mesh also shows that no box was in the
        // way.
        Check("the marker lies on the ground", () => hits is [{ Collider: MeshCollider }] && marker.Transform.Position == hits[0].Point);
    }

    static Vector2 Pixel(Camera camera, Vector3 point)
    {
        var pixel = camera.WorldToScreen(point);
        return new(pixel.X, pixel.Y);
    }

    static MeshRenderer Box(MeshCollider ground, Vector3 at)
    {
        // The ray runs from height 20 down to -20, while the ground stays within 0.7 of zero.
        ground.Raycast(new(at + new Vector3(0, 20, 0), -Vector3.UnitY), 40, out var hit);
        var box = Body("Box", Shapes.Box(new(2)), plain);
        // A box is 2 high, so its centre belongs 1 above the ground.
        box.Transform.Position = hit.Point + Vector3.UnitY;
        box.Transform.EulerAngles = new(0, at.X * 20, 0);
        box.Object.Add<BoxCollider>().Size = new(2);
        return box;
    }

    static MeshCollider Ground()
    {
        List<Vector3> points = [];
        List<int> triangles = [];
        for (var i = 0; i < Side * Side; i++)
        {
            int x = i % Side, z = i / Side;
            points.Add(new(x - Side / 2, float.Sin(x * 0.6f) * float.Cos(z * 0.5f) * 0.7f, z - Side / 2));
            // Each point outside the first row and column closes a square with two triangles.
            // Point 25 gives 0, 24, 25 and 0, 25, 1.
            if (x > 0 && z > 0) triangles.AddRange([i - Side - 1, i - 1, i, i - Side - 1, i, i - Side]);
        }
        Mesh mesh = new("Ground");
        mesh.SetPositions([.. points]);
        // Adding 12, half of Side, gives back the grid column from which the height was made. The
        // slope along z is left out, so the shading is approximate.
        mesh.SetNormals([.. points.ConvertAll(p => Vector3.Normalize(new(-float.Cos((p.X + 12) * 0.6f) * 0.4f, 1, 0)))]);
        mesh.SetTriangles([.. triangles]);
        var collider = Body("Ground", mesh, Color.Parse("A89B7C")).Object.Add<MeshCollider>();
        collider.Mesh = new CollisionMesh([.. points], [.. triangles]);
        return collider;
    }

    static MeshRenderer Body(string name, Mesh mesh, Color color)
    {
        var body = new SceneObject(name).Add<MeshRenderer>();
        (body.Mesh, body.SharedMaterials) = (mesh, [new Material(Shader.Find("Lit")!) { Color = color }]);
        body.SharedMaterial!.Set("_OutLineWidth", 1.5f);
        return body;
    }
}
