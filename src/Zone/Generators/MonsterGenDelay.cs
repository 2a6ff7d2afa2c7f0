namespace ZoneServerLib;

/// <summary>A wave that waits for its time.</summary>
public class MonsterGenDelay
{
    public int Count { get; set; }

    /// <summary>Seconds left.</summary>
    public float Delay { get; set; }
}
