namespace ZoneServerLib;

/// <summary>News of a walk, which the client gets when the monsters ahead are born.</summary>
class MonsterGeneratedWalk(MSG_ZGC_MONSTER_GENERATED_WALK record, float waitTime)
{
    public MSG_ZGC_MONSTER_GENERATED_WALK Record { get; } = record;

    /// <summary>Seconds.</summary>
    public float WaitTime { get; set; } = waitTime;
    public bool Synced { get; set; }
}
