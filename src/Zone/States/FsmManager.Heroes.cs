/*
 * Makes the states that only a hero can have; for another owner, or a type not listed, the null
 * lets FsmStateFactory go on to the monster types.
 */
namespace ZoneServerLib;

public partial class FsmManager
{
    /// <summary>
    /// SetNextFsmStateType refuses a type that was never added, so a new hero state needs its line
    /// here.
    /// </summary>
    FsmBaseState? CreateHeroState(FsmStateType type) => owner is not Hero hero ? null : type switch
    {
        FsmStateType.HERO_WALK => new FsmHeroWalkState(hero),
        FsmStateType.HERO_TRANSMIT => new FsmHeroTransmitState(hero),
        FsmStateType.HERO_FOLLOW => new FsmHeroFollowState(hero),
        FsmStateType.HERO_IDLE => new FsmHeroIdleState(hero),
        FsmStateType.HERO_ATTACK => new FsmHeroAttackState(hero),
        FsmStateType.HERO_SURROUND => new FsmHeroSurroundState(hero),
        FsmStateType.HERO_WALK_STRAIGHT => new FsmHeroWalkStraightState(hero),
        _ => null,
    };
}
