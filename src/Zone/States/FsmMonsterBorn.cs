/*
 * Counts the time since the start and, at BornTime, dispatches the completion with the model id
 * and ends. Borning is cleared only in End, which the manager calls when another state takes over,
 * even if that cuts the birth short.
 */
namespace ZoneServerLib;

/// <summary>A monster appears; until it is born nobody aims at it.</summary>
public class FsmMonsterBorn(Monster monster) : FsmBaseState(monster, FsmStateType.MONSTER_BORN)
{
    protected new readonly Monster monster = monster;

    // Seconds.
    readonly float bornTime = monster.MonsterModel.BornTime;

    /// <returns>Seconds until it is born.</returns>
    public float GetBornTime()
    {
        // With a bornTime of 3 and 1.2 elapsed, 1.8 is left; from 3 on the result is 0, never
        // negative.
        var left = bornTime - elapsedTime;
        if (left > 0) return left;
        Log.Warn("monster {0} fsm born get born time error : time is {1}", monster.MonsterModel.Id, left);
        isEnd = true;
        return 0;
    }

    protected override void Update(float dt)
    {
        elapsedTime += dt;
        if (elapsedTime < bornTime) return;
        ZoneHost.Inst.Dispatch("MONSTER_BORNING_COMPLETE", monster.MonsterModel.Id);
        isEnd = true;
    }

    protected override void End(FsmStateType nextState)
    {
        monster.Borning = false;
        base.End(nextState);
    }
}
