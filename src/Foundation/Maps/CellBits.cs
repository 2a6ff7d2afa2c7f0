using System.Numerics;

namespace CommonUtility;

/// <summary>Lines of cells, one bit each, set where one can walk; scans 64 cells at a time for the jump point search.</summary>
/// <remarks>Every line needs a blocked cell at both ends, and the first and last line must be blocked: scans test no bounds.</remarks>
sealed class CellBits(int length, int lines)
{
    readonly int stride = length / 64 + 1;
    // One word to spare at both ends: scans also look at the bit before and behind a word.
    readonly ulong[] words = new ulong[(length / 64 + 1) * lines + 2];

    public bool this[int line, int position]
    {
        get => (words[1 + line * stride + (position >> 6)] >> position & 1) != 0;
        set
        {
            ref var word = ref words[1 + line * stride + (position >> 6)];
            word = value ? word | 1UL << position : word & ~(1UL << position);
        }
    }

    /// <summary>Walks up the line from behind <paramref name="from"/>: the first cell that opens a new way, or the goal; -1 for a dead end.</summary>
    /// <param name="goal">Position of the goal if it is on this line, else -1.</param>
    public int JumpUp(int line, int from, int goal)
    {
        int start = 1 + line * stride, word = start + (++from >> 6);
        var mask = ulong.MaxValue << from;
        while (true)
        {
            ulong own = words[word], left = words[word - stride], right = words[word + stride];
            var opens = ~left & (left >> 1 | words[word - stride + 1] << 63) | ~right & (right >> 1 | words[word + stride + 1] << 63);
            var stop = (~own | opens) & mask;
            if (stop != 0)
            {
                var bit = BitOperations.TrailingZeroCount(stop);
                var position = (word - start << 6) + bit;
                if (goal >= from && goal <= position)
                    return goal;
                return (own >> bit & 1) != 0 ? position : -1;
            }
            mask = ulong.MaxValue;
            word++;
        }
    }

    /// <summary>The same down the line.</summary>
    public int JumpDown(int line, int from, int goal)
    {
        int start = 1 + line * stride, word = start + (--from >> 6);
        var mask = ulong.MaxValue >> (63 - (from & 63));
        while (true)
        {
            ulong own = words[word], left = words[word - stride], right = words[word + stride];
            var opens = ~left & (left << 1 | words[word - stride - 1] >> 63) | ~right & (right << 1 | words[word + stride - 1] >> 63);
            var stop = (~own | opens) & mask;
            if (stop != 0)
            {
                var bit = BitOperations.Log2(stop);
                var position = (word - start << 6) + bit;
                if (goal <= from && goal >= position)
                    return goal;
                return (own >> bit & 1) != 0 ? position : -1;
            }
            mask = ulong.MaxValue;
            word--;
        }
    }
}
