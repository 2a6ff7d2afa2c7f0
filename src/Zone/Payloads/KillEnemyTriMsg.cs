namespace ZoneServerLib;

/// <summary>A fighter killed another one.</summary>
public sealed class KillEnemyTriMsg(
    int killerInstanceId, int skillId, int deadInstanceId, bool critical, DamageType type, object? param)
{
    public readonly int KillerInstanceId = killerInstanceId;

    /// <summary>0 when no skill hit killed, but damage over time and the like.</summary>
    public readonly int SkillId = skillId;
    public readonly int DeadInstanceId = deadInstanceId;
    public readonly bool Critical = critical;
    public readonly DamageType DamageType = type;

    /// <summary>The id of the buff that killed, if one did.</summary>
    public readonly object? Param = param;
}
