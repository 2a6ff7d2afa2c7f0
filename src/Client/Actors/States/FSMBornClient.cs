/*
 * Plays a monster's birth clip, holds the state for the seconds that its model gives, then rests
 * and ends.
 */
namespace BattleClientLib;

/// <summary>The birth of a monster.</summary>
public class FSMBornClient(Actor owner, float bornTime) : FsmBaseState(owner, FsmStateType.MONSTER_BORN)
{
    // Seconds left.
    float bornTime = bornTime;

    public override void Start(FsmStateType previous)
    {
        // Zero without a monster or a model, so the first update already ends the state.
        bornTime = monster.OrNull()?.MonsterModel?.BornTime ?? 0;
        owner.PlayAnimDelay(owner.HasAnim("born") ? "born" : "astd", 0, owner.ActorBornStart, RestUnlessEnded, null);
    }

    public override void Update(float deltaTime)
    {
        bornTime -= deltaTime;
        if (bornTime > 0) return;
        isEnd = true;
        owner.PlayIdleAnim(true);
    }

    public override void End(FsmStateType nextType) => owner.Info.SetBorning(false);
}
