namespace ServerModels;

/// <summary>The price of a soul ring's break-through.</summary>
public class SoulRingBreakModel
{
    public int Level { get; set; }
    public int BreathCost { get; set; }
    public int GoldCost { get; set; }
}
