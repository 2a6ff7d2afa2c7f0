namespace DataProperty;

/// <summary>The text that rows were found in.</summary>
/// <remarks>PERF: most rows of a large table are never read, so a row takes its values from here when it first is.</remarks>
abstract class RowSource
{
    public abstract void Fill(Data row, int place);

    public abstract string? NameAt(int place);
}
