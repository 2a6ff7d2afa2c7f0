/*
 * Tells where each file of a bundle lies, worked out from a table that stores only paths and
 * lengths, in the order of the bytes.
 */
using System.Collections.Generic;
using System.IO;
using System.Text;

namespace Platform.Files;

/// <param name="Start">From the bundle's first byte.</param>
readonly record struct BundleEntry(string Path, long Start, int Length)
{
    public static List<BundleEntry> ReadAll(Stream stream, long offset)
    {
        stream.Position = offset;
        using BinaryReader reader = new(stream, Encoding.UTF8, leaveOpen: true);
        if (reader.ReadUInt32() != BundleWriter.Mark) throw new InvalidDataException($"no bundle at byte {offset}");
        var count = reader.ReadInt32();
        List<BundleEntry> list = [];
        // A long, since lengths that each fit an int can add up to more.
        long start = 0;
        for (var i = 0; i < count; i++)
        {
            BundleEntry entry = new(reader.ReadString(), start, reader.ReadInt32());
            if (entry.Length < 0) throw new InvalidDataException($"{entry.Path} has a length below zero");
            list.Add(entry);
            start += entry.Length;
        }
        // Starts were counted from the end of the table; a table of 40 bytes turns 0 and 10 into
        // 40 and 50.
        var head = stream.Position - offset;
        if (offset + head + start > stream.Length) throw new InvalidDataException("the file is cut short");
        return list.ConvertAll(e => e with { Start = e.Start + head });
    }
}
