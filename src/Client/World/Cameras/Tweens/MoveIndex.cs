namespace CustomTween;

/// <summary>Which parts of a camera move to play.</summary>
public enum MoveIndex
{
    Part1 = 0,
    Part2 = 1,
    Part3 = 2,
    All = 3,
}
