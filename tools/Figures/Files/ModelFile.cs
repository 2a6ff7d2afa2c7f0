/*
 * Builds a glTF document in memory and writes it as one binary file. Save keeps a fixed order:
 * bones become the first nodes, so that a bone's index is also its node number, then comes the
 * follower if there is one, then the mesh node last, then the clips. Every array goes into the
 * shared Numbers, which gives back the accessor number that the JSON refers to. Write comes at the
 * end, because the lengths of the JSON and of the binary half must be known before the header.
 */
using System.IO;
using System.Text.Json.Nodes;
using Figures.Bones;
using Figures.Clips;
using Figures.Shapes;

namespace Figures.Files;

/// <summary>
/// Writes a shape, its bones and its clips as one binary glTF file. Texture coordinates carry no texture: the first pair is
/// part number and stuff, the second the place at rest, for grain that travels with the figure. The tangent is the way of
/// the outline and the pressure of its brush.
/// </summary>
sealed class ModelFile(float size)
{
    /// <summary>
    /// Index of the bone that the follower copies, in the skeleton as in the places of each frame.
    /// A skeleton saved with casts therefore needs at least two bones.
    /// </summary>
    const int Hips = 1;

    readonly Numbers numbers = new();
    readonly JsonArray nodes = [], clips = [];
    /// <summary>
    /// Node number of the child that carries the shadow, or -1 for none; AddClip and Write both
    /// test it.
    /// </summary>
    int follower = -1;
    readonly JsonObject root = new() { ["asset"] = new JsonObject { ["version"] = "2.0" }, ["scene"] = 0 };

    /// <param name="casts">A shadow on the ground: it follows a child that is called like the model and goes with the hips.</param>
    public static void Save(string path, string name, float size, Shape shape, Skeleton skeleton, IEnumerable<Take> takes, IEnumerable<(string Name, string Clip)> otherNames, bool casts = false)
    {
        var file = new ModelFile(size);
        file.AddBones(skeleton);
        if (casts)
        {
            // Taken before the node is added, so the count is the index it will get. The node is a
            // root of the scene and not a child of the hips, so its translation is the whole place
            // of the hips.
            file.follower = file.nodes.Count;
            file.nodes.Add((JsonNode)new JsonObject { ["name"] = name, ["translation"] = List(skeleton.Bones[Hips].Place * size) });
        }
        file.AddMesh(name, shape, skeleton);
        // Must stand between mesh and clips: vertex data needs views of its own with a stride,
        // while all tracks after this line share a single view.
        file.numbers.Share();
        foreach (var take in takes) file.AddClip(skeleton, take);
        // The same tracks once more; only their list is written twice.
        foreach (var (other, clip) in otherNames)
        {
            // First throws if no clip has the name referred to. The clone is needed because a JSON
            // node can have only one parent; it still points to the same accessors, so no track
            // data is stored again.
            var copy = file.clips.First(c => (string?)c!["name"] == clip)!.DeepClone();
            copy["name"] = other;
            file.clips.Add(copy);
        }
        file.Write(path);
    }

    void AddBones(Skeleton skeleton)
    {
        // Dummies come after the bones, or the node numbers used by skin and tracks would no
        // longer match the bone indexes.
        List<Bone> all = [.. skeleton.Bones, .. skeleton.Dummies];
        for (var i = 0; i < all.Count; i++)
        {
            // Places are measured from the model's origin, but glTF wants them relative to the
            // parent: a bone at height 1.4 under one at 1 is written as .4.
            var place = all[i].Parent < 0 ? all[i].Place : all[i].Place - skeleton.Bones[all[i].Parent].Place;
            JsonObject node = new() { ["name"] = all[i].Name };
            if (place != default) node["translation"] = List(place * size);
            int[] children = [.. Enumerable.Range(0, all.Count).Where(c => all[c].Parent == i && i < skeleton.Count)];
            if (children.Length > 0) node["children"] = List(children);
            nodes.Add((JsonNode)node);
        }
    }

