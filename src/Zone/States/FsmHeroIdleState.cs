using System.Globalization;

namespace ZoneServerLib;

/// <summary>Stands by: in a dungeon until there is a target, outside until the owner leaves.</summary>
public class FsmHeroIdleState(Hero hero) : FsmHeroState(hero, FsmStateType.HERO_IDLE)
{
    const float DefaultIdleTime = 60.5f;

    // Seconds, after which the time is counted anew.
    float idleTime = 4.5f;

    protected override void Start(FsmStateType prevState)
    {
        if (!Parse.TryFloat(Convert.ToString(startParam, CultureInfo.InvariantCulture), out idleTime))
            idleTime = DefaultIdleTime;
    }

    protected override void Update(float dt)
    {
        if (hero.IsHeroStopFight) return;
        if (CanAttack())
        {
            GoToNextState(FsmStateType.HERO_ATTACK);
            return;
        }
        elapsedTime += dt;
        if (hero.InDungeon) return;
        if (!hero.InTransmitDis()) GoToNextState(FsmStateType.HERO_TRANSMIT);
        else if (!hero.InFollowDis()) GoToNextState(FsmStateType.HERO_FOLLOW);
        else if (elapsedTime >= idleTime) elapsedTime = 0;
    }
}
