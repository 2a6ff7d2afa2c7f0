/*
 * Brings the program up and down and passes device notices on as events. InitAwake runs the start
 * steps in a fixed order, from settings and UI over the login scene to network and texts, each
 * under Guard, so that one that throws doesn't keep the next from running. RESTART_LOGIN leads
 * back to the login scene for as long as this object lives.
 */
using System.Globalization;
using CustomEventSystem;
using HotFix;

/// <summary>Starts the systems in their order, and answers what the system tells the program.</summary>
public class GameManager : Singleton<GameManager>
{
    /// <summary>Seconds between two clearings.</summary>
    const float ClearMemoryPause = 60;

    /// <summary>
    /// Earliest time of the next release; null until the first notice of low memory.
    /// </summary>
    static float? nextClearMemoryTime;

    /// <summary>
    /// Set in InitAwake; StartPingServer and GetPing need that to have run.
    /// </summary>
    ServerPing ping = null!;

    static GameManager() => Statics.Reset(typeof(GameManager));

    /// <summary>Measures from now on the way to the server that is selected now.</summary>
    public void StartPingServer() => ping.Start(ServerManager.Instance.curServerItem?.ip ?? "");

    /// <summary>In milliseconds; negative before the first answer.</summary>
    public int GetPing() => ping.LastValue;

    /// <param name="stateStr">"true" or anything else.</param>
    public void OnGetBattleStateChange(string stateStr) => EventManager.Dispatch(EventConst.ON_BATTERY_STATE_CHANGE, stateStr == "true");

    /// <param name="orientation">A number.</param>
    public void OnChangeDeviceOrientation(string orientation)
    {
        // The text has to be a whole number and is read the same way under every device language;
        // only special devices get as far as parsing it.
        if (!string.IsNullOrEmpty(orientation) && UIAdapterUtil.IsSpecialDevice())
            EventManager.Dispatch(EventConst.ON_NOTCH_MASK, int.Parse(orientation, CultureInfo.InvariantCulture));
    }

    protected override void InitAwake()
    {
        base.InitAwake();
        ping = new(this);
        Objects.KeepOverScenes(Object);
        Guard.Run(SettingConfig.InitConfig);
        Guard.Run(UI.InitScene);
        Guard.Run(UIManager.Inst.Init);
        Guard.Run(() => CharacterManager.Inst.Init());
        Guard.Run(() => FrameworkManager.Inst.ChangeScene(SceneType.SCENE_LOGIN));
        Guard.Run(() => EngineLog.Enabled = CFG.IsLogEnable());
        Guard.Run(QualityManager.Init);
        Guard.Run(() => NET.Init());
        Guard.Run(TEXT.BindTable);
        Guard.Run(Words.NameWindow);
        Guard.Run(ShaderHelper.WarmUp);
        EventManager.AddListener(EventConst.RESTART_LOGIN, RestartLogin);
    }

    protected override void OnStart() => PushManager.Inst.CleanNotification();

    protected override void OnDestroy() => EventManager.RemoveListener(EventConst.RESTART_LOGIN, RestartLogin);

    protected override void OnAppPause(bool paused)
    {
        if (paused) EventManager.Dispatch(EventConst.ON_APPLICATION_PAUSE);
    }

    protected override void OnAppQuit()
    {
        // Listeners hear of the quit before the network is shut down, since NET.Terminate comes
        // after them.
        Guard.Run(() => EventManager.Dispatch(EventConst.ON_APPLICATION_QUIT));
        Guard.Run(NET.Terminate);
        Guard.Run(Battle.BattleClientManager.Inst.DropRecording);
        if (AssetsUtil.IsCleanResOnQuit) AssetsUtil.CleanDownResOnQuit();
    }

    // The first notice only opens the pause.
    protected override void OnLowMemory()
    {
        // A first notice at 100 seconds sets the time to 160 and releases nothing; one at 130 is
        // passed over, one at 165 releases and moves the time to 225.
        nextClearMemoryTime ??= Time.RealNow + ClearMemoryPause;
        if (Time.RealNow < nextClearMemoryTime) return;
        Platform.Files.Resources.ReleaseUnused();
        nextClearMemoryTime = Time.RealNow + ClearMemoryPause;
    }

    void RestartLogin(object? param)
    {
        PLAYER.Clear();
        Guard.Each(
            static () => CharacterManager.Inst.ClearQueue(),
            static () => FrameworkManager.Inst.ChangeScene(SceneType.SCENE_LOGIN),
            PLAYER.ClearTravel,
            static () => UI.OnEndScene(true),
            UI.OnRestartLogin,
            static () => CameraController.Inst.NoCameraMode());
    }
}
