/*
 * Takes the player into a map in steps spread over several frames. StartLoading opens the panel
 * and ends the old scene, then the coroutine StartLoadingDelay goes on to StartZoneLoading or
 * StartBattleLoading and at last lets OnUpdate drive PreloadManager until the loading is finished.
 * The field entry holds the current way in: Go checks it before each step, so a newer StartLoading
 * or a scene change from elsewhere stops the rest of an older one. EndLoading clears up when the
 * maps are left.
 */
using System.Collections;
using CustomEventSystem;
using Message.Gate.Protocol.GateC;

/// <summary>Leads into every map behind the loading panel.</summary>
public class LoadingManager : Singleton<LoadingManager>
{
    /// <summary>One way into a map. The change of scene that belongs to it gives it that one's number.</summary>
    sealed class Entry(MSG_GC_ENTER_ZONE message, int request)
    {
        public readonly MSG_GC_ENTER_ZONE Message = message;
        public int Request = request;
    }

    readonly Seconds uiScenePreloadWait = new(2);
    readonly Seconds arenaLoadingWait = new(2);
    Entry? entry;
    bool isFirstLoading;
    bool isLoading;
    bool isFallAnim;

    public void StartLoading(MSG_GC_ENTER_ZONE msg)
    {
        // From here on the steps of an earlier entry are refused, including those its coroutine
        // still has to take after a yield.
        var mine = entry = new(msg, FrameworkManager.Inst.NewRequest());
        isFallAnim = msg.NeedAnim;
        var goesOn = Go(mine,
            () => OpenLoadingPanel(msg.MapId),
            () => MapManager.Inst.LoadMap(msg.MapId),
            () => FrameworkManager.Inst.EndScene(),
            EndUnbegun);
        if (goesOn) Run(StartLoadingDelay(mine));
    }

    /// <param name="id">Of the zone.</param>
    public void OpenLoadingPanel(int id)
    {
        // An id that the Zone table doesn't know opens no panel and leaves the login panel open.
        if (DataListManager.Inst.GetData("Zone", id) == null) return;
        Guard.Run(() =>
        {
            EventManager.Dispatch(EventConst.OPEN_UI, new UIParams(UIPanelName.PANEL_LOADING, id));
            EventManager.Dispatch(EventConst.CLOSE_UI, UIPanelName.PANEL_LOGIN);
        });
    }

    public void StartZoneLoading() => Go(entry,
        static () => EventManager.Dispatch(EventConst.UPDATE_LOADING_PHASE, LoadingPhase.None),
        static () => PreloadManager.Inst.SetEffectPreloadMode(PreloadMode.ZONE),
        ChangeScene,
        FirstLoadingInit,
        static () => MapManager.Inst.LoadMapGrid(),
        static () => CameraController.Inst.UsePVECamera(),
        static () => CharacterManager.Inst.BindPlayer(PLAYER.CurrentActorInfo),
        static () => CharacterManager.Inst.SetWork(true),
        static () => CharacterManager.Inst.EnterZoneInitNPC(),
        static () => CharacterManager.Inst.EnterZoneInitGoods(),
        static () => CharacterManager.Inst.OnEnterZone());

    public void StartBattleLoading() => Go(entry,
        static () => EventManager.Dispatch(EventConst.UPDATE_LOADING_PHASE, LoadingPhase.None),
        ChangeScene,
        FirstLoadingInit,
        static () => MapManager.Inst.LoadMapGrid(),
        static () => CameraController.Inst.UsePVPCamera(),
        BindPlayer,
        () =>
        {
            // An arena puts its battle off by arenaLoadingWait; the entry is handed along so that
            // BindLoadingInfo doesn't run for a way that was given up meanwhile.
            if (MapManager.Inst.IsArenaBattle()) Run(StartArenaLoading(entry!));
            else BindLoadingInfo();
        });

    /// <summary>Does its work once, at the first map of all.</summary>
    public void FirstLoadingInit()
    {
        if (!isFirstLoading) return;
        // Cleared before the work, so a step that fails isn't tried again at the next map.
        isFirstLoading = false;
        Guard.Each(Engine.AnimDic.Init, Engine.EffectDic.Init, PreloadManager.Inst.CheckPreConfig);
        Run(PreloadUIScene());
    }

    public void BindLoadingInfo() => Go(entry,
        static () => CharacterManager.Inst.SetWork(true),
        static () => Battle.BattleManager.Inst.InitBattle(MapManager.Inst.ZoneID),
        static () => CharacterManager.Inst.OnEnterZone());

    public void ChangeScene()
    {
        // The change itself brings a new request number. Without it in the entry, IsWanted would
        // refuse the steps that follow: an entry begun as 7 and not moved on to 8 would stop right
        // after this.
        var request = FrameworkManager.Inst.ChangeScene(MapManager.Inst.GetCurSceneName());
        if (entry != null) entry.Request = request;
    }

    /// <summary>Adds it to what is there.</summary>
    public void LoadUIScene(string sceneName) => Scenes.Load(SceneFiles.Find(sceneName), add: true);

