namespace ServerModels;

/// <summary>A worn ring whose effect its hero takes into battle.</summary>
public class BattleSoulRingInfo(int pos, int level, int year, int specId)
{
    public int Pos { get; set; } = pos;
    public int Level { get; set; } = level;

    /// <summary>Its age.</summary>
    public int Year { get; set; } = year;
    public int SpecId { get; set; } = specId;
}
