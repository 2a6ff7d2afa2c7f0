/*
 * Finishes the arrival in a map once the loading panel reports that it is done. Show tells the
 * server, places the player at once and starts a routine, which after a short wait starts the
 * music, ends a task flight and closes the loading panel. If the flight was one to a treasure, the
 * routine waits for the landing and then asks for the path. The request number taken in Show ends
 * the routine when another change of scene has been asked for meanwhile.
 */
using System.Collections;
using CustomEventSystem;

/// <summary>From the moment in which a map is ready to the one in which the player sees it.</summary>
sealed class MapArrival(FrameworkManager manager)
{
    readonly Seconds closeDelay = new(0.4f);
    readonly Seconds landing = new(1.6f);

    public void Show()
    {
        Guard.Each(
            static () => NET.GAME_REQ.ReqMapLoadingDone(MapManager.Inst.ZoneID, PLAYER.channelId),
            static () => UI.ChangeMainUIPos(isShow: true, isBattle: false),
            PlacePlayer,
            static () =>
            {
                if (!MapManager.Inst.IsDungeonMap()) UIManager.Inst.CheckLoadingAutoRefresh();
            });
        manager.Run(DelayCloseLoading(manager.Request));
    }

    static void PlacePlayer()
    {
        var (actor, angle) = (PLAYER.CurrentActor, PLAYER.tempLookAngle);
        PLAYER.mapTransforming = false;
        // Cleared even when there is no actor, so that this angle does not turn the player at a
        // later arrival.
        PLAYER.tempLookAngle = 0;
        if (actor == null) return;
        actor.BindPosition(true, true);
        // Zero stands for no wish, and the actor keeps the angle it has.
        if (angle != 0) actor.lookAngle = angle;
    }

    IEnumerator DelayCloseLoading(int request)
    {
        yield return closeDelay;
        if (request != manager.Request) yield break;
        // Read before the steps below, one of which ends the task flight, because the answer is
        // needed again after them.
        var isDiscovery = PLAYER.IsTaskFlying && PLAYER.IsShovelFly;
        if (isDiscovery) PLAYER.IsShovelFly = false;
        Guard.Each(
            static () =>
            {
                var row = DataListManager.Inst.GetData("Zone", MapManager.Inst.ZoneID);
                if (row != null) SoundManager.Inst.PlayBGM(row.GetString("BGM"));
            },
            static () =>
            {
                if (PLAYER.IsTaskFlying) PLAYER.SetTaskFlying(false, PLAYER.IsMainCity);
            },
            static () =>
            {
                if (!MapManager.Inst.IsDungeonMap()) UI.OnStartScene();
            },
            static () => EventManager.Dispatch(EventConst.CLOSE_UI, UIPanelName.PANEL_LOADING));
        if (!isDiscovery) yield break;
        // The path is asked for about 2 seconds after Show: 0.4 before closing and 1.6 for the
        // landing.
        yield return landing;
        if (request == manager.Request) OnShovelPathAuto();
    }

    static void OnShovelPathAuto()
    {
        PLAYER.IsShovelRun = true;
        NET.GAME_REQ.RequestTreasurePathAuto();
    }
}
