namespace BattleClientLib;

/// <summary>What an actor does on the screen. The simulation counts its own states differently.</summary>
public enum FsmStateType
{
    BASE = 0,
    IDLE = 1,
    RUN = 2,
    SKILL = 3,
    CHASE = 4,
    DEAD = 5,
    WAIT = 6,
    RISE = 7,
    FALL = 8,
    COLLECT = 9,
    MONSTER_ATTACK = 10,
    MONSTER_SEARCH = 11,
    MONSTER_RETURN = 12,
    PET_WALK = 13,
    PET_TRANSMIT = 14,
    PET_FOLLOW = 15,
    HERO_WALK = 16,
    HERO_TRANSMIT = 17,
    HERO_FOLLOW = 18,
    MONSTER_BORN = 19,
    PC_BORN = 20,
    PC_POSE = 21,
    REAL_BODY_RESET_CLIENT = 22,
    PLAYER_WALK_STRAIGHT_CLIENT = 23,
    PC_TRANFOR = 24,
    RUN_IN_BATTLE = 25,
    NPC_MONSTER_BORN = 26,
    NPC_FOLLOW_CLIENT = 27,
}
