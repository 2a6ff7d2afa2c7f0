/*
 * Collects arrays into one stream of bytes and describes each by a glTF accessor. Until Share is
 * called, every Add opens a view of its own; after that, accessors point into the one shared view
 * by offset, and that view grows with each Add. Zeros are added after each array up to a multiple
 * of four, so every array starts aligned. Views and Accessors are the live arrays, and as JSON
 * nodes they can be hung into only one document.
 */
using System.IO;
using System.Runtime.InteropServices;
using System.Text.Json.Nodes;

namespace Figures.Files;

/// <summary>The binary half of a model file: rows of small numbers, each told of in the other half.</summary>
sealed class Numbers
{
    const int Byte = 5120, UnsignedByte = 5121, Short = 5122, UnsignedShort = 5123, Float = 5126;

    readonly MemoryStream bytes = new();
    readonly JsonArray views = [], accessors = [];
    JsonObject? shared;

    public JsonArray Views => views;
    public JsonArray Accessors => accessors;
    /// <summary>
    /// The stream's buffer may be longer than what was written, hence the cut. Take the span after
    /// the last Add, since a later write can move the stream to a new buffer.
    /// </summary>
    public ReadOnlySpan<byte> Bytes => bytes.GetBuffer().AsSpan(0, (int)bytes.Length);

    /// <summary>From here on everything lies in one view: there are thousands of tracks, and each view takes its line.</summary>
    public void Share() => views.Add((JsonNode)(shared = new() { ["buffer"] = 0, ["byteOffset"] = bytes.Length, ["byteLength"] = 0 }));

    /// <returns>Its number, as meshes and clips name it.</returns>
    public int Add<T>(ReadOnlySpan<T> values, string type, bool share = false, bool bounds = false, bool vertices = false) where T : unmanaged
    {
        int kind = Kind<T>(), parts = type switch { "SCALAR" => 1, "VEC2" => 2, "VEC3" => 3, "VEC4" => 4, _ => 16 }, size = Marshal.SizeOf<T>(), row = parts * size;
        // Rows of vertices are filled up to four bytes: a normal of three sbytes takes 4, so 10 of
        // them take 40. Other arrays are packed tight.
        int count = values.Length / parts, padded = vertices ? (row + 3) / 4 * 4 : row;
        var start = bytes.Length;
        var raw = MemoryMarshal.AsBytes(values);
        for (var i = 0; i < count; i++)
        {
            bytes.Write(raw.Slice(i * row, row));
            for (var p = row; p < padded; p++) bytes.WriteByte(0);
        }
        while (bytes.Length % 4 != 0) bytes.WriteByte(0);
        if (shared is null)
        {
            JsonObject view = new() { ["buffer"] = 0, ["byteOffset"] = start, ["byteLength"] = count * padded };
            if (vertices) view["byteStride"] = padded;
            views.Add((JsonNode)view);
        }
        JsonObject accessor = new() { ["bufferView"] = views.Count - 1, ["componentType"] = kind, ["count"] = count, ["type"] = type };
        if (shared is not null)
        {
            // Offsets count from the start of the shared view: if it begins at 1000, an array at
            // 1240 gets 240.
            var offset = (long)shared["byteOffset"]!;
            accessor["byteOffset"] = start - offset;
            shared["byteLength"] = bytes.Length - offset;
        }
        // Despite its name, this flag has nothing to do with the shared view: it tells readers to
        // scale whole numbers back to 0..1 or -1..1.
        if (share) accessor["normalized"] = true;
        if (bounds && typeof(T) == typeof(float)) Measure(accessor, MemoryMarshal.Cast<T, float>(values), parts);
        accessors.Add((JsonNode)accessor);
        return accessors.Count - 1;
    }

    static void Measure(JsonObject accessor, ReadOnlySpan<float> values, int parts)
    {
        // One lowest and one highest value for each component; i % parts picks the component, as
        // the rows lie flat behind one another.
        var low = new float[parts];
        var high = new float[parts];
        Array.Fill(low, float.MaxValue);
        Array.Fill(high, float.MinValue);
        for (var i = 0; i < values.Length; i++)
        {
            low[i % parts] = Math.Min(low[i % parts], values[i]);
            high[i % parts] = Math.Max(high[i % parts], values[i]);
        }
        accessor["min"] = new JsonArray([.. low.Select(v => (JsonNode)v)]);
        accessor["max"] = new JsonArray([.. high.Select(v => (JsonNode)v)]);
    }

    static int Kind<T>() => default(T) switch
    {
        sbyte => Byte, byte => UnsignedByte, short => Short, ushort => UnsignedShort, float => Float, _ => throw new ArgumentException(typeof(T).Name),
    };
}
