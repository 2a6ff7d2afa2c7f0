/*
 * Walks to where the owner stood and chooses a new way once the owner has moved on. Each update
 * moves first and lets a possible attack go before the rest. The distances to the owner are looked
 * at only when OwnerTick is over.
 */
namespace ZoneServerLib;

/// <summary>Catches up with an owner that runs away.</summary>
public class FsmHeroFollowState(Hero hero) : FsmHeroState(hero, FsmStateType.HERO_FOLLOW)
{
    // Where the owner was when the way was chosen.
    Vec2 dest = Vec2.zero;

    protected override void Start(FsmStateType prevState) => StartFollowing();

    protected override void Update(float dt)
    {
        hero.OnMove(dt);
        if (CanAttack())
        {
            GoToNextState(FsmStateType.HERO_ATTACK);
            return;
        }
        if (!Tick(dt, OwnerTick)) return;
        if (!hero.InBattleField() && !hero.InTransmitDis()) GoToNextState(FsmStateType.HERO_TRANSMIT);
        else if (!hero.Owner.IsMoving || hero.InFollowDis())
            GoToNextState(hero.InBattleField() ? FsmStateType.HERO_IDLE : FsmStateType.HERO_WALK);
        else if (!Vec2.VeryClose(dest, hero.Owner.Position)) StartFollowing();
    }

    protected override void GoToNextState(FsmStateType state)
    {
        // Stopped and announced before the state ends, as an ended state gets no more updates to
        // move in.
        if (hero.IsMoving) StopMoving();
        base.GoToNextState(state);
    }

    void StartFollowing()
    {
        // A copy keeps the old place, so that Update can compare it with the owner's present one.
        dest = hero.Owner.Position.Clone();
        MoveTo(dest);
    }
}
