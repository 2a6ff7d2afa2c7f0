namespace ServerModels;

/// <summary>The levels that open a place for a soul ring.</summary>
public class SoulRingSlotUnlockModel
{
    public int Slot { get; set; }
    public int Level { get; set; }
    public int AwakeLevel { get; set; }
}
