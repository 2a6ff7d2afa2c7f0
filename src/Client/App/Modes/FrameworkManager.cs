using System.Collections;
using Battle;
using CustomEventSystem;

/// <summary>Holds the current mode, and leads from one mode's scene to the next.</summary>
/// <remarks>Network, mode, local server and simulation take their steps here, in this order, and nowhere else.</remarks>
public class FrameworkManager : Singleton<FrameworkManager>
{
    /// <summary>Where a change is.</summary>
    public enum SceneState
    {
        None = 0,
        Begin = 1,
        Change = 2,
        Load = 3,
        Process = 4,
    }

    readonly Seconds unloadResDelay = new(0.3f);
    readonly Seconds preloadResDelay = new(0.2f);
    readonly MapArrival arrival;
    IFrameWork? mCurrentFrameWork;
    SceneState sceneState;
    string? mSceneName;
    string nextScene = "";
    bool mIsPrimeUpdate = true;
    SceneLoad? mAsyncOperation;
    int changeRequest;

    public FrameworkManager() => arrival = new(this);

    /// <summary>Counts the wishes to go elsewhere. What waits for an earlier one ends silently.</summary>
    public int Request { get; private set; }

    /// <summary>No change of scene while zones are edited.</summary>
    [NotStored] public bool IsZoneEditor { get; set; }

    /// <summary>Neither at the login nor at the characters, nor on the way there.</summary>
    public bool IsInMap => !IsLeavingMaps && mCurrentFrameWork is not (FrameWork_Login or FrameWork_SelectCharacter);
    /// <summary>Back to the login or the characters.</summary>
    public bool IsLeavingMaps => nextScene is SceneType.SCENE_LOGIN or SceneType.SCENE_SELECT_CHARACTER;

    public bool IsLoginFramework() => mSceneName == SceneType.SCENE_LOGIN;
    public bool IsSelectedFramework() => mSceneName == SceneType.SCENE_SELECT_CHARACTER;
    public bool IsZoneFramework() => mSceneName == SceneType.SCENE_ZONE;
    public bool IsBattleFramework() => mSceneName == SceneType.SCENE_BATTLE;
    public bool IsBattleVideoFramework() => mSceneName == SceneType.SCENE_BATTLE_VIDEO;

    public int NewRequest()
    {
        // Whoever slowed the clock goes with the old mode, and the waits of the change run by it.
        Time.Scale = 1;
        return ++Request;
    }

    /// <summary>Ends the current mode; the scene starts to load in the next frame.</summary>
    /// <returns>The number of this request.</returns>
    public int ChangeScene(string? sceneName)
    {
        if (IsZoneEditor) return Request;
        var request = changeRequest = NewRequest();
        (nextScene, sceneState) = (sceneName ?? "", SceneState.Change);
        EndScene();
        // A script may have led on already.
        if (request == Request && IsLeavingMaps) LoadingManager.Inst.EndLoading();
        return request;
    }

    public void EndScene()
    {
        var old = mCurrentFrameWork;
        mCurrentFrameWork = null;
        if (old != null) Guard.Run(old.OnEndScene);
    }

    public void CreateNewFrameWork(string sceneName, int zoneId)
    {
        mCurrentFrameWork = sceneName switch
        {
            SceneType.SCENE_SELECT_CHARACTER => new FrameWork_SelectCharacter(),
            SceneType.SCENE_LOGIN => new FrameWork_Login(),
            _ when !MapManager.Inst.IsDungeonMap() => new FrameWork_Zone(),
            _ when MapManager.Inst.IsPlayVideoMap() => new FrameWork_BattleVideo(),
            _ => new FrameWork_Battle(),
        };
        mSceneName = mCurrentFrameWork.ID;
    }

    public void OnBeginScene()
    {
        // First, since the mode may ask for another scene as soon as it begins.
        sceneState = SceneState.Process;
        if (mCurrentFrameWork != null) Guard.Run(mCurrentFrameWork.OnBeginScene);
    }

    public void ChangeSelectCharacterScene(object? param)
    {
        ChangeScene(SceneType.SCENE_SELECT_CHARACTER);
        EventManager.Dispatch(EventConst.OPEN_UI, UIPanelName.PANEL_ENTER_ZONE);
    }

    public void PanelLoadingFinish(object? param)
    {
        // The panel of a loading that somebody gave up.
        if (IsInMap) arrival.Show();
    }

    protected override void InitAwake()
    {
        EventManager.AddListener(EventConst.CHANGE_SELECT_CHARACTER, ChangeSelectCharacterScene);
        EventManager.AddListener(EventConst.PANEL_LOADING_FINISHED, PanelLoadingFinish);
    }

    protected override void OnDestroy()
    {
        EventManager.RemoveListener(EventConst.CHANGE_SELECT_CHARACTER, ChangeSelectCharacterScene);
        EventManager.RemoveListener(EventConst.PANEL_LOADING_FINISHED, PanelLoadingFinish);
    }

    protected override void OnUpdate()
    {
        var isWanted = changeRequest == Request;
        switch (sceneState)
        {
            case SceneState.Change when isWanted && !IsZoneEditor:
                LoadScene();
                break;
            case SceneState.Load when isWanted:
                CheckLoaded();
                break;
            case SceneState.Begin:
                mIsPrimeUpdate = true;
                OnBeginScene();
                break;
            case SceneState.Process:
                ProcessMode();
                break;
        }
        if (MapManager.Inst.IsSoloDungeon()) BattleClientManager.Inst.ProcessFrame(Time.Delta);
    }

    // What fails in one must not stop the others for good.
    void ProcessMode()
    {
        if (!mIsPrimeUpdate) Guard.Run(static () => NET.Process(Time.Delta));
        mIsPrimeUpdate = false;
        Guard.Run(static () => Inst.mCurrentFrameWork?.OnProcess(Time.Delta));
        if (LocalServer.Inst.IsStart) Guard.Run(static () => LocalServer.Inst.Process());
    }

    void LoadScene()
    {
        mAsyncOperation = Scenes.Load(SceneFiles.Find(nextScene));
        CreateNewFrameWork(nextScene, MapManager.Inst.ZoneID);
        (nextScene, sceneState) = ("", SceneState.Load);
    }

    void CheckLoaded()
    {
        if (mAsyncOperation is not { Done: true } load) return;
        mAsyncOperation = null;
        if (load.Scene != null)
        {
            var request = Request;
            Tell(LoadingPhase.SceneLoaded);
            Run(PrepareScene(request));
        }
        else if (IsLoginFramework())
        {
            EngineLog.Error("There is no login scene, and so no game.");
            Platform.Devices.App.Quit(1);
        }
        else
        {
            EventManager.Dispatch(EventConst.RESTART_LOGIN);
            EventManager.Dispatch(EventConst.FLOATING_TIPS, "NoScene");
        }
    }

    IEnumerator PrepareScene(int request)
    {
        var isFirst = ResManager.Inst.IsFirstLaunch();
        if (request != Request) yield break;
        Guard.Run(ResManager.Inst.UnloadAllRes);
        yield return isFirst ? null : unloadResDelay;
        if (request != Request) yield break;
        Tell(LoadingPhase.AssetUnloaded);
        if (request != Request) yield break;
        Guard.Run(PreloadManager.Inst.StartPreload);
        yield return isFirst ? null : preloadResDelay;
        if (request != Request) yield break;
        Tell(LoadingPhase.ResPreloaded);
        if (request == Request) sceneState = SceneState.Begin;
    }

    static void Tell(LoadingPhase phase) => Guard.Run(() => EventManager.Dispatch(EventConst.UPDATE_LOADING_PHASE, phase));
}
