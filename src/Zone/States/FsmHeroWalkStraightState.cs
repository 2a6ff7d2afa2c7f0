/*
 * Makes one move by Item1 of the parameter, counted from where the hero stands at the start, and
 * asks for HERO_ATTACK on arrival. Any other parameter asks for the attack at once, without a
 * step.
 */
namespace ZoneServerLib;

/// <summary>Walks by the offset that its parameter gives, whatever stands there.</summary>
public class FsmHeroWalkStraightState(Hero hero) : FsmHeroState(hero, FsmStateType.HERO_WALK_STRAIGHT)
{
    protected override void Start(FsmStateType prevState)
    {
        if (startParam is CShapeCustomExtend.Tuple<Vec2, int> param) MoveTo(hero.Position + param.Item1);
        else
            GoToNextState(FsmStateType.HERO_ATTACK);
    }

    protected override void Update(float dt)
    {
        if (hero.OnMove(dt)) GoToNextState(FsmStateType.HERO_ATTACK);
    }

    protected override void GoToNextState(FsmStateType state)
    {
        if (hero.InBattleField()) hero.OnMoveStop();
        base.GoToNextState(state);
    }
}
