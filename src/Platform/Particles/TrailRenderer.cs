/*
 * Keeps the positions its object has passed in a ring of knots and turns them into a flat strip of
 * quads facing the camera. Step ages the knots, drops the expired ones and ties a new one where
 * the object is. Collect rebuilds the mesh for the camera it is given, and Draw paints what that
 * Build left, so Draw needs a Collect before it. All of them reach the ring through At, where 0 is
 * the newest knot.
 */
using System;
using System.Numerics;
using Platform.Animation;
using Platform.Core;
using Platform.Graphics;
using Platform.Maths;

namespace Platform.Particles;

/// <summary>A ribbon along the way that its object has come. Curve and gradient run from the object, 0, to the end, 1.</summary>
public sealed class TrailRenderer : Renderer
{
    struct Knot
    {
        public Vector3 Position;
        public float Age;
    }

    Knot[] knots = new Knot[32];
    QuadVertex[] corners = [];
    Mesh? mesh;
    /// <summary>
    /// The newest knot lies in slot first and the older ones follow, wrapping at the array's end,
    /// so ages never fall as the index rises.
    /// </summary>
    int first, count;

    /// <summary>Seconds that the ribbon stays.</summary>
    public float Lifetime { get; set; } = .5f;
    public float Width { get; set; } = .2f;
    public Curve? WidthOverLength { get; set; }
    public Gradient? Colors { get; set; }
    /// <summary>The object must move so far before a new knot is tied.</summary>
    public float MinDistance { get; set; } = .05f;
    public bool Emitting { get; set; } = true;

    public override Bounds Bounds
    {
        get
        {
            var b = new Bounds(Transform.Position, default);
            for (var i = 0; i < count; i++) b.Include(At(i).Position);
            return b with { Extents = b.Extents + new Vector3(Width) };
        }
    }

    /// <summary>For an object that jumps: no ribbon leads from there to here.</summary>
    public void Clear() => count = 0;

    protected internal override void OnEnable()
    {
        base.OnEnable();
        ParticleLoop.Add(this);
        Clear();
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        ParticleLoop.Remove(this);
    }

    protected internal override void OnDestroy()
    {
        base.OnDestroy();
        Objects.DestroyNow(mesh);
    }

    internal void Step()
    {
        for (var i = 0; i < count; i++) At(i).Age += Time.Delta;
        while (count > 0 && At(count - 1).Age > Lifetime) count--;
        var here = Transform.Position;
        if (!Emitting || count > 0 && Vector3.DistanceSquared(here, At(0).Position) < MinDistance * MinDistance) return;
        if (count == knots.Length) Grow();
        // One slot back, with the length added so that the remainder can't be negative: from 0 in
        // a ring of 32 it goes to 31. A full ring must grow first, or the newest knot would
        // overwrite the oldest.
        first = (first + knots.Length - 1) % knots.Length;
        count++;
        At(0) = new() { Position = here };
    }

    private protected override void Collect(Camera camera, DrawList list)
    {
        if (count == 0 || SharedMaterial is not { IsDestroyed: false } material || !camera.Sees(Bounds, Object.Layer)) return;
        MarkSeen();
        Build(camera.Transform.Position, camera.Transform.Right);
        list.Add(this, 0, material, SortingOrder, Transform.Position);
    }

    private protected override void Draw(Painter painter, int part, Material material, ShaderPass pass) =>
        painter.Draw(mesh!, new(0, count * 6), pass, pass.State, material, Block, Matrix4x4.Identity, []);

    // Two points at the object itself and at each knot.
    void Build(Vector3 eye, Vector3 right)
    {
        if (corners.Length < (count + 1) * 2) corners = new QuadVertex[(knots.Length + 1) * 2];
        // Without emitting, the ribbon begins at its newest knot and no longer follows the object.
        // At(0) needs at least one knot, which Collect has checked.
        var before = Emitting ? Transform.Position : At(0).Position;
        for (var i = 0; i <= count; i++)
        {
            // The direction runs from the point before to the point after; at either end the point
            // itself replaces the missing neighbour.
            Vector3 here = i == 0 ? before : At(i - 1).Position, next = i < count ? At(i).Position : here;
            // Lifetime may have been shortened since the last Step, hence the cap at 1.
            var along = i == 0 ? 0 : Math.Min(1, At(i - 1).Age / Lifetime);
            var side = ParticleMesh.Side(next - before, eye - here, right) * (Width / 2 * (WidthOverLength?.Evaluate(along) ?? 1));
            Color32 color = Colors?.Evaluate(along) ?? Color.White;
            corners[i * 2] = new(here - side, new(along, 0), color);
            corners[i * 2 + 1] = new(here + side, new(along, 1), color);
            before = here;
        }
        mesh ??= new("Trail", dynamic: true);
        mesh.SetQuads(corners.AsSpan(0, (count + 1) * 2));
        // Index covers the whole ring, so it needn't run for each new knot; Draw takes only the
        // first count * 6.
        if (mesh.Count < count * 6 || mesh.Parts.IsEmpty) Index();
    }

    void Index()
    {
        var indices = new int[knots.Length * 6];
        for (var i = 0; i < knots.Length; i++)
        {
            // Neighbouring quads share two corners: quad 1 has 2, 3, 5 and 2, 5, 4, and quad 2
            // begins at 4.
            int at = i * 6, v = i * 2;
            (indices[at], indices[at + 1], indices[at + 2], indices[at + 3], indices[at + 4], indices[at + 5]) = (v, v + 1, v + 3, v, v + 3, v + 2);
        }
        mesh!.SetTriangles(indices);
        mesh.SetParts([new(0, indices.Length)]);
    }

    void Grow()
    {
        // At still reads the old array here, so knots and first may change only after the copy,
        // which puts the newest knot in slot 0.
        var more = new Knot[knots.Length * 2];
        for (var i = 0; i < count; i++) more[i] = At(i);
        (knots, first) = (more, 0);
    }

    ref Knot At(int i) => ref knots[(first + i) % knots.Length];
}
