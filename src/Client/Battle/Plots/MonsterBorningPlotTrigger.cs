/*
 * Listens for MONSTER_BORNING_COMPLETE from its construction until Dispose, and triggers when the
 * id sent along equals the one in its parameters.
 */
using CustomEventSystem;

namespace Battle;

/// <summary>Goes off each time a monster of one kind has appeared.</summary>
public class MonsterBorningPlotTrigger : BasePlotTrigger
{
    readonly int monsterId;

    public MonsterBorningPlotTrigger(Data row) : base(row)
    {
        monsterId = Parse.ToInt(triggerParams);
        EventManager.AddListener(EventConst.MONSTER_BORNING_COMPLETE, OnMonsterBorningComplete);
    }

    public override void Dispose() => EventManager.RemoveListener(EventConst.MONSTER_BORNING_COMPLETE, OnMonsterBorningComplete);

    void OnMonsterBorningComplete(object? param)
    {
        // Does not ask isFinish, so a second such monster triggers again.
        if (param is int id && id == monsterId) Trigger();
    }
}
