/*
 * Makes the states that only a monster can have. It is the last step of FsmStateFactory, so a null
 * from here leads to the warning and no state is added.
 */
namespace ZoneServerLib;

public partial class FsmManager
{
    FsmBaseState? CreateMonsterState(FsmStateType type) => owner is not Monster monster ? null : type switch
    {
        FsmStateType.MONSTER_BORN => new FsmMonsterBorn(monster),
        FsmStateType.MONSTER_ATTACK => new FsmMonsterAttackState(monster),
        FsmStateType.MONSTER_SEARCH => new FsmMonsterSearchState(monster),
        FsmStateType.MONSTER_RETURN => new FsmMonsterReturnState(monster),
        FsmStateType.MONSTER_FOLLOW => new FsmMonsterFollow(monster),
        FsmStateType.MONSTER_SURROUND => new FsmMonsterSurroundState(monster),
        _ => null,
    };
}