    void AddMesh(string name, Shape shape, Skeleton skeleton)
    {
        var v = shape.Vertices;
        // Position, normal and the rest are packed as small as the quantization extension allows.
        // In TEXCOORD_0 the stuff is stored as 1 minus its number: stuff 3 becomes -2, and a
        // reader that flips v gets 1 + 2 = 3 back.
        JsonObject attributes = new()
        {
            ["POSITION"] = numbers.Add<float>([.. v.SelectMany(p => Flat(p.Position * size))], "VEC3", bounds: true, vertices: true),
            ["NORMAL"] = numbers.Add<sbyte>([.. v.SelectMany(p => Small(p.Normal))], "VEC3", true, vertices: true),
            ["TANGENT"] = numbers.Add<sbyte>([.. v.SelectMany(p => Small(p.Outward).Append(Small(p.Pressure)))], "VEC4", true, vertices: true),
            ["COLOR_0"] = numbers.Add<byte>([.. v.SelectMany(p => Flat(p.Color).Select(Share).Append((byte)255))], "VEC4", true, vertices: true),
            // Readers count v from the other end.
            ["TEXCOORD_0"] = numbers.Add<short>([.. v.SelectMany(p => new[] { (short)p.Part, (short)(1 - (int)p.Stuff) })], "VEC2", vertices: true),
            ["TEXCOORD_1"] = numbers.Add<float>([.. v.SelectMany(p => new[] { p.Position.X + .55f * p.Position.Z, p.Position.Y + .4f * p.Position.Z - .15f * p.Position.X })], "VEC2", vertices: true),
        };
        JsonObject node = new() { ["name"] = "Body", ["mesh"] = 0 };
        // A single bone needs no skin; the mesh is then a plain node without joints and weights.
        if (skeleton.Count > 1)
        {
            attributes["JOINTS_0"] = numbers.Add<byte>([.. v.SelectMany(p => new[] { (byte)p.Skin.A, (byte)p.Skin.B, (byte)p.Skin.C, (byte)p.Skin.D })], "VEC4", vertices: true);
            attributes["WEIGHTS_0"] = numbers.Add<byte>([.. v.SelectMany(p => Weights(p.Skin.Weights))], "VEC4", true, vertices: true);
            // Bones are not turned at rest, so the inverse of each is the identity with the
            // negated place. glTF stores matrices by column, which puts the translation in the
            // last four numbers.
            float[] binds = [.. skeleton.Bones.SelectMany(b => new float[] { 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, -b.Place.X * size, -b.Place.Y * size, -b.Place.Z * size, 1 })];
            root["skins"] = new JsonArray(new JsonObject { ["inverseBindMatrices"] = numbers.Add<float>(binds, "MAT4"), ["joints"] = List(Enumerable.Range(0, skeleton.Count)) });
            node["skin"] = 0;
        }
        // A vertex number above 65535 throws here instead of wrapping round to some other vertex.
        var triangles = numbers.Add<ushort>([.. shape.Triangles.Select(t => checked((ushort)t))], "SCALAR");
        root["meshes"] = new JsonArray(new JsonObject
        {
            ["name"] = name, ["primitives"] = new JsonArray(new JsonObject { ["attributes"] = attributes, ["indices"] = triangles, ["material"] = 0 }),
        });
        root["materials"] = new JsonArray(new JsonObject { ["name"] = name, ["extras"] = new JsonObject { ["shader"] = "CharacterShader" } });
        nodes.Add((JsonNode)node);
    }

    // What never leaves its place needs no track.
    void AddClip(Skeleton skeleton, Take take)
    {
        var count = take.Frames.Count;
        JsonArray channels = [], samplers = [];
        // Frames are spread evenly from 0 to the full length: five frames over 2 seconds lie at 0,
        // .5, 1, 1.5 and 2. A take needs at least two frames, as the step divides by count - 1.
        var times = numbers.Add<float>([.. Enumerable.Range(0, count).Select(i => i * take.Length / (count - 1))], "SCALAR", bounds: true);
        for (var bone = 0; bone < skeleton.Count; bone++)
        {
            var rest = skeleton.Bones[bone].Place - (skeleton.Bones[bone].Parent < 0 ? default : skeleton.Bones[skeleton.Bones[bone].Parent].Place);
            var places = new Vector3[count];
            var turns = new Quaternion[count];
            for (var i = 0; i < count; i++)
            {
                (places[i], turns[i]) = take.Frames[i].Local(bone);
                // A quaternion and its negative are the same turn, but blending between opposite
                // signs goes the long way round. Flipping against the previous frame, itself
                // already flipped if need be, keeps the whole track on the short way.
                if (i > 0 && Quaternion.Dot(turns[i], turns[i - 1]) < 0) turns[i] = -turns[i];
            }
            if (places.Any(p => (p - rest).Length() > .001f)) Track(bone, "translation", numbers.Add<float>([.. places.SelectMany(p => Flat(p * size))], "VEC3"));
            // The absolute value counts both signs of the identity as no turn. The limit lets
            // turns of up to about half a degree go without a track.
            if (turns.Any(q => Math.Abs(q.W) < .99999f)) Track(bone, "rotation", numbers.Add<short>([.. turns.SelectMany(Small)], "VEC4", true));
            if (take.Frames.Any(f => f.Sizes[bone] != Vector3.One)) Track(bone, "scale", numbers.Add<float>([.. take.Frames.SelectMany(f => Flat(f.Sizes[bone]))], "VEC3"));
        }
        // Written even if the hips stay still. The places in a frame's Places are used as they
        // are, not the local ones, to match the follower's standing as a root.
        if (follower >= 0) Track(follower, "translation", numbers.Add<float>([.. take.Frames.SelectMany(f => Flat(f.Places[Hips] * size))], "VEC3"));
        JsonObject clip = new() { ["name"] = take.Name, ["channels"] = channels, ["samplers"] = samplers };
        if (take.Loop) clip["extras"] = new JsonObject { ["loop"] = true };
        clips.Add((JsonNode)clip);

        // Each track has a sampler of its own, and all samplers of a clip read the same times.
        void Track(int node, string path, int output)
        {
            samplers.Add((JsonNode)new JsonObject { ["input"] = times, ["output"] = output });
            channels.Add((JsonNode)new JsonObject { ["sampler"] = samplers.Count - 1, ["target"] = new JsonObject { ["node"] = node, ["path"] = path } });
        }
    }

