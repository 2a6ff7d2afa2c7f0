using CustomEventSystem;

namespace Battle;

/// <summary>Goes off when a fighter's hit points fall to a share, and may end the battle after its dialog.</summary>
/// <remarks>Parameters: card of the fighter (1 for the player), percentage and, if any, the result, separated by commas.</remarks>
public class HpLessPlotTrigger : BasePlotTrigger
{
    const int PlayerCard = 1;

    readonly int targetBaseId;
    readonly float hpLess;
    readonly DungeonResult? result;
    Actor? target;

    public HpLessPlotTrigger(Data row) : base(row)
    {
        var parts = triggerParams.Split(',');
        (targetBaseId, hpLess) = (Parse.ToInt(parts[0]), Parse.Float(parts[1]) / 100);
        if (parts.Length == 3 && Parse.ToInt(parts[2]) is not -1 and var end) result = (DungeonResult)end;
        EventManager.AddListener(EventConst.SHOW_DUNGEON_DIALOG_END, OnShowDialogEnd);
    }

    public override void CheckCondition()
    {
        if (isFinish) return;
        if (target == null)
        {
            target = FindTarget();
            (target as MonsterActor).OrNull()?.SetDelayDead(true);
        }
        if (target != null && target.Info.hp <= target.Info.maxHp * hpLess) Trigger();
    }

    public override void Trigger()
    {
        base.Trigger();
        // Only a dialog's end lets it die.
        if (operateType != PlotOperateType.OPEN_DIALOG) LetDie();
    }

    public override void Dispose() => EventManager.RemoveListener(EventConst.SHOW_DUNGEON_DIALOG_END, OnShowDialogEnd);

    void OnShowDialogEnd(object? param)
    {
        if (target == null || IMCUtil.ToInt(param?.ToString()) != Parse.ToInt(operateParams)) return;
        if (result is { } end) BattleClientManager.CurDungeonMap?.Stop(end);
        else LetDie();
    }

    void LetDie() => (target as MonsterActor).OrNull()?.SetDelayDead(false);

    Actor? FindTarget()
    {
        var own = PLAYER.CurrentActor;
        if (targetBaseId == PlayerCard) return own;
        // The main hero has the card of the unseen character, whom nobody hurts.
        foreach (var actor in CharacterManager.Inst.ActorList.Values)
            if (actor != null && actor != own && actor.Info.baseId == targetBaseId) return actor;
        return null;
    }
}
