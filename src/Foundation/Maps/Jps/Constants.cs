namespace CommonUtility.Jps;

public static class Constants
{
    /// <summary>Cells in one byte of the grid.</summary>
    public const int DBWORD_BITS = 8;
    public const int DBWORD_BITS_MASK = 7;
    public const int LOG2_DBWORD_BITS = 3;

    /// <summary>Costs in hundredths of a cell: a straight and a diagonal step.</summary>
    public const int ONE = 100;
    public const int ROOT_TWO = 141;

    /// <summary>Stands for "no cell" among ids, for "not reached" among costs.</summary>
    public const int INF = int.MaxValue;
}
