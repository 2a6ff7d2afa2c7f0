/*
 * Keeps the layer count of each battle mark on one actor and turns a change of it into an effect
 * and UI events. UpdateBattleMark needs a row in the Mark table. It swaps the effect of the old
 * layer for that of the new one, then tells the UI through the buff events that ActorBuffs also
 * dispatches.
 */
using System.Linq;
using CustomEventSystem;

/// <summary>The layers of each battle mark on the actor.</summary>
sealed class ActorBattleMarks(Actor actor) : ActorSide(actor)
{
    /// <summary>Layers by mark id. A mark that fell to 0 stays.</summary>
    public readonly Dictionary<int, int> battleMarkDict = [];

    public void UpdateBattleMark(int markId, int count)
    {
        if (Rows.Need("Mark", markId) is not { } row) return;
        var effect = row.GetString("Effect");
        var isKnown = battleMarkDict.TryGetValue(markId, out var previous);
        battleMarkDict[markId] = count;
        if (isKnown)
        {
            // The layer is part of the effect's name: with "fx_", going from 2 to 3 removes "fx_2"
            // and then adds "fx_3".
            if (count != previous && effect != "") actor.RemoveEff(effect + previous);
            NotificationUIRemoveMark(markId, count);
        }
        if (count > 0 && (!isKnown || count != previous))
        {
            if (effect != "") actor.AddEffectDelay(effect + count, 0, null);
            NotificationUIAddMark(markId, count);
        }
        else if (count < 1) NotificationUIRemoveMark(markId, count);
    }

    public void NotificationUIAddMark(int markId, int count) => EventManager.Dispatch(EventConst.UPDATE_UI_PLAYER_ADD_BUFF, GetMarkUIStr(markId, count));
    public void NotificationUIRemoveMark(int markId, int count) => EventManager.Dispatch(EventConst.UPDATE_UI_PLAYER_REMOVE_BUFF, GetMarkUIStr(markId, count));

    /// <summary>
    /// Marks pass through the buffs' formatter and so carry no layer: actor 7 with buff 12 and mark
    /// 3 gives "7|12,7|3".
    /// </summary>
    public string GetAllBuffAndMark() => string.Join(',', actor.Buffs.buffIdDict.Keys.Concat(battleMarkDict.Keys).Select(actor.Buffs.GetBuffUIStr));

    string GetMarkUIStr(int markId, int count) => $"{actor.GetId()}|{markId}|{count}";
}
