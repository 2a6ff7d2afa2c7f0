namespace ZoneServerLib;

/// <summary>What a hero does near its owner.</summary>
public abstract class FsmHeroState(Hero hero, FsmStateType type) : FsmBaseState(hero, type)
{
    /// <summary>Seconds between two looks at the owner.</summary>
    protected const float OwnerTick = 0.5f;

    protected new readonly Hero hero = hero;

    /// <summary>In a fight a ready skill with a target goes before everything else.</summary>
    protected bool CanAttack() => hero.InBattleField() && hero.FindTarget();

    protected void MoveTo(Vec2 dest)
    {
        hero.SetDestination(dest, MoveType.COMMON);
        hero.OnMoveStart(1);
        hero.BroadCastMove();
    }

    protected void StopMoving()
    {
        hero.OnMoveStop();
        hero.BroadCastStop();
    }
}
