namespace ZoneServerLib;

/// <summary>Walks home, forgets everybody and heals; it fights again when both are done.</summary>
public class FsmMonsterReturnState(Monster monster) : FsmBaseState(monster, FsmStateType.MONSTER_RETURN)
{
    // The share of the maximum healed each time, and the seconds between.
    const float recoverRate = 0.3f;
    const float recoverTick = 2;

    protected new readonly Monster monster = monster;
    bool arrived;

    protected override void Start(FsmStateType prevState)
    {
        arrived = false;
        monster.HateManager?.ClearAllHates();
        monster.SetDestination(HomePosition(), MoveType.COMMON);
        monster.OnMoveStart(1);
        monster.BroadCastMove();
    }

    protected override void Update(float dt)
    {
        if (Tick(dt, recoverTick) && !monster.FullHp())
            monster.UpdateHp(DamageType.Cure, (long)(monster.GetMaxHp() * recoverRate), monster);
        if (!arrived) arrived = monster.OnMove(dt);
        if (arrived && monster.FullHp()) isEnd = true;
    }

    Vec2 HomePosition() => monster.GenCenter;
}
