/*
 * Builds a simple human figure entirely in code, from one table of bones. Create makes an object
 * for each bone, a skinned renderer over them and an animator. Build puts a capsule around each
 * bone and ties its points to that bone alone, while Clips makes the movements as swinging
 * rotations. Mesh, material and controller are made at the first figure and shared by later ones.
 * The table's order links it all: a bone's position in it is its number in the joints, the bind
 * poses and the mesh.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Platform.Animation;
using Platform.Core;
using Platform.Graphics;
using Platform.Maths;

namespace Platform.World;

/// <summary>A person of capsules on a skeleton, 1.8 high, with the states "idle", "run" and "wave": to try the layer without models.</summary>
public static class PlainFigure
{
    // Name, parent, joint from the parent's, where the limb ends from its own joint, its radius.
    static readonly (string Name, int Parent, Vector3 At, Vector3 End, float Radius)[] bones =
    [
        ("Hips", -1, new(0, .95f, 0), new(0, .12f, 0), .15f),
        ("Chest", 0, new(0, .2f, 0), new(0, .26f, 0), .17f),
        ("Head", 1, new(0, .42f, 0), new(0, .16f, 0), .13f),
        ("ArmL", 1, new(-.23f, .28f, 0), new(0, -.27f, 0), .06f), ("HandL", 3, new(0, -.3f, 0), new(0, -.27f, 0), .05f),
        ("ArmR", 1, new(.23f, .28f, 0), new(0, -.27f, 0), .06f), ("HandR", 5, new(0, -.3f, 0), new(0, -.27f, 0), .05f),
        ("LegL", 0, new(-.1f, -.05f, 0), new(0, -.4f, 0), .085f), ("FootL", 7, new(0, -.43f, 0), new(0, -.36f, 0), .07f),
        ("LegR", 0, new(.1f, -.05f, 0), new(0, -.4f, 0), .085f), ("FootR", 9, new(0, -.43f, 0), new(0, -.36f, 0), .07f),
    ];

    static Mesh? mesh;
    static Material? material;
    static ControllerAsset? controller;

    /// <summary>
    /// Mesh and material are let go when the device is replaced, and the next Create makes new
    /// ones; the controller stays.
    /// </summary>
    static PlainFigure() => Gpu.Replaced += static () => (mesh, material) = (null, null);

    public static SceneObject Create(string name, Transform? parent = null)
    {
        var root = new SceneObject(name, parent);
        var joints = new Transform[bones.Length];
        var binds = new Matrix4x4[bones.Length];
        for (var i = 0; i < bones.Length; i++)
        {
            // A parent has to stand before its children in the table, since its joint is looked up
            // here while the array is still filling.
            joints[i] = new SceneObject(bones[i].Name, bones[i].Parent < 0 ? root.Transform : joints[bones[i].Parent]).Transform;
            joints[i].LocalPosition = bones[i].At;
            // At rest no joint is turned or scaled, so the way from the mesh to the bone is just a
            // shift back by its place. For the head that is 0.95 + 0.2 + 0.42 = 1.57 down.
            binds[i] = Matrix4x4.CreateTranslation(-Place(i));
        }
        var skin = new SceneObject("Skin", root.Transform).Add<SkinnedRenderer>();
        (skin.Bones, skin.BindPoses) = (joints, binds);
        skin.Mesh = mesh.OrNull() ?? (mesh = Build());
        skin.SharedMaterial = material.OrNull() ?? (material = new(Shader.Find("Lit")!));
        // Wider than the body at rest, to leave room for moving limbs: the height runs from -0.2
        // to 2.
        skin.LocalBounds = new(new(0, .9f, 0), new(1, 1.1f, 1));
        root.Add<AnimController>().Controller = controller.OrNull() ?? (controller = Clips());
        return root;
    }

    /// <summary>
    /// Adds up the offsets to the hips, whose parent of -1 ends the recursion. HandL comes to
    /// (-0.23, 1.13, 0).
    /// </summary>
    static Vector3 Place(int bone) => bone < 0 ? default : bones[bone].At + Place(bones[bone].Parent);

    static Mesh Build()
    {
        var points = new List<Vector3>();
        var normals = new List<Vector3>();
        var triangles = new List<int>();
        var owners = new List<Color32>();
        for (var i = 0; i < bones.Length; i++)
        {
            Vector3 from = Place(i), way = bones[i].End;
            var first = points.Count;
            // Two radii are added so that the round ends are centred on the joint and on the
            // limb's end. The hips, 0.12 long with radius 0.15, get a height of 0.42.
            Shapes.Capsule(points, normals, triangles, bones[i].Radius, way.Length() + bones[i].Radius * 2, 12);
            for (var p = first; p < points.Count; p++)
            {
                // The capsule is built upright about the origin and only shifted to the limb's
                // middle, never turned. An End in the table must therefore lie along y.
                points[p] += from + way / 2;
                owners.Add(new((byte)i, 0, 0, 0));
            }
        }
        var m = new Mesh("Figure");
        m.SetPositions([.. points]);
        m.SetNormals([.. normals]);
        m.SetTriangles([.. triangles]);
        var weights = new Vector4[points.Count];
        // Full weight on the first of four bones, the one named in the owners above.
        Array.Fill(weights, Vector4.UnitX);
        m.SetBones([.. owners], weights);
        return m;
    }

    static ControllerAsset Clips()
    {
        var c = new ControllerAsset { Name = "Figure" };
        // The paths must spell the names in the table, from the hips down.
        c.Add(Swing("idle", 2.4f, ("Hips/Chest", new(2, 0, 0), 0), ("Hips/Chest/ArmL", new(0, 0, -4), 0), ("Hips/Chest/ArmR", new(0, 0, 4), 0)));
        // Opposite signs put left and right half a cycle apart, and each arm against the leg of
        // its side. The lean keeps knees and elbows bent one way: a foot swings from 5 to 65
        // degrees, a hand from -80 to -60.
        c.Add(Swing("run", .7f, ("Hips/LegL", new(-45, 0, 0), 0), ("Hips/LegR", new(45, 0, 0), 0), ("Hips/LegL/FootL", new(30, 0, 0), 35),
            ("Hips/LegR/FootR", new(-30, 0, 0), 35), ("Hips/Chest/ArmL", new(40, 0, 0), 0), ("Hips/Chest/ArmR", new(-40, 0, 0), 0),
            ("Hips/Chest/ArmL/HandL", new(10, 0, 0), -70), ("Hips/Chest/ArmR/HandR", new(-10, 0, 0), -70), ("Hips/Chest", new(0, 8, 0), 0)));
        c.Add(Swing("wave", 1, ("Hips/Chest/ArmR", new(0, 0, 12), 0), ("Hips/Chest/ArmR/HandR", new(0, 0, 30), -140)));
        return c;
    }

    // Each joint swings by these angles about its own lean, in degrees.
    static AnimClip Swing(string name, float length, params ReadOnlySpan<(string Path, Vector3 Swing, float Lean)> joints)
    {
        // Twelve steps of 30 degrees through one sine wave. The last key repeats the pose of the
        // first, so the loop closes, and keys 3 and 9 hit the peaks exactly.
        const int Keys = 13;
        var clip = new AnimClip(name, length, loop: true);
        foreach (var (path, swing, lean) in joints)
        {
            var times = new float[Keys];
            var turns = new Vector4[Keys];
            for (var k = 0; k < Keys; k++)
            {
                times[k] = length * k / (Keys - 1);
                // The lean is about x only and is there at every key; the swing passes through 0
                // at the start, middle and end.
                var q = Angles.FromEuler(swing * MathF.Sin(MathF.Tau * k / (Keys - 1)) + new Vector3(lean, 0, 0));
                turns[k] = new(q.X, q.Y, q.Z, q.W);
            }
            clip.Bones.Add(new(path, TrackKind.Rotation, times, turns));
        }
        return clip;
    }
}
