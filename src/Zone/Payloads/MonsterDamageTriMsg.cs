namespace ZoneServerLib;

/// <summary>A monster lost hit points; raised on the map.</summary>
public sealed class MonsterDamageTriMsg
{
    /// <summary>The id of the monster's model, not of its generator.</summary>
    public int MonsterId { get; set; }
    public long Damage { get; set; }
}
