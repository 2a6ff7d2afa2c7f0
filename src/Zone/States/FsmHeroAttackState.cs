/*
 * Hands the base attack state the hero's types for attack, surround and idle.
 */
namespace ZoneServerLib;

public class FsmHeroAttackState(Hero hero)
    : FsmAttackState(hero, FsmStateType.HERO_ATTACK, FsmStateType.HERO_SURROUND, FsmStateType.HERO_IDLE);
