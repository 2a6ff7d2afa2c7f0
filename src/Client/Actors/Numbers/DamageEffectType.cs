namespace Engine;

/// <summary>Kinds of floating numbers: ENEMY for monsters, PLAYER for every other fighter.</summary>
public enum DamageEffectType
{
    NONE = 0,
    PLAYER_HURT = 1,
    PLAYER_MISS = 2,
    PLAYER_CRI = 3,
    PLAYER_IMMUNE = 4,
    PLAYER_ADD_HP = 5,
    ENEMY_HURT = 6,
    ENEMY_MISS = 7,
    ENEMY_CRI = 8,
    ENEMY_IMMUNE = 9,
    ENEMY_ADD_HP = 10,
    PLAYER_BLEED = 11,
    PLAYER_BURN = 12,
    PLAYER_POISON = 13,
    ENEMY_BLEED = 14,
    ENEMY_BURN = 15,
    ENEMY_POISON = 16,
    UPDATENATURE = 17,
    UPDATEENERGY = 18,
    BUFF = 19,
}
