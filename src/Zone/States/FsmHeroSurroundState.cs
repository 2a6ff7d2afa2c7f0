/*
 * Supplies the surround state with the hero's collision test, made at the wanted destination, and
 * with another place from GetNonCollisionPos when one is needed.
 */
namespace ZoneServerLib;

public class FsmHeroSurroundState(Hero hero) : FsmSurroundState(hero, FsmStateType.HERO_SURROUND, FsmStateType.HERO_IDLE)
{
    protected new readonly Hero hero = hero;

    protected override bool Collides(FieldObject target, Vec2 dest) => hero.CheckCollision(target, dest);

    protected override Vec2 FindSpot(FieldObject target, Vec2 dest, Skill skill) =>
        hero.GetNonCollisionPos(target, dest, skill.SkillModel.SkillPosRange, DeltaLength).Item2;
}
