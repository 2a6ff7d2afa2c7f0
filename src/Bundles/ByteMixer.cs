namespace HotFix;

/// <summary>Hides table texts from a casual look; no protection. The tools that write them use the same pattern.</summary>
static class ByteMixer
{
    // Which bytes of a block are turned over.
    static readonly bool[] pattern = [true, false, true, true, false, true, false, false];

    public static byte[]? Mix(byte[]? source)
    {
        if (source == null) return null;
        var mixed = new byte[source.Length];
        // The last block counts as rest, even when it is whole.
        var rest = source.Length == 0 ? 0 : (source.Length - 1) / pattern.Length * pattern.Length;
        for (var i = 0; i < source.Length; i++)
            mixed[i] = i >= rest || pattern[i % pattern.Length] ? (byte)~source[i] : source[i];
        return mixed;
    }
}
