namespace CommonUtility;

/// <summary>A cell of a walk grid: the unit square around that point of the ground.</summary>
public readonly record struct GridPos(short x, short y)
{
    /// <summary>Keeps the low 16 bits, as grid files and paths do.</summary>
    public GridPos(int x, int y) : this((short)x, (short)y) { }
}
