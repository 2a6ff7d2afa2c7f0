using System;
using System.Buffers.Binary;
using System.Collections.Generic;

namespace CommonUtility.Jps;

/// <summary>Which cells of a map are free, one bit each, in rows with blocked cells around them.</summary>
/// <remarks>A cell is named by its padded id: the index of its bit.</remarks>
public class GridMap
{
    const int paddedRowsBeforeFirstRow = 3;
    const int paddedRowsAfterLastRow = 3;

    // Bytes before and behind the grid that stay 0: the windows of small grids reach beyond its ends.
    const int Guard = 8;

    readonly NativeMap nativeMap;
    readonly int dbWidth;
    readonly int dbHeight;
    readonly int dbSize;
    readonly int maxDbIndex;
    readonly byte[] db;
    readonly int paddedWidth;
    readonly int paddedHeight;
    readonly int paddingPerRow;

    public GridMap(int minX, int maxX, int minY, int maxY) : this(new NativeMap(minX, maxX, minY, maxY)) { }

    /// <summary>The same bounds, but every cell blocked.</summary>
    public GridMap(GridMap other) : this(new NativeMap(other.nativeMap)) { }

    GridMap(NativeMap bounds)
    {
        nativeMap = bounds;
        // Always a column to spare, so that every run of free cells ends within its row.
        dbWidth = bounds.Width / Constants.DBWORD_BITS + 1;
        dbHeight = bounds.Height + paddedRowsBeforeFirstRow + paddedRowsAfterLastRow;
        dbSize = dbWidth * dbHeight;
        maxDbIndex = dbSize - 1;
        db = new byte[Guard + dbSize + Guard];
        paddedWidth = dbWidth * Constants.DBWORD_BITS;
        paddedHeight = dbHeight;
        paddingPerRow = paddedWidth - bounds.Width;
    }

    int FirstId => paddedRowsBeforeFirstRow * paddedWidth;

    public int NativeMapWidth() => nativeMap.Width;
    public int NativeMapHeight() => nativeMap.Height;
    public int PaddedMapWidth() => paddedWidth;
    public int PaddedMapHeight() => paddedHeight;

    public bool Contains(int geoX, int geoY) => nativeMap.Contains(geoX, geoY);

    public void InitWalkables(IEnumerable<(int x, int y)> walkableList)
    {
        foreach (var (x, y) in walkableList)
            SetLabel(GeoToPaddedId(x, y), 1);
    }

    public void SetAllWalkable() => db.AsSpan(Guard, dbSize).Fill(255);

    public int ToPaddedId(int unpaddedX, int unpaddedY) => ToPaddedId(unpaddedX + unpaddedY * nativeMap.Width);

    public int ToPaddedId(int unpaddedId) => unpaddedId + FirstId + unpaddedId / nativeMap.Width * paddingPerRow;

    public int GeoToPaddedId(int geoX, int geoY)
    {
        var (x, y) = nativeMap.ToUnpadded_X_Y(geoX, geoY);
        return ToPaddedId(x, y);
    }

    public (int x, int y) PaddedIdToGeo(int paddedId)
    {
        var (x, y) = ToUnpadded_X_Y(paddedId);
        return nativeMap.ToGeo_X_Y(x, y);
    }

    public (int x, int y) ToGeo_X_Y(int paddedId) => PaddedIdToGeo(paddedId);

    public (int x, int y) ToUnpadded_X_Y(int paddedId)
    {
        var (row, column) = Math.DivRem(paddedId - FirstId, paddedWidth);
        return (column, row);
    }

    public (int x, int y) ToPadded_X_Y(int paddedId) => (paddedId % paddedWidth, paddedId / paddedWidth);

    public void SetLabel(int paddedId, int label)
    {
        var bit = paddedId & Constants.DBWORD_BITS_MASK;
        SetMultiLabel(paddedId >> Constants.LOG2_DBWORD_BITS, bit, bit, label);
    }

    public bool GetLabel(int paddedId)
    {
        var index = paddedId >> Constants.LOG2_DBWORD_BITS;
        return (uint)index <= (uint)maxDbIndex && (db[Guard + index] >> (paddedId & Constants.DBWORD_BITS_MASK) & 1) != 0;
    }

