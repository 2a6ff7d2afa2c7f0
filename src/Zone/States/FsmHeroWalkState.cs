/*
 * Goes from one random place near the owner to the next until it arrives within walking distance,
 * then asks for HERO_IDLE. A possible attack is checked at every update, while transmit and follow
 * are checked only when OwnerTick is over.
 */
namespace ZoneServerLib;

/// <summary>Wanders near the owner.</summary>
public class FsmHeroWalkState(Hero hero) : FsmHeroState(hero, FsmStateType.HERO_WALK)
{
    protected override void Start(FsmStateType prevState)
    {
        MoveTo(NextWalkPosition());
        // CanAttack holds only in a battle field, so GoToNextState stops the way just begun.
        if (CanAttack()) GoToNextState(FsmStateType.HERO_ATTACK);
    }

    protected override void Update(float dt)
    {
        var arrived = hero.OnMove(dt);
        if (CanAttack())
        {
            GoToNextState(FsmStateType.HERO_ATTACK);
            return;
        }
        if (Tick(dt, OwnerTick))
        {
            if (!hero.InBattleField() && !hero.InTransmitDis())
            {
                GoToNextState(FsmStateType.HERO_TRANSMIT);
                return;
            }
            if (hero.Owner.IsMoving && !hero.InFollowDis() && !hero.InDungeon)
            {
                GoToNextState(FsmStateType.HERO_FOLLOW);
                return;
            }
        }
        if (!arrived) return;
        if (hero.InWalkDis()) GoToNextState(FsmStateType.HERO_IDLE);
        else
            MoveTo(NextWalkPosition());
    }

    protected override void GoToNextState(FsmStateType state)
    {
        // Outside a battle field a hero still on its way is not stopped; the follow state sets a
        // way of its own when it starts.
        if (!hero.IsMoving || hero.InBattleField()) StopMoving();
        base.GoToNextState(state);
    }

    Vec2 NextWalkPosition() => hero.FindWalkablePos(hero.Owner.Position, hero.WalkRange) ?? hero.Owner.Position.Clone();
}
