using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Core;
using Platform.Graphics;
using Platform.World;

namespace Looks;

public enum SheetShape : byte
{
    /// <summary>Flat on the ground, two units wide.</summary>
    Square,
    /// <summary>x runs along it from 0 to 1, y across from -1 to 1; the shader bends it into strokes and rings.</summary>
    Strip,
    /// <summary>Upright, one unit wide: for what is laid down by turning it.</summary>
    Card,
}

/// <summary>Gives the renderer beside it something to paint on.</summary>
public sealed class Sheet : Component
{
    const int Steps = 56;

    static readonly Dictionary<(SheetShape, float), Mesh> made = [];
    static IGraphicsDevice? device;

    public SheetShape Shape;
    /// <summary>Of a strip: how far from its object the shader may paint.</summary>
    public float Reach = 2;

    protected override void OnCreate()
    {
        Object.Get<MeshRenderer>()!.Mesh = Get(Shape, Shape == SheetShape.Strip ? Reach : 0);
        // On a screen before no painted place nobody else does.
        Grain.Share();
    }

    static Mesh Get(SheetShape shape, float reach)
    {
        if (!ReferenceEquals(device, Gpu.Device)) made.Clear();
        device = Gpu.Device;
        if (made.TryGetValue((shape, reach), out var mesh) && mesh) return mesh;
        return made[(shape, reach)] = shape switch { SheetShape.Square => Square(), SheetShape.Card => Card(), _ => Strip(reach) };
    }

    static Mesh Square()
    {
        var mesh = Shapes.Plane(2, 2);
        // An upright one reaches as far up as sideways.
        (mesh.Minimum, mesh.Maximum) = (new(-1.5f), new(1.5f));
        return mesh;
    }

    static Mesh Card()
    {
        var mesh = new Mesh("Card");
        mesh.SetPositions([new(-.5f, -.5f, 0), new(-.5f, .5f, 0), new(.5f, .5f, 0), new(.5f, -.5f, 0)]);
        mesh.SetUvs([new(0, 0), new(0, 1), new(1, 1), new(1, 0)]);
        mesh.SetTriangles([0, 1, 2, 0, 2, 3]);
        return mesh;
    }

    static Mesh Strip(float reach)
    {
        var points = new Vector3[(Steps + 1) * 2];
        var triangles = new int[Steps * 6];
        for (var i = 0; i <= Steps; i++) (points[i * 2], points[i * 2 + 1]) = (new(i / (float)Steps, -1, 0), new(i / (float)Steps, 1, 0));
        for (var i = 0; i < Steps; i++) ((ReadOnlySpan<int>)[i * 2, i * 2 + 1, i * 2 + 3, i * 2, i * 2 + 3, i * 2 + 2]).CopyTo(triangles.AsSpan(i * 6));
        var mesh = new Mesh("Strip");
        mesh.SetPositions(points);
        mesh.SetTriangles(triangles);
        (mesh.Minimum, mesh.Maximum) = (new(-reach), new(reach));
        return mesh;
    }
}
