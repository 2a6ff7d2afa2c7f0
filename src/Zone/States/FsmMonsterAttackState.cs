/*
 * Hands the base attack state the monster's types for attack, surround and search, and its return
 * check.
 */
namespace ZoneServerLib;

public class FsmMonsterAttackState(Monster monster)
    : FsmAttackState(monster, FsmStateType.MONSTER_ATTACK, FsmStateType.MONSTER_SURROUND, FsmStateType.MONSTER_SEARCH)
{
    protected new readonly Monster monster = monster;

    protected override bool CheckReturn() => monster.CheckReturn();
}
