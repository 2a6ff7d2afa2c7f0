/*
 * Builds the clips of a glTF model, one for each entry under "animations". Each channel names a
 * node and a sampler; together they become one bone track, with Values turning the numbers into
 * the engine's mirrored axes and Extras adding loop and events. The node number picks its path
 * from paths, where null means that the node gets no track.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using System.Text.Json;
using Platform.Animation;

namespace Platform.World.Models;

/// <summary>The movements of a model. The extra "loop" makes one go round; "events" lists time, function and text of calls.</summary>
sealed class ClipReader(GltfData data, IReadOnlyList<string?> paths)
{
    // Thousands of tracks share a few rows of times.
    readonly Dictionary<int, float[]> rows = [];

    /// <summary>
    /// Clips keep the order of the source; one without a name is called clip0, clip1 and so on by
    /// its place.
    /// </summary>
    public List<AnimClip> Read()
    {
        var clips = new List<AnimClip>();
        foreach (var source in GltfData.List(data.Root, "animations")) clips.Add(Read(source, $"clip{clips.Count}"));
        return clips;
    }

    AnimClip Read(JsonElement source, string otherwise)
    {
        var clip = new AnimClip(GltfData.Text(source, "name", otherwise));
        JsonElement[] samplers = [.. GltfData.List(source, "samplers")];
        foreach (var channel in GltfData.List(source, "channels"))
        {
            JsonElement target = channel.GetProperty("target"), sampler = samplers[GltfData.Int(channel, "sampler")];
            TrackKind? kind = GltfData.Text(target, "path") switch
            {
                "translation" => TrackKind.Position, "rotation" => TrackKind.Rotation, "scale" => TrackKind.Scale, _ => null,
            };
            var node = GltfData.Int(target, "node");
            // Leaves out what has no TrackKind, such as morph weights, and nodes without a path.
            if (kind is null || node < 0 || paths[node] is not { } path) continue;
            var input = GltfData.Int(sampler, "input");
            // Tracks with the same input get the very same array, across clips too, so it must not
            // be changed later.
            if (!rows.TryGetValue(input, out var times)) rows[input] = times = data.Numbers(input);
            var way = GltfData.Text(sampler, "interpolation", "LINEAR");
            var values = Values(data.Read<Vector4>(GltfData.Int(sampler, "output")), kind.Value, way == "CUBICSPLINE");
            // The check for no times also guards times[^1] below.
            if (times.Length == 0 || values.Length != times.Length) throw new FormatException($"{clip.Name}: {times.Length} times and {values.Length} values");
            clip.Bones.Add(new(path, kind.Value, times, values, way == "STEP"));
            // The clip lasts as long as its latest track.
            clip.Length = Math.Max(clip.Length, times[^1]);
        }
        if (source.TryGetProperty("extras", out var extras)) Extras(clip, extras);
        return clip;
    }

    // Of a spline every second of three values is the point itself.
    static Vector4[] Values(Vector4[] all, TrackKind kind, bool spline)
    {
        // 12 spline values give 4 points, taken from places 1, 4, 7 and 10; the tangents are
        // dropped. Otherwise the array handed in is itself overwritten.
        var values = spline ? new Vector4[all.Length / 3] : all;
        for (var i = 0; i < values.Length; i++)
        {
            var v = all[spline ? i * 3 + 1 : i];
            // X is mirrored: a position flips its x, a rotation keeps x and w but flips y and z,
            // and a scale stays as it is.
            values[i] = kind switch
            {
                TrackKind.Position => new(-v.X, v.Y, v.Z, 0),
                TrackKind.Rotation => Vector4.Normalize(new(v.X, -v.Y, -v.Z, v.W)),
                _ => v,
            };
        }
        return values;
    }

    static void Extras(AnimClip clip, JsonElement extras)
    {
        // Loops on true or on a number not written as 0; a text, false or nothing leaves it off.
        clip.Loop = extras.TryGetProperty("loop", out var loop) && loop.ValueKind is JsonValueKind.True or JsonValueKind.Number && loop.ToString() != "0";
        // An event without a time throws, as GetProperty demands it.
        foreach (var e in GltfData.List(extras, "events"))
            clip.Events.Add(new(e.GetProperty("time").GetSingle(), GltfData.Text(e, "function"), GltfData.Text(e, "text")));
    }
}
