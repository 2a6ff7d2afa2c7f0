/*
 * Moves the player between maps and answers questions about its place there. OnMoveMap takes it
 * out of the old map before the new one lets it in, while EnterMap and LeaveMap change the
 * player's own side: current map, movement and, on entering, state and facing. Between those two
 * isLeavingMap stays set, which NeedSyncAoiInfo and NotStableInMap report.
 */
using System.IO;

namespace ZoneServerLib;

public partial class PlayerChar
{
    /// <summary>Builds the dungeon and moves the player into it, which calls the heroes and starts the battle.</summary>
    /// <returns>None when there is no such dungeon.</returns>
    public DungeonMap? CreateDungeon(int dungeonId)
    {
        var dungeon = new DungeonMap(dungeonId, 1);
        if (dungeon.Model == null || dungeon.DungeonModel == null)
        {
            // The map has been built by now and no caller will get hold of it, so it has to be
            // released here.
            dungeon.Dispose();
            return null;
        }
        OnMoveMap(dungeon, false);
        return dungeon;
    }

    public void OnMoveMap(FieldMap? destMap, bool fromOffline)
    {
        if (destMap == null) return;
        // A returning player whose dungeon is still its current map is only entered again: it does
        // not leave first, and IsAttacker stays as it is.
        if (fromOffline && destMap == currentMap && destMap.IsDungeon)
        {
            destMap.OnPlayerEnter(this, true);
            return;
        }
        currentMap?.OnPlayerLeave(this, false);
        // Set before the entry, so that whatever OnPlayerEnter starts already sees it.
        if (destMap.IsDungeon) IsAttacker = true;
        destMap.OnPlayerEnter(this, false);
    }

    public void EnterMap(FieldMap map)
    {
        SetCurrentMap(map);
        isLeavingMap = false;
        moveHandler.MoveStop();
        fsmManager?.SetNextFsmStateType(FsmStateType.IDLE, true);
        GenAngle = NextAngle;
    }

    public void LeaveMap(bool cache)
    {
        // A second call ends here, since the first one has cleared the map.
        if (currentMap == null) return;
        isLeavingMap = true;
        moveHandler.MoveStop();
        SetCurrentMap(null);
        IsMapLoadingDone = false;
    }

    public void LeaveWorld(bool cache)
    {
        Log.Debug("player {0} LeaveWorld cache {1}", uid, cache);
        if (!LeavedWorld) currentMap?.OnPlayerLeave(this, cache);
    }

    public void StopDungeon()
    {
        if (CurDungeon is { } dungeon) dungeon.OnStopBattle(this);
        else
            Log.Debug("player {0} request to stop dungeon battle failed, cur map is null", uid);
    }

    /// <returns>The value it had.</returns>
    public bool SetReEnterDungeon(bool value)
    {
        var before = reEnterDungeon;
        reEnterDungeon = value;
        return before;
    }

    public bool GetReEnterDungeon() => reEnterDungeon;

    public void SetIsMapLoadingDone(bool value) => IsMapLoadingDone = value;

    public void LoadingDone(bool offlinePlayer) => LastLoginTime = BaseApi.now;

    public bool NeedSyncAoiInfo() => !isLeavingMap;

    public bool NotStableInMap() => currentMap == null || isLeavingMap;

    /// <summary>
    /// Grants any id; whether the dungeon exists shows only in CreateDungeon, which then returns
    /// null.
    /// </summary>
    public ErrorCode CanCreateDungeon(int dungeonId) => ErrorCode.Success;

    /// <param name="typeId">Row of "Card".</param>
    public bool CheckSex(int typeId)
    {
        // An unknown card suits nobody. A limit of 2 admits everyone, any other only the same
        // value: with a limit of 1, Sex 1 passes and Sex 0 does not.
        if (DataProperty.DataListManager.Inst.GetData("Card", typeId) is not { } card) return false;
        var limit = card.GetInt("sexLimit");
        return limit == 2 || limit == Sex;
    }

    /// <returns>True when a demand of the dungeon ("job:count|...") is NOT met.</returns>
    public bool CheckJobPermission(DungeonModel model)
    {
        var demands = StringSplit.GetKVPairs(model.Data.GetString("Permission"), 1);
        // No demands give false, which means nothing is unmet. Otherwise HeroMng decides, and its
        // true has the same inverted sense.
        return demands.Count > 0 && HeroMng.CheckJobPermission(demands);
    }

    // A hosting server does something here.
    public void LeaveDungeon() { }
    public void NotifyRelationEnterDungeon() { }
    public void NotifyRelationLeaveDungeon() { }
    public void SendEnterWorldInfo() { }
    public void SendEnterWorldMsg() { }
    public void GetHeroNature(int heroId) { }
    public void GetHeroPower(int heroId) { }
    public bool Write(uint pid, Stream body) => true;
}