    /// <summary>Labels the bits from <paramref name="startBit"/> to <paramref name="endBit"/> of one byte.</summary>
    public void SetMultiLabel(int dbIndex, int startBit, int endBit, int label)
    {
        if (endBit < startBit || (uint)dbIndex > (uint)maxDbIndex) return;
        var bits = (byte)(255 >> 7 - endBit + startBit << startBit);
        ref var cells = ref db[Guard + dbIndex];
        cells = (byte)(label == 1 ? cells | bits : cells & ~bits);
    }

    /// <summary>Labels the square of side 2r + 1 around a cell. It is not clipped: near the edge it runs on into the next row.</summary>
    public void SetDynamicWalkable(int centerPaddedId, int r, int walkable)
    {
        var corner = centerPaddedId - r - r * paddedWidth;
        if (corner < 1 || r < 0) return;
        for (var row = 0; row <= 2 * r; row++)
        {
            int first = corner + row * paddedWidth, last = first + 2 * r;
            int firstByte = first >> Constants.LOG2_DBWORD_BITS, lastByte = last >> Constants.LOG2_DBWORD_BITS;
            for (var index = firstByte; index <= lastByte; index++)
                SetMultiLabel(index,
                    index == firstByte ? first & Constants.DBWORD_BITS_MASK : 0,
                    index == lastByte ? last & Constants.DBWORD_BITS_MASK : Constants.DBWORD_BITS_MASK, walkable);
        }
    }

    /// <summary>The cell and its eight neighbours: a byte a row from the north, in it a bit a column from the west.</summary>
    public uint GetNeighbours(int paddedId)
    {
        int index = (paddedId >> Constants.LOG2_DBWORD_BITS) - 1, shift = (paddedId & Constants.DBWORD_BITS_MASK) + 7;
        return Three(index - dbWidth, shift) | Three(index, shift) << 8 | Three(index + dbWidth, shift) << 16;
    }

    uint Three(int index, int shift) => (uint)(Window(index) >> shift) & 7;

    /// <summary>The rows above, at and below the cell: bit k is the cell k columns to the east.</summary>
    public (uint above, uint own, uint below) GetNeighbours_32Bit(int paddedId)
    {
        int index = paddedId >> Constants.LOG2_DBWORD_BITS, shift = paddedId & Constants.DBWORD_BITS_MASK;
        return Runs(index, shift);
    }

    /// <summary>The same rows to the west: bit 31 is the column of the cell, bit 31 - k the one k columns to the west.</summary>
    public (uint above, uint own, uint below) GetNeighbours_Upper32Bit(int paddedId)
    {
        int index = (paddedId >> Constants.LOG2_DBWORD_BITS) - 4, shift = (paddedId & Constants.DBWORD_BITS_MASK) + 1;
        return Runs(index, shift);
    }

    (uint, uint, uint) Runs(int index, int shift) =>
        ((uint)(Window(index - dbWidth) >> shift), (uint)(Window(index) >> shift), (uint)(Window(index + dbWidth) >> shift));

    // Eight bytes from there on; what lies outside the grid counts as blocked.
    ulong Window(int index) => (uint)(index + Guard) <= (uint)(dbSize + Guard)
        ? BinaryPrimitives.ReadUInt64LittleEndian(db.AsSpan(index + Guard))
        : 0;

    /// <summary>The same cell in the grid turned by a quarter, in which north is east.</summary>
    public int MapToRMapPaddedId(int paddedId, GridMap? rMap)
    {
        if (rMap == null || paddedId == Constants.INF) return paddedId;
        var (x, y) = ToUnpadded_X_Y(paddedId);
        return rMap.ToPaddedId(nativeMap.Height - 1 - y, x);
    }

    /// <summary>The way back from the turned grid.</summary>
    public int RMapToMapPaddedId(int paddedId, GridMap rMap)
    {
        if (paddedId == Constants.INF) return paddedId;
        var (x, y) = rMap.ToUnpadded_X_Y(paddedId);
        return ToPaddedId(y, nativeMap.Height - 1 - x);
    }

    /// <summary>An empty grid with the turned bounds; the cells are not copied.</summary>
    public static GridMap CreateRMap(GridMap map) =>
        new(0, map.nativeMap.Height - 1, 0, map.nativeMap.Width - 1);
}