    /// <summary>Whoever leaves the maps leaves behind all that a character was there: the next one begins anew.</summary>
    public void EndLoading()
    {
        // Cleared first, so that a close notice of the panel that comes later only lifts the mask.
        isFallAnim = false;
        OnLoadingFinish(null);
        // The mode that would have seen off actors and battle may never have begun.
        Guard.Each(
            static () => CharacterManager.Inst.OnLeaveZone(),
            static () => Battle.BattleClientManager.Inst.Abandon(),
            static () => VideoManager.Inst.Forget(),
            static () => MapManager.Inst.Leave(),
            // Scripts begin with the network, after the first login mode.
            static () => { if (NET.Protocol != null) LuaManager.Inst.Call("FrameworkManager.EndWorld"); },
            static () => EventManager.Dispatch(EventConst.CLOSE_UI, UIPanelName.PANEL_LOADING));
        Unmask();
    }

    public void OnLoadingClose(object? param)
    {
        Unmask();
        // Without a map it is the panel of a loading that somebody gave up.
        if (!isFallAnim || !FrameworkManager.Inst.IsInMap) return;
        isFallAnim = false;
        PLAYER.SetTeamFlying(false);
    }

    public void OnLoadingFinish(object? param)
    {
        isLoading = false;
        PreloadManager.Inst.StopPreload();
    }

    protected override void InitAwake()
    {
        isFirstLoading = true;
        EventManager.AddListener(EventConst.PANEL_LOADING_CLOSE, OnLoadingClose);
        EventManager.AddListener(EventConst.PANEL_LOADING_FINISHED, OnLoadingFinish);
    }

    protected override void OnDestroy()
    {
        EventManager.RemoveListener(EventConst.PANEL_LOADING_CLOSE, OnLoadingClose);
        EventManager.RemoveListener(EventConst.PANEL_LOADING_FINISHED, OnLoadingFinish);
    }

    protected override void OnUpdate()
    {
        if (isLoading) PreloadManager.Inst.Process();
    }

    IEnumerator StartLoadingDelay(Entry mine)
    {
        var map = MapManager.Inst;
        // Needed before StartBattleLoading, as PreloadManager collects a hero's effects only in
        // BATTLE mode.
        if (map.IsDungeonMap()) PreloadManager.Inst.SetEffectPreloadMode(PreloadMode.BATTLE);
        yield return EndOfFrame.Wait;
        if (map.IsPlayVideoMap()) Go(mine, () => VideoManager.Inst.StartLoadingVideoMap(mine.Message));
        yield return EndOfFrame.Wait;
        yield return EndOfFrame.Wait;
        // Both methods call Go again with the field entry; it is the same object as mine, since
        // mine was just found to be wanted.
        if (map.IsDungeonMap()) Go(mine, StartBattleLoading);
        else Go(mine, AddFirstBattleEffect, StartZoneLoading);
        // One Go for each NPC, so that a change of scene between two of them leaves the others out
        // and a failure costs only that one.
        foreach (var person in mine.Message.NpcList) Go(mine, () => CharacterManager.Inst.BindNPC(person));
        Go(mine, static () => EventManager.Dispatch(EventConst.ON_ENTER_ZONE), KeptBattles.Send);
        yield return EndOfFrame.Wait;
        // Only now does OnUpdate begin to warm effects, when the steps above have had their chance
        // to collect them.
        Go(mine, () => isLoading = true);
    }

    IEnumerator StartArenaLoading(Entry mine)
    {
        yield return arenaLoadingWait;
        Go(mine, BindLoadingInfo);
    }

    IEnumerator PreloadUIScene()
    {
        yield return uiScenePreloadWait;
        LoadUIScene("Scene_Formation");
        LoadUIScene("Scene_Resonance");
    }

    static void AddFirstBattleEffect()
    {
        if (!MapManager.Inst.IsSoulArenaMap()) return;
        var effect = DataListManager.Inst.GetData("GuideConfig", "NewPlayerFireEffName");
        if (effect != null) SceneEffectManager.Inst.AddNewPlayerEffect(effect.GetString("default"));
    }

    /// <summary>
    /// An actor that is already there is kept and only gets its camera; without one,
    /// CharacterManager binds the player from the info.
    /// </summary>
    static void BindPlayer()
    {
        var info = PLAYER.CurrentActorInfo;
        var actor = info == null ? null : CharacterManager.Inst.GetActorById(info.id) as PCActor;
        if (actor == null) CharacterManager.Inst.BindPlayer(info);
        else actor.InitSelfPlayerCamera();
    }

    // A battle, fought or kept, whose scene never came has nobody else to end it. It would take the next map's messages, or play into it.
    static void EndUnbegun()
    {
        Battle.BattleClientManager.Inst.Abandon();
        if (!MapManager.Inst.IsPlayVideoMap()) VideoManager.Inst.StopVideo();
    }

    static void Unmask()
    {
        if (UGUIRoot.Inst != null) UGUIRoot.Inst.SetUIRootMask(false);
    }

    /// <summary>Takes the steps one by one until somebody asks to go elsewhere.</summary>
    /// <returns>Whether nobody did.</returns>
    bool Go(Entry? mine, params ReadOnlySpan<Action> steps)
    {
        // Checks before each step and once more after the last, since a step may itself ask for
        // another scene. A step that throws doesn't stop the ones after it.
        foreach (var step in steps)
        {
            if (!IsWanted(mine)) return false;
            Guard.Run(step, step.Method.Name);
        }
        return IsWanted(mine);
    }

    /// <summary>
    /// Before the first StartLoading both sides are null and the steps may run. Otherwise it has to
    /// be the same entry with the current number: a 7 against a request of 8 is refused.
    /// </summary>
    bool IsWanted(Entry? mine) => mine == entry && (mine == null || mine.Request == FrameworkManager.Inst.Request);
}
