using System.Collections;
using CustomEventSystem;
using HotFix;

/// <summary>The first scene's component: from the start of the program to the title scene.</summary>
public class Launcher : Script
{
    Panel_UpdateRes? updateResPanel;
    Panel_SplashScreen? splashScreenPanel;
    static Launcher() => Statics.Reset(typeof(Launcher));

    /// <summary>The program's last word on the tables, before the title: the way to the home server. It is asked again when it fails.</summary>
    public static Action? TablesRead { get; set; }

    /// <summary>What the player reads when it fails: his own server can't start, or another's doesn't answer. That word may still change it.</summary>
    public static string HomeFault { get; set; } = "HomeError";

    /// <summary>The address that this text names, if any.</summary>
    public static string HomePlace { get; set; } = "";

    /// <summary>Whether that word can be given at once; until then the picture goes on.</summary>
    public static Func<bool>? IsWayKnown { get; set; }

    SceneLoad? mAsyncOperation;

    protected override void OnCreate() => GameInit();

    protected override void OnUpdate()
    {
        if (mAsyncOperation is not { } load) return;
        SetPreloadProcess(load.Progress >= .9f ? 1 : .5f + .5f * load.Progress);
        if (load is not { Done: true, Scene: null }) return;
        mAsyncOperation = null;
        Ask("StartError", StartGame);
    }

    protected override void OnDestroy() => EventManager.RemoveListener(EventConst.START_INIT_GAME, StartLoadRes);

    /// <summary>Takes the panel away; the title scene does so by itself.</summary>
    public void CloseUpdatePanel()
    {
        Objects.Destroy(updateResPanel.OrNull()?.Object);
        (updateResPanel, mAsyncOperation) = (null, null);
    }

    public void ShowSDKProtocol() => SDKUtil.Inst.ShowProtocol();

    void GameInit()
    {
        Objects.KeepOverScenes(Objects.Find("GameManager")!);
        AssetsUtil.Init();
        Screen.Window.KeepAwake();
        LocalizationUtil.InitLocalization();
        SDKUtil.Inst.SDKInit(OnSDKInitSuccess);
    }

    void OnSDKInitSuccess()
    {
        EventManager.AddListener(EventConst.START_INIT_GAME, StartLoadRes);
        InitAudioMiddleware();
        ShowSplashScreen();
    }

    internal static void InitAudioMiddleware()
    {
        SoundMiddleware.InitHotFixConfig(CFG.assetBundleMode, AssetsUtil.GetLocalResPath());
        Objects.Copy(Template(SoundMiddleware.RootName)).Name = SoundMiddleware.RootName;
    }

    void ShowSplashScreen()
    {
        GameUtil.RequestPermission();
        splashScreenPanel = Show<Panel_SplashScreen>();
        splashScreenPanel.ShowSplashScreen(OnSplashScreenFinish);
    }

    void OnSplashScreenFinish()
    {
        updateResPanel = Show<Panel_UpdateRes>();
        EventManager.Dispatch(EventConst.SET_UPDATE_RES_STATE, UpdateResState.WAITING);
        CallLater(StartHotFixSystem, .3f);
    }

    void StartHotFixSystem()
    {
        if (CFG.assetBundleMode) Objects.Find("HotFix")!.Get<UpdateAssetBundle>()!.StartSystem(updateResPanel!);
        else EventManager.Dispatch(EventConst.SET_UPDATE_RES_STATE, UpdateResState.PRELOAD_RES);
    }

    void StartLoadRes(object? param) => Run(LoadResSequence());

    // Each step has a frame of its own, so that the bar moves.
    IEnumerator LoadResSequence()
    {
        while (IsWayKnown?.Invoke() == false) yield return null;
        SetPreloadProcess(.1f);
        yield return EndOfFrame.Wait;
        (Action? Work, string Fault, float Bar)[] steps =
        [
            (Versions.Dispose, "StartError", .2f), (ResManager.Inst.InitResData, "InitResDataError", .3f), (TablesRead, "HomeError", .3f),
            (() => ResManager.Inst.LoadBaseAssetBundle(), "LoadBundlesError", .4f), (ReportDevice, "StartError", .5f),
        ];
        foreach (var (work, fault, bar) in steps)
        {
            if (work == null) continue;
            if (!Guard.Run(work, fault))
            {
                Ask(work == TablesRead ? HomeFault : fault, () => StartLoadRes(null));
                yield break;
            }
            SetPreloadProcess(bar);
            yield return EndOfFrame.Wait;
        }
        CallLater(StartGame, .1f);
    }

    void Ask(string fault, Action again) => updateResPanel.OrNull()?.OpenTipsDetails(fault, again, App.Quit, HomePlace);

    void SetPreloadProcess(float curProcess) => updateResPanel.OrNull()?.SetPreloadResProcess(curProcess, 1);

    static void ReportDevice()
    {
        Guard.Run(CrashFile.Begin);
        if (CFG.IsLogEnable()) EngineLog.Info(DeviceReport.Text());
    }

    void StartGame()
    {
        var scene = CFG.assetBundleMode ? ResManager.Inst.ResLoadScene("Assets/Scene/Title") : null;
        mAsyncOperation = Scenes.Load(string.IsNullOrEmpty(scene) ? SceneType.SCENE_TITLE : scene);
    }

    static T Show<T>() where T : Component => Objects.Copy(Template("ABLoading/" + typeof(T).Name), Objects.Find("UI Root")!.Transform).Get<T>()!;

    static SceneObject Template(string path) =>
        Platform.Files.Resources.Load<SceneObject>(path) ?? throw new KeyNotFoundException($"there is no template {path}");
}