    void Write(string path)
    {
        // Roots are the first bone, the follower and the mesh. The mesh is found as the last node,
        // so nothing may be added after AddMesh.
        root["scenes"] = new JsonArray(new JsonObject { ["nodes"] = List(follower < 0 ? [0, nodes.Count - 1] : [0, follower, nodes.Count - 1]) });
        root["nodes"] = nodes;
        if (clips.Count > 0) root["animations"] = clips;
        root["extensionsUsed"] = new JsonArray("KHR_mesh_quantization");
        root["extensionsRequired"] = new JsonArray("KHR_mesh_quantization");
        root["buffers"] = new JsonArray(new JsonObject { ["byteLength"] = numbers.Bytes.Length });
        root["bufferViews"] = numbers.Views;
        root["accessors"] = numbers.Accessors;
        var json = System.Text.Encoding.UTF8.GetBytes(root.ToJsonString());
        // Chunks must end on a multiple of four: 101 bytes of JSON get 3 spaces, 104 get none. The
        // binary half needs nothing here, since Numbers pads after every array.
        var padding = (4 - json.Length % 4) % 4;
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var to = new BinaryWriter(File.Create(path));
        to.Write("glTF"u8);
        to.Write(2);
        // Length of the whole file: 12 bytes of header, then 8 bytes of length and type before
        // each of the two chunks.
        to.Write(12 + 8 + json.Length + padding + 8 + numbers.Bytes.Length);
        to.Write(json.Length + padding);
        to.Write("JSON"u8);
        to.Write(json);
        for (var i = 0; i < padding; i++) to.Write((byte)' ');
        to.Write(numbers.Bytes.Length);
        to.Write("BIN\0"u8);
        to.Write(numbers.Bytes);
    }

    static JsonArray List(Vector3 v) => new((JsonNode)MathF.Round(v.X, 5), (JsonNode)MathF.Round(v.Y, 5), (JsonNode)MathF.Round(v.Z, 5));
    static JsonArray List(IEnumerable<int> v) => new([.. v.Select(n => (JsonNode)n)]);
    static float[] Flat(Vector3 v) => [v.X, v.Y, v.Z];
    /// <summary>
    /// Clamping comes first, so that a value slightly above 1 cannot overflow the byte. The range
    /// is -127 to 127, the same on both sides of zero.
    /// </summary>
    static sbyte Small(float v) => (sbyte)MathF.Round(Math.Clamp(v, -1, 1) * 127);
    static IEnumerable<sbyte> Small(Vector3 v) => [Small(v.X), Small(v.Y), Small(v.Z)];
    static IEnumerable<short> Small(Quaternion q) => new[] { q.X, q.Y, q.Z, q.W }.Select(v => (short)MathF.Round(Math.Clamp(v, -1, 1) * 32767));
    static byte Share(float v) => (byte)MathF.Round(Math.Clamp(v, 0, 1) * 255);

    // The heaviest takes what rounding leaves, so that they still add up.
    static byte[] Weights(Vector4 w)
    {
        // Weights .5, .25, .25 and 0 give 64, 64 and 0 for the last three, and the first gets 255
        // - 128 = 127. Rounded by itself it would be 128, and the sum 256.
        byte b = Share(w.Y), c = Share(w.Z), d = Share(w.W);
        return [(byte)(255 - b - c - d), b, c, d];
    }
}
