/*
 * Plays the idle animation and ends after the given seconds, or stays until another state is asked
 * for.
 */
using System.Globalization;

namespace BattleClientLib;

/// <summary>Stands, for the seconds that the start parameter names or for good.</summary>
public class FsmIdleState(Actor owner) : FsmBaseState(owner, FsmStateType.IDLE)
{
    float idleTime;
    bool forever;

    public override void Start(FsmStateType previous)
    {
        var inBarrack = owner.Info is PlayerInfo { isBarrackMode: true };
        if (owner.IsMyActor && !inBarrack) SoundManager.Inst.PlayCue(MapManager.Inst.GetCurZoneCueName()?.Replace("run", "stop"));
        owner.PlayIdleAnim(!inBarrack);
        // Going through text accepts numbers and strings alike, and the invariant culture writes
        // 0.5 with a point. What can't be parsed means for good.
        forever = startParam == null || !Parse.TryFloat(Convert.ToString(startParam, CultureInfo.InvariantCulture), out idleTime);
    }

    public override void Update(float deltaTime)
    {
        if (forever) return;
        elapsedTime += deltaTime;
        if (elapsedTime >= idleTime) isEnd = true;
    }
}
