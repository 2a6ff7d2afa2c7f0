/*
 * Rasterizes triangles into a grid twice as fine as the picture each way, then writes it as a PNG.
 * Triangle fills colours, depths and part numbers, which share the index y * Width + x. Save lets
 * Ink draw lines where parts or depths break, averages each block of samples to one point and
 * packs the rows. So all drawing must come before Save.
 */
using System.Buffers.Binary;
using System.IO;
using System.IO.Compression;

namespace Figures.Pictures;

/// <summary>Colours, depth and part numbers of a picture, four samples a point.</summary>
sealed class Canvas(int width, int height)
{
    /// <summary>
    /// Samples a point along each side. Callers of Triangle give positions already multiplied by
    /// it. Ink measures in samples, so a larger value makes thinner lines.
    /// </summary>
    public const int Fine = 2;

    readonly Vector3[] colors = [.. Enumerable.Repeat(Rgb("EDE3CE"), width * height * Fine * Fine)];
    /// <summary>
    /// Smaller is nearer; the largest float lets the first triangle win everywhere.
    /// </summary>
    readonly float[] depths = [.. Enumerable.Repeat(float.MaxValue, width * height * Fine * Fine)];
    readonly int[] parts = new int[width * height * Fine * Fine];

    public int Width => width * Fine;
    public int Height => height * Fine;

    /// <param name="part">Points of different parts are divided by ink; 0 is the ground.</param>
    public void Triangle(ReadOnlySpan<Vector3> p, ReadOnlySpan<Vector3> color, int part)
    {
        // Twice the signed area. Either sign works, since the weights below are divided by it, and
        // slivers are left out to keep that division sound.
        var area = (p[1].X - p[0].X) * (p[2].Y - p[0].Y) - (p[2].X - p[0].X) * (p[1].Y - p[0].Y);
        if (Math.Abs(area) < 1e-6f) return;
        // The box is cut to the canvas; for a triangle wholly beyond the right or lower side it is
        // empty and the loops don't run.
        int left = Math.Max(0, (int)Min(p[0].X, Min(p[1].X, p[2].X))), right = Math.Min(Width - 1, (int)Max(p[0].X, Max(p[1].X, p[2].X)));
        int top = Math.Max(0, (int)Min(p[0].Y, Min(p[1].Y, p[2].Y))), bottom = Math.Min(Height - 1, (int)Max(p[0].Y, Max(p[1].Y, p[2].Y)));
        for (var y = top; y <= bottom; y++)
        {
            for (var x = left; x <= right; x++)
            {
                // Each weight is the share of the small triangle opposite its corner. With corners
                // (0,0), (4,0), (0,4) the sample (1,1) gets a = 8/16, b = 4/16, c = 1/4.
                float a = ((p[1].X - x) * (p[2].Y - y) - (p[2].X - x) * (p[1].Y - y)) / area, b = ((p[2].X - x) * (p[0].Y - y) - (p[0].X - x) * (p[2].Y - y)) / area, c = 1 - a - b;
                if (a < 0 || b < 0 || c < 0) continue;
                var z = p[0].Z * a + p[1].Z * b + p[2].Z * c;
                var at = y * Width + x;
                // At equal depth the first triangle drawn stays.
                if (z >= depths[at]) continue;
                depths[at] = z;
                parts[at] = part;
                colors[at] = color[0] * a + color[1] * b + color[2] * c;
            }
        }
    }

    public void Save(string path)
    {
        var drawn = Ink();
        // Each row starts with a filter byte, left at 0 for no filter, hence the + 1.
        var rows = new byte[height * (width * 3 + 1)];
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                Vector3 sum = default;
                for (var i = 0; i < Fine * Fine; i++) sum += drawn[(y * Fine + i / Fine) * Width + x * Fine + i % Fine];
                sum = Vector3.Clamp(sum / (Fine * Fine), Vector3.Zero, Vector3.One) * 255;
                var at = y * (width * 3 + 1) + 1 + x * 3;
                (rows[at], rows[at + 1], rows[at + 2]) = ((byte)sum.X, (byte)sum.Y, (byte)sum.Z);
            }
        }
        using var packed = new MemoryStream();
        // The zip stream must be closed before packed is read, or its last bytes are missing; true
        // keeps packed open.
        using (var zip = new ZLibStream(packed, CompressionLevel.Fastest, true)) zip.Write(rows);
        using var file = File.Create(path);
        file.Write([137, 80, 78, 71, 13, 10, 26, 10]);
        var head = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(head, width);
        BinaryPrimitives.WriteInt32BigEndian(head.AsSpan(4), height);
        (head[8], head[9]) = (8, 2);
        Chunk(file, "IHDR", head);
        Chunk(file, "IDAT", packed.ToArray());
        Chunk(file, "IEND", []);
    }

    // Thick where a figure ends, thin between its parts.
    Vector3[] Ink()
    {
        // The copy leaves the samples without ink, so a second Save doesn't darken them again.
        var drawn = (Vector3[])colors.Clone();
        var ink = Rgb("201D1D");
        // The margin of two keeps the neighbours two samples away inside the arrays.
        for (var y = 2; y < Height - 2; y++)
        {
            for (var x = 2; x < Width - 2; x++)
            {
                int at = y * Width + x, own = parts[at];
                bool edge = false, inner = false;
                foreach (var other in (ReadOnlySpan<int>)[at - 2, at + 2, at - 2 * Width, at + 2 * Width])
                {
                    // Against the ground both sides get ink. Between parts of figures, or folds of
                    // one part, only the nearer side does: depths 1 and 1.5 ink the sample at 1.
                    edge |= own == 0 != (parts[other] == 0) || own != 0 && parts[other] != 0 && depths[other] - depths[at] > .35f;
                    inner |= own != parts[other];
                }
                if (edge) drawn[at] = ink;
                else if (inner) drawn[at] *= .55f;
            }
        }
        return drawn;
    }

    static void Chunk(Stream to, string name, byte[] data)
    {
        // The checksum covers name and data, the length only the data.
        byte[] body = [.. System.Text.Encoding.ASCII.GetBytes(name), .. data];
        var crc = uint.MaxValue;
        foreach (var b in body)
        {
            crc ^= b;
            for (var i = 0; i < 8; i++) crc = (crc & 1) != 0 ? crc >> 1 ^ 0xEDB88320 : crc >> 1;
        }
        Span<byte> number = stackalloc byte[4];
        BinaryPrimitives.WriteInt32BigEndian(number, data.Length);
        to.Write(number);
        to.Write(body);
        BinaryPrimitives.WriteUInt32BigEndian(number, ~crc);
        to.Write(number);
    }
}
