namespace ZoneServerLib;

public enum BattleDataType
{
    /// <summary>Damage dealt.</summary>
    Hurt = 1,

    /// <summary>Damage taken.</summary>
    Damage = 2,
    Cure = 3,
}
