namespace ServerModels;

/// <summary>The price of one level of a soul ring.</summary>
public class SoulRingEnhanceModel
{
    public int Level { get; set; }
    public int DustCost { get; set; }
    public int GoldCost { get; set; }
}
