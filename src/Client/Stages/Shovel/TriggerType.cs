/// <summary>What stands on the strip of the shovel game.</summary>
public enum TriggerType
{
    Barrier = 0,
    Reward = 1,
    End = 2,
}
