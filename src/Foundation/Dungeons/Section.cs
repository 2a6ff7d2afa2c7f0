namespace ServerModels;

/// <summary>A range of integers with both ends included.</summary>
public class Section
{
    public int Begin;
    public int End;

    public bool InSection(int value) => Begin <= value && value <= End;

    public bool Equals(Section? other) => other != null && Begin == other.Begin && End == other.End;
}
