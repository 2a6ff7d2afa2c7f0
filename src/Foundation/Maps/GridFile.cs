using System;
using System.Buffers.Binary;
using System.Collections.Generic;
using System.IO;
using CommonUtility;

namespace ServerModels;

/// <summary>Reads the walkable cells of a map: a marker (double 0.1), their number, then x and y of each, little-endian.</summary>
public static class GridFile
{
    const double Marker = 0.1;
    const int HeaderSize = 12;
    const int CellSize = 8;
    const int MostCells = 1 << 28;

    /// <summary>Throws <see cref="InvalidDataException"/> for a file that describes no usable grid.</summary>
    /// <param name="isStrict">The marker must be right, and there must be a cell.</param>
    public static List<GridPos> Read(ReadOnlySpan<byte> file, bool isStrict = true)
    {
        if (file.Length < HeaderSize || isStrict && BinaryPrimitives.ReadDoubleLittleEndian(file) != Marker)
            throw new InvalidDataException("not a grid file");
        var count = BinaryPrimitives.ReadInt32LittleEndian(file[8..]);
        if (count < (isStrict ? 1 : 0) || file.Length < HeaderSize + (long)count * CellSize)
            throw new InvalidDataException($"{count} cells announced in {file.Length} bytes");
        var cells = new List<GridPos>(count);
        int minX = short.MaxValue, minY = short.MaxValue, maxX = short.MinValue, maxY = short.MinValue;
        for (var rest = file.Slice(HeaderSize, count * CellSize); rest.Length > 0; rest = rest[CellSize..])
        {
            var cell = new GridPos(BinaryPrimitives.ReadInt32LittleEndian(rest), BinaryPrimitives.ReadInt32LittleEndian(rest[4..]));
            cells.Add(cell);
            (minX, minY) = (Math.Min(minX, cell.x), Math.Min(minY, cell.y));
            (maxX, maxY) = (Math.Max(maxX, cell.x), Math.Max(maxY, cell.y));
        }
        // Two cells far apart would make a grid of gigabytes.
        if ((long)(maxX - minX) * (maxY - minY) > MostCells)
            throw new InvalidDataException($"cells spread over {maxX - minX + 1} by {maxY - minY + 1}");
        return cells;
    }
}
