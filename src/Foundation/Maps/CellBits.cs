using System.Numerics;

namespace CommonUtility;

/// <summary>Lines of cells, one bit each, set where one can walk. Scans look at 64 cells at a time.</summary>
/// <remarks>Every line needs a blocked cell at both ends, and no scan may run along the first or the last line: there are no tests of bounds.</remarks>
sealed class CellBits
{
    readonly int stride;
    readonly ulong[] free;

    // Where a scan up or down the line ends: at a blocked cell, and at one behind which a way opens to the side.
    readonly ulong[] stopsUp;
    readonly ulong[] stopsDown;

    public CellBits(int length, int lines)
    {
        stride = length / 64 + 1;
        // One word to spare at both ends: a way opens at the next cell, which may be in the next word.
        free = new ulong[stride * lines + 2];
        stopsUp = new ulong[free.Length];
        stopsDown = new ulong[free.Length];
    }

    public bool this[int line, int position] => (free[1 + line * stride + (position >> 6)] >> position & 1) != 0;

    public void SetFree(int line, int position) => free[1 + line * stride + (position >> 6)] |= 1UL << position;

    /// <summary>Prepares the scans, once all free cells are set.</summary>
    public void Seal()
    {
        for (var i = 1 + stride; i < free.Length - 1 - stride; i++)
        {
            int left = i - stride, right = i + stride;
            stopsUp[i] = ~free[i]
                | ~free[left] & (free[left] >> 1 | free[left + 1] << 63)
                | ~free[right] & (free[right] >> 1 | free[right + 1] << 63);
            stopsDown[i] = ~free[i]
                | ~free[left] & (free[left] << 1 | free[left - 1] >> 63)
                | ~free[right] & (free[right] << 1 | free[right - 1] >> 63);
        }
    }

    /// <summary>Walks up the line from behind <paramref name="from"/>: the first cell that opens a new way, or the goal; -1 for a dead end.</summary>
    /// <param name="goal">Position of the goal if it is on this line, else -1.</param>
    public int JumpUp(int line, int from, int goal)
    {
        int start = 1 + line * stride, word = start + (++from >> 6);
        var stops = stopsUp[word] & ulong.MaxValue << from;
        while (stops == 0)
            stops = stopsUp[++word];
        var position = (word - start << 6) + BitOperations.TrailingZeroCount(stops);
        if (goal >= from && goal <= position) return goal;
        return (free[word] >> position & 1) != 0 ? position : -1;
    }

    /// <summary>The same down the line.</summary>
    public int JumpDown(int line, int from, int goal)
    {
        int start = 1 + line * stride, word = start + (--from >> 6);
        var stops = stopsDown[word] & ulong.MaxValue >> 63 - (from & 63);
        while (stops == 0)
            stops = stopsDown[--word];
        var position = (word - start << 6) + BitOperations.Log2(stops);
        if (goal <= from && goal >= position) return goal;
        return (free[word] >> position & 1) != 0 ? position : -1;
    }
}
