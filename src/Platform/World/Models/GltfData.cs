/*
 * Opens a glTF file, either plain JSON or the binary container with chunks, and turns its
 * accessors into arrays of numbers. The constructor does all the loading: it finds the JSON and
 * the binary chunk, parses the tables and gathers the buffers, which the methods then only read.
 * Read and Numbers ask Shape how large an accessor is, allocate, and let Fill follow it through
 * its view to the bytes. The static helpers look up optional properties with a fallback and serve
 * the other readers as well. Nothing is mirrored here; callers do that.
 */
using System;
using System.Collections.Generic;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text.Json;
using Platform.Files;

namespace Platform.World.Models;

/// <summary>The tables of a glTF file and the numbers behind them, still in the file's right-handed space.</summary>
sealed class GltfData
{
    const uint Magic = 0x46546C67, JsonChunk = 0x4E4F534A;

    readonly List<ReadOnlyMemory<byte>> buffers = [];
    // Clips name thousands of them, and a list in JSON is walked from its start each time.
    readonly JsonElement[] accessors, views;

    public GltfData(AssetFile file)
    {
        var bytes = file.Bytes;
        ReadOnlyMemory<byte> json = bytes, binary = default;
        if (bytes.Length >= 12 && BitConverter.ToUInt32(bytes) == Magic)
        {
            // Chunks follow a 12-byte header, each with its length and type in 8 bytes before the
            // data. A chunk of 100 bytes at 12 has its data from 20 to 120, and the next one
            // starts at 120.
            for (var at = 12; at + 8 <= bytes.Length;)
            {
                var length = BitConverter.ToInt32(bytes, at);
                // Added up as long, since a length near the top of int would wrap to a negative
                // sum and pass.
                if (length < 0 || at + 8 + (long)length > bytes.Length) throw new FormatException("the file ends too early");
                if (BitConverter.ToUInt32(bytes, at + 4) == JsonChunk) json = bytes.AsMemory(at + 8, length);
                else if (binary.IsEmpty) binary = bytes.AsMemory(at + 8, length);
                at += 8 + length;
            }
        }
        Root = JsonDocument.Parse(json).RootElement;
        accessors = [.. List(Root, "accessors")];
        views = [.. List(Root, "bufferViews")];
        foreach (var buffer in List(Root, "buffers"))
        {
            // Views name buffers by position, so each entry adds exactly one buffer, in the file's
            // order. One without a uri is the binary chunk.
            if (!buffer.TryGetProperty("uri", out var uri)) buffers.Add(binary);
            else if (uri.GetString() is { } text && text.StartsWith("data:", StringComparison.Ordinal)) buffers.Add(Convert.FromBase64String(text[(text.IndexOf(',') + 1)..]));
            else buffers.Add(file.ReadBeside(uri.GetString()!) ?? throw new FormatException($"{uri} is missing"));
        }
    }

    public JsonElement Root { get; }

    public static IEnumerable<JsonElement> List(JsonElement of, string name) =>
        of.TryGetProperty(name, out var list) ? list.EnumerateArray() : [];

    /// <summary>
    /// The fallback of -1 stands for "no such index", which callers test with &gt;= 0.
    /// </summary>
    public static int Int(JsonElement of, string name, int otherwise = -1) =>
        of.TryGetProperty(name, out var v) ? v.GetInt32() : otherwise;

    public static string Text(JsonElement of, string name, string otherwise = "") =>
        of.TryGetProperty(name, out var v) ? v.GetString()! : otherwise;

    public static float[]? Floats(JsonElement of, string name)
    {
        if (!of.TryGetProperty(name, out var list)) return null;
        var numbers = new float[list.GetArrayLength()];
        for (var i = 0; i < numbers.Length; i++) numbers[i] = list[i].GetSingle();
        return numbers;
    }

    public ReadOnlySpan<byte> View(int index)
    {
        var view = views[index];
        return buffers[Int(view, "buffer")].Span.Slice(Int(view, "byteOffset", 0), Int(view, "byteLength"));
    }

    /// <summary>Vectors of so many floats, whatever the file keeps them as; what the file lacks of a vector is 0.</summary>
    public T[] Read<T>(int accessor) where T : unmanaged
    {
        var (count, parts) = Shape(accessor);
        var result = new T[count];
        // The width comes from the size of T: a Vector3 has 12 bytes, so 3. T must therefore
        // consist of floats alone.
        Fill(accessor, parts, MemoryMarshal.Cast<T, float>(result.AsSpan()), Unsafe.SizeOf<T>() / 4);
        return result;
    }

    /// <summary>
    /// Keeps the file's own width: 10 vectors of VEC4 give 40 numbers in a row.
    /// </summary>
    public float[] Numbers(int accessor)
    {
        var (count, parts) = Shape(accessor);
        var numbers = new float[count * parts];
        Fill(accessor, parts, numbers, parts);
        return numbers;
    }

    (int Count, int Parts) Shape(int accessor)
    {
        var a = accessors[accessor];
        var parts = Text(a, "type") switch { "SCALAR" => 1, "VEC2" => 2, "VEC3" => 3, "VEC4" => 4, "MAT4" => 16, var t => throw new FormatException($"accessor type {t}") };
        return (Int(a, "count"), parts);
    }

    /// <param name="width">Numbers of a vector there.</param>
    void Fill(int accessor, int parts, Span<float> to, int width)
    {
        var a = accessors[accessor];
        var type = Int(a, "componentType");
        var size = type switch { 5120 or 5121 => 1, 5122 or 5123 => 2, 5125 or 5126 => 4, _ => throw new FormatException($"component type {type}") };
        var share = a.TryGetProperty("normalized", out var n) && n.GetBoolean();
        if (a.TryGetProperty("sparse", out _)) throw new FormatException("sparse accessors are not supported");
        // An accessor without a view means zeros, which the new array already holds.
        if (Int(a, "bufferView") is not (>= 0 and var view)) return;
        var data = View(view)[Int(a, "byteOffset", 0)..];
        // Bytes from one vector to the next. Interleaved data gives its own, such as 24 for a
        // position and a normal; otherwise the vectors lie close together.
        var stride = Int(views[view], "byteStride", size * parts);
        // VEC3 read into four floats leaves the fourth at 0, and VEC4 read into two drops the
        // rest.
        var taken = Math.Min(parts, width);
        // Floats that already lie as the target wants them are copied in one go.
        if (type == 5126 && parts == width && stride == parts * 4)
        {
            MemoryMarshal.Cast<byte, float>(data[..(to.Length * 4)]).CopyTo(to);
            return;
        }
        for (var i = 0; i < to.Length / width; i++)
        {
            for (var p = 0; p < taken; p++) to[i * width + p] = Number(data[(i * stride + p * size)..], type, share);
        }
    }

    /// <summary>
    /// Normalized integers become shares of their largest value: 255 gives 1. A signed byte of -128
    /// would give -1.008, hence the limit at -1. Others keep their value, as joints and indices
    /// need.
    /// </summary>
    static float Number(ReadOnlySpan<byte> at, int type, bool share) => type switch
    {
        5120 => share ? Math.Max((sbyte)at[0] / 127f, -1) : (sbyte)at[0],
        5121 => share ? at[0] / 255f : at[0],
        5122 => share ? Math.Max(BitConverter.ToInt16(at) / 32767f, -1) : BitConverter.ToInt16(at),
        5123 => share ? BitConverter.ToUInt16(at) / 65535f : BitConverter.ToUInt16(at),
        5125 => BitConverter.ToUInt32(at),
        _ => BitConverter.ToSingle(at),
    };
}
