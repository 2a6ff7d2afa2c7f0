/*
 * Builds a tree of scene objects from a glTF file, with renderers, skins and an animator. Unpack
 * does the reading: the tree of nodes, the mesh data, the decoded pictures and the clips, all
 * collected in one record. Make takes that record and adds what needs the device, namely meshes,
 * materials and renderers. Nodes and their JSON sources are arrays in the file's order, because
 * children, joints and clips name nodes by index. ReadController and ReadClip take the shorter way
 * through the tree to the clips alone.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Text.Json;
using Platform.Animation;
using Platform.Core;
using Platform.Files;
using Platform.Graphics;

namespace Platform.World.Models;

/// <summary>
/// glTF models (.glb, .gltf) as templates: the nodes as a tree of objects below one of the file's name, which gets an
/// animator for the clips in the file.
/// </summary>
static class ModelFile
{
    /// <summary>A model as far as any thread can bring it: no renderer, nothing on the device.</summary>
    public sealed record Unpacked(GltfData Data, SceneObject Root, JsonElement[] Sources, SceneObject[] Nodes, ControllerAsset Controller,
        MaterialReader Materials, Dictionary<int, MeshReader> Meshes);

    public static Unpacked Unpack(AssetFile file)
    {
        var data = new GltfData(file);
        var root = ReadTree(data, file.Name, out var sources, out var nodes);
        Dictionary<int, MeshReader> meshes = [];
        foreach (var source in sources)
        {
            // Several nodes may show the same mesh; it is read once.
            if (GltfData.Int(source, "mesh") is >= 0 and var number && !meshes.ContainsKey(number))
                meshes[number] = new(data, data.Root.GetProperty("meshes")[number], file.Name);
        }
        MaterialReader materials = new(data, file);
        // Has to happen before Make, whose materials take their textures from these pictures.
        materials.Unpack();
        // The clips are read last, against the finished tree, since they find their objects by
        // path.
        return new(data, root, sources, nodes, Controller(data, nodes, root), materials, meshes);
    }

    public static SceneObject Make(AssetFile file, Unpacked model)
    {
        AddMeshes(model);
        // A model without clips gets no animator.
        if (model.Controller.Clips.Count > 0) ((AnimController)model.Root.AddSilently(typeof(AnimController))).Controller = model.Controller;
        return model.Root;
    }

    /// <summary>Only the clips, each as a state of its name.</summary>
    public static ControllerAsset ReadController(AssetFile file)
    {
        var data = new GltfData(file);
        var root = ReadTree(data, file.Name, out _, out var nodes);
        return Controller(data, nodes, root);
    }

    /// <summary>The first clip.</summary>
    public static AnimClip ReadClip(AssetFile file) =>
        ReadController(file).Clips is [var first, ..] ? first : throw new FormatException("the model has no animation");

    /// <summary>The nodes without what hangs on them; the sources are their descriptions.</summary>
    public static SceneObject ReadTree(GltfData data, string name, out JsonElement[] sources, out SceneObject[] nodes)
    {
        var root = New(name);
        sources = [.. GltfData.List(data.Root, "nodes")];
        // All objects exist before any is attached, as a node may name children that come later in
        // the file. Those without a name are called by index, such as Node3.
        nodes = [.. sources.Select((n, i) => New(GltfData.Text(n, "name", $"Node{i}")))];
        for (var i = 0; i < nodes.Length; i++)
        {
            Place(nodes[i].Transform, sources[i]);
            foreach (var child in GltfData.List(sources[i], "children")) nodes[child.GetInt32()].Transform.Attach(nodes[i].Transform);
        }
        // Only after all children are attached is it known which nodes are tops, for a parent can
        // stand behind its child in the file.
        foreach (var node in nodes)
        {
            if (node.Transform.Parent is null) node.Transform.Attach(root.Transform);
        }
        return root;
    }

    /// <summary>A box that nobody overlooks.</summary>
    public static SceneObject Placeholder(string name)
    {
        var o = New(name);
        var r = (MeshRenderer)o.AddSilently(typeof(MeshRenderer));
        (r.Mesh, r.SharedMaterials) = (Shapes.Box(new(1)), [new Material(Shader.Find("Placeholder")!)]);
        return o;
    }

    static void AddMeshes(Unpacked model)
    {
        var (data, nodes) = (model.Data, model.Nodes);
        var meshes = new Dictionary<int, (Mesh Mesh, Material[] Materials)>();
        for (var i = 0; i < nodes.Length; i++)
        {
            int number = GltfData.Int(model.Sources[i], "mesh"), skin = GltfData.Int(model.Sources[i], "skin");
            if (number < 0) continue;
            if (!meshes.TryGetValue(number, out var mesh))
            {
                var reader = model.Meshes[number];
                // Kept by number, so nodes with the same mesh share the made mesh and its array of
                // materials.
                meshes[number] = mesh = (reader.Make(), [.. reader.Materials.Select(model.Materials.Get)]);
            }
            var renderer = (MeshRenderer)nodes[i].AddSilently(skin < 0 ? typeof(MeshRenderer) : typeof(SkinnedRenderer));
            (renderer.Mesh, renderer.SharedMaterials) = (mesh.Mesh, mesh.Materials);
            // The mesh is already set here, which Bind relies on for the bounds at rest.
            if (renderer is SkinnedRenderer skinned) Bind(data, skinned, data.Root.GetProperty("skins")[skin], nodes);
        }
    }

    static void Bind(GltfData data, SkinnedRenderer renderer, JsonElement skin, SceneObject[] nodes)
    {
        // The order of the joints is kept: the bone numbers in the mesh are positions in this
        // list, not node numbers.
        renderer.Bones = [.. GltfData.List(skin, "joints").Select(j => nodes[j.GetInt32()].Transform)];
        if (renderer.Bones.Length > ShaderPrelude.MaxBones) throw new FormatException($"{renderer.Bones.Length} bones, at most {ShaderPrelude.MaxBones} can be drawn");
        // Without matrices in the file each one is the identity, as glTF has it. Those in the file
        // need only mirroring: columns there lie in memory as rows do here.
        renderer.BindPoses = GltfData.Int(skin, "inverseBindMatrices") is >= 0 and var m
            ? Array.ConvertAll(data.Read<Matrix4x4>(m), Mirror.Matrix)
            : [.. renderer.Bones.Select(_ => Matrix4x4.Identity)];
        // Limbs reach further than they do at rest.
        var rest = renderer.LocalBounds;
        // Each extent grows by 0.3 of the largest: (0.5, 0.9, 0.2) gains 0.27 and becomes (0.77,
        // 1.17, 0.47). Taking the largest lets a flat or thin figure reach out sideways too.
        renderer.LocalBounds = new(rest.Center, rest.Extents + new Vector3(Math.Max(rest.Extents.X, Math.Max(rest.Extents.Y, rest.Extents.Z)) * .3f));
    }

    static ControllerAsset Controller(GltfData data, SceneObject[] nodes, SceneObject root)
    {
        var controller = new ControllerAsset { Name = root.Name };
        // Paths start below the root: the cut takes its name and the separator, so "Fox/Hips"
        // becomes "Hips".
        string?[] paths = [.. nodes.Select(n => n.Path[(root.Name.Length + 1)..])];
        foreach (var clip in new ClipReader(data, paths).Read()) controller.Add(clip);
        return controller;
    }

    static void Place(Transform t, JsonElement source)
    {
        if (GltfData.Floats(source, "matrix") is { Length: 16 } m)
        {
            // The file stores columns for column vectors and Matrix4x4 rows for row vectors, so
            // the numbers go in unchanged and the translation, m[12] to m[14], lands in the fourth
            // row. The scale is not mirrored, as a size along x is the same on either side.
            Matrix4x4.Decompose(new(m[0], m[1], m[2], m[3], m[4], m[5], m[6], m[7], m[8], m[9], m[10], m[11], m[12], m[13], m[14], m[15]),
                out var size, out var turn, out var place);
            (t.LocalPosition, t.LocalRotation, t.LocalScale) = (Mirror.Point(place), Mirror.Turn(turn), size);
            return;
        }
        // What the node leaves out stays as the new transform has it.
        if (GltfData.Floats(source, "translation") is { } p) t.LocalPosition = Mirror.Point(new(p[0], p[1], p[2]));
        if (GltfData.Floats(source, "rotation") is { } q) t.LocalRotation = Mirror.Turn(new(q[0], q[1], q[2], q[3]));
        if (GltfData.Floats(source, "scale") is { } s) t.LocalScale = new(s[0], s[1], s[2]);
    }

    static SceneObject New(string name) => new(name, typeof(Transform));
}
